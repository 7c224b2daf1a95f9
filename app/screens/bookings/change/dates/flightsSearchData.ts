import type { BookingLeg, BookingMetadata } from '@/api/types/booking';
import { flightTypes } from '@/config/flightTypes';
import { formatDate } from '@/helpers/dates';
import type { ExchangeSearch } from '@/store/shopping/searchQueries';
import type { SelectedDates } from '../routes';

/** A leg of the booking, where it can be changed. */
interface ExchangeLeg {
  from: string;
  to: string;
  exchangeable: boolean;
  leg?: BookingLeg;
}

/** As many as the booking has: each keeps its position, whether it can be changed or not. */
export const getExchangeLegs = (
  metadata: Partial<BookingMetadata> | null,
  legs: readonly BookingLeg[],
): ExchangeLeg[] =>
  legs.length === 0
    ? []
    : (metadata?.routes ?? []).map((route, index) => {
        const [from = '', to = ''] = route.split('-');
        return { from, to, exchangeable: Boolean(legs[index]?.exchangeable), leg: legs[index] };
      });

/** A flight that was flown stays as it is, also where the fare would allow a change. */
export const canChange = ({ exchangeable, leg }: ExchangeLeg): boolean =>
  exchangeable && Boolean(leg?.futureLeg);

export const canSearch = (flightType: string, dates: SelectedDates): boolean => {
  if (flightType === flightTypes.ONE_WAY) return Boolean(dates.departure);
  return flightType !== flightTypes.ROUND_TRIP || Boolean(dates.departure || dates.return);
};

/** Only where both change: the day of a flight that stays is not looked at. */
export const isOutOfOrder = ({ departure, return: back }: SelectedDates): boolean =>
  Boolean(departure && back && departure > back);

const searched = (day: string | null) => (day ? formatDate(day, 'YYYYMMDD') : null);

/** Both cities are those of the first route, whichever flight changes. */
export function getFlightsSearchData(
  metadata: Partial<BookingMetadata> | null,
  dates: SelectedDates,
): ExchangeSearch {
  const [from = '', to = ''] = metadata?.routes?.[0]?.split('-') ?? [];
  return {
    from,
    to,
    departureDate: searched(dates.departure),
    returnDate: searched(dates.return),
    flightType: metadata?.flightType ?? flightTypes.ONE_WAY,
  };
}
