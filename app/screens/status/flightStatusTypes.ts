import { theme } from '@/components/theme';
import { appConstants } from '@/config/appConstants';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';

const { monza, greenLeaf, galliano } = theme.colors;

/** How a flight stands, as travellers read it. */
export const flightStatusTypes = [
  {
    id: 'gds.flight.status.cancelled',
    value: translate('status.cancelled'),
    icon: IconNames.CloseCircle,
    color: monza,
  },
  {
    id: 'gds.flight.status.arrived',
    value: translate('status.arrived'),
    icon: IconNames.Checkbox,
    color: greenLeaf,
  },
  {
    id: 'gds.flight.status.onTime',
    value: translate('status.on-time'),
    icon: IconNames.Checkbox,
    color: greenLeaf,
  },
  {
    id: 'gds.flight.status.delayed',
    value: translate('status.delay'),
    icon: IconNames.Clock,
    color: galliano,
  },
  {
    id: 'gds.flight.status.departed',
    value: translate('status.departed'),
    icon: IconNames.Checkbox,
    color: greenLeaf,
  },
  {
    id: 'gds.flight.status.rescheduled',
    value: translate('status.rescheduled'),
    icon: IconNames.Clock,
    color: galliano,
  },
] as const;

export type FlightStatusType = (typeof flightStatusTypes)[number];

export const findStatus = (id?: string): FlightStatusType | undefined =>
  flightStatusTypes.find((type) => type.id === id);

const { enabled, value: ownAirline } = appConstants.FLIGHT_STATUS_AIRLINE_CODES_HARDCODE;

/** Whoever flies, travellers have bought a flight of ours. */
export const shownAirlines = (codes: readonly string[]): readonly string[] =>
  enabled ? [ownAirline] : codes;
