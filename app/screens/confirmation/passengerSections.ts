import type { SpecialPreferences } from '@/api/types/booking';
import { ancillaryGroupCodes } from '@/config/ancillaries';
import { IconNames } from '@/config/icons';
import { isEmpty } from '@/helpers/isEmpty';
import { translate } from '@/i18n/translate';
import type { PassengerFlight } from './routes';

/** The extras of one passenger on one leg. */
interface ExtrasLeg {
  leg: { origin: string; destination: string };
  ancillaries: readonly { quantity: number }[];
}

/** A booking lists the extras of one passenger; the answer to a purchase of extras lists everybody's. */
interface ExtrasGroup {
  groupCode: string;
  ancillaryLegs?: readonly ExtrasLeg[];
  ancillaryPassengers?: readonly { passengerIndex: number; ancillaryLegs: readonly ExtrasLeg[] }[];
}

interface DetailItem {
  detail: string;
  origin?: string;
  destination?: string;
  /** Something that the passenger could still choose. */
  isMissing?: boolean;
}

export interface DetailSection {
  title: string;
  icon: string;
  items: DetailItem[];
}

const ticketItem = ({ ticketNumber, origin, destination }: PassengerFlight): DetailItem => ({
  detail: ticketNumber || '-',
  origin,
  destination,
});

/** An infant flies on a lap. */
const seatItem =
  (passengerType: string) =>
  ({ seatCode, origin, destination }: PassengerFlight): DetailItem => {
    const isMissing = !seatCode && passengerType !== 'INF';
    const detail = isMissing ? translate('passenger-details.no-seat-selected') : (seatCode ?? '');
    return { detail, origin, destination, isMissing };
  };

function serviceItems({ specialServiceRequests, mealPreference }: SpecialPreferences): DetailItem[] {
  const meals = mealPreference && !isEmpty(mealPreference) ? [mealPreference.mealDescription] : [];
  const services = (specialServiceRequests ?? []).map(({ description }) => description);
  return [...services, ...meals].map((detail) => ({ detail }));
}

function legsOf(groups: readonly ExtrasGroup[], code: string, passengerIndex: number) {
  const group = groups.find(({ groupCode }) => groupCode === code);
  return group?.ancillaryPassengers
    ? group.ancillaryPassengers.find((passenger) => passenger.passengerIndex === passengerIndex)
        ?.ancillaryLegs
    : group?.ancillaryLegs;
}

const extrasItems = (legs: readonly ExtrasLeg[]): DetailItem[] =>
  legs.flatMap(({ leg, ancillaries }) => {
    const total = ancillaries.reduce((sum, { quantity }) => sum + quantity, 0);
    return total ? [{ origin: leg.origin, destination: leg.destination, detail: `x ${total}` }] : [];
  });

interface Passenger {
  passengerIndex: number;
  passengerType: string;
  specialPreferences?: SpecialPreferences | null;
  ancillaries?: readonly ExtrasGroup[] | null;
}

/** Everything about one passenger, by headings. Extras that the booking lacks yet are those bought last. */
export function getListData(
  flights: readonly PassengerFlight[],
  { passengerIndex, passengerType, specialPreferences, ancillaries }: Passenger,
  lastBought: readonly ExtrasGroup[],
): DetailSection[] {
  const services = serviceItems(specialPreferences ?? {});
  const extras = [
    {
      code: ancillaryGroupCodes.ADDITIONAL_LUGGAGE,
      title: translate('ANCILLARIES'),
      icon: IconNames.Briefcase,
    },
    {
      code: ancillaryGroupCodes.SPECIAL_LUGGAGE,
      title: translate('SPECIAL-LUGGAGE'),
      icon: IconNames.Guitar,
    },
    { code: ancillaryGroupCodes.VELLUN_LOUNGE, title: translate('VELLUN-LOUNGE'), icon: IconNames.Couch },
  ];
  return [
    {
      title: translate('passenger-details.ticket-numbers'),
      icon: IconNames.AirplaneUp,
      items: flights.map(ticketItem),
    },
    {
      title: translate('passenger-details.selected-seats'),
      icon: IconNames.SeatReclined,
      items: flights.map(seatItem(passengerType)),
    },
    ...(services.length > 0
      ? [
          {
            title: translate('passenger-details.special-services'),
            icon: IconNames.Clipboard,
            items: services,
          },
        ]
      : []),
    ...extras.flatMap(({ code, title, icon }) => {
      const legs =
        legsOf(ancillaries ?? [], code, passengerIndex) ?? legsOf(lastBought, code, passengerIndex);
      return legs ? [{ title, icon, items: extrasItems(legs) }] : [];
    }),
  ];
}
