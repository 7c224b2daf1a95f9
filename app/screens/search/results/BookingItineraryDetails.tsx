import styled from 'styled-components/native';
import { AbstractItineraryDetails } from '@/components/AbstractItineraryDetails';
import { text, theme } from '@/components/theme';
import { type FlightType, flightTypes } from '@/config/flightTypes';
import { formatDateShort } from '@/helpers/dates';
import { capitalizeFullName } from '@/helpers/texts';
import type { SearchDate, SearchLeg } from '@/store/shopping/searchFilters';

/** Which ends of an itinerary stand out. */
export const ItinerarySides = { NEITHER: 0, OUTBOUND: 1, INBOUND: 2, BOTH: 3 } as const;
type ItinerarySide = (typeof ItinerarySides)[keyof typeof ItinerarySides];

const { NEITHER, OUTBOUND, INBOUND } = ItinerarySides;

const End = styled.View`
  flex-shrink: 1;
`;

const Code = styled.Text<{ $enabled: boolean }>`
  ${({ theme }) => theme.fonts.semiBold()}
  font-size: ${({ theme }) => theme.sizes.s18};
  color: ${({ theme: { colors }, $enabled }) => ($enabled ? colors.astral : colors.gray)};
`;

const Line = styled.Text.attrs({ numberOfLines: 1 })`
  ${text('regular', 's14', 'doveGray')}
`;

type Place = SearchLeg['from'];

interface StopProps {
  date: SearchDate;
  place: Place;
  /** Both codes in one place. */
  placeTo?: Place;
  enabled?: boolean;
}

export const PurchaseConfirmationStopDetails = ({ date, place, placeTo, enabled = true }: StopProps) => (
  <End>
    <Code $enabled={enabled}>
      {[place, placeTo]
        .flatMap((end) => end?.cityCode ?? [])
        .join(' - ')
        .toUpperCase()}
    </Code>
    <Line>{capitalizeFullName(place?.cityName)}</Line>
    <Line>{formatDateShort(date)}</Line>
  </End>
);

interface Props {
  type?: FlightType;
  sidesEnabled: ItinerarySide;
  leg: SearchLeg;
}

/** The searched itinerary; of a round trip, the way back while that is chosen. */
export function BookingItineraryDetails({ type = flightTypes.ONE_WAY, sidesEnabled, leg }: Props) {
  const isRoundTrip = type === flightTypes.ROUND_TRIP;
  const isReturn = isRoundTrip && sidesEnabled === INBOUND;
  const date = isReturn ? leg.arrival : leg.departure;
  const [left, right] = isReturn ? [leg.to, leg.from] : [leg.from, leg.to];
  const isEnabled = (side: ItinerarySide) => isRoundTrip || (sidesEnabled & side) !== NEITHER;
  return (
    <AbstractItineraryDetails
      alignItems="flex-start"
      showLine={false}
      iconColor={theme.colors.astral}
      leftComponent={
        <PurchaseConfirmationStopDetails date={date} place={left} enabled={isEnabled(OUTBOUND)} />
      }
      rightComponent={
        <PurchaseConfirmationStopDetails date={date} place={right} enabled={isEnabled(INBOUND)} />
      }
    />
  );
}
