import type { NoticeCategory, SearchNoticesRequest } from '@/api/types/rules';
import { type FlightType, flightTypes } from '@/config/flightTypes';
import { formatDate } from '@/helpers/dates';
import { type QueryParams, withQuery } from '@/helpers/withQuery';
import type { SearchDate, SearchFilters, SearchLeg, SortChoice } from './searchFilters';

/** The search box's record, with the order that the sorting screen lays over it. */
export type FlightSearch = SearchFilters & SortChoice;

export interface ExchangeSearch {
  from: string;
  to: string;
  /** Such as "20240305"; empty for a flight that stays as it is. */
  departureDate?: string | null;
  returnDate?: string | null;
  flightType: FlightType;
}

/** What a search can't do without: the search box asks for nothing before these are chosen. */
const chosen = <Value>(value: Value | null): Value => {
  if (value === null) throw new Error('The search is not complete');
  return value;
};

const cities = ({ from, to }: SearchLeg, field: 'id' | 'cityCode') => ({
  origin: chosen(from)[field].toUpperCase(),
  destination: chosen(to)[field].toUpperCase(),
});

const legText = (origin: string, destination: string, date: SearchDate) =>
  `${origin}-${destination}-${formatDate(date, 'YYYYMMDD')}`;

/** One text a flight: a leg of a round trip is flown out and back. */
function legTexts(leg: SearchLeg, field: 'id' | 'cityCode', andBack: boolean): string[] {
  const { origin, destination } = cities(leg, field);
  const out = legText(origin, destination, leg.departure);
  return andBack ? [out, legText(destination, origin, leg.arrival)] : [out];
}

const searchFields = new Set([
  ...['legs', 'flexDates', 'promotionCode', 'flightType', 'cabinClass', 'passengers', 'sorting'],
  ...['awardBooking', 'shoppingId', 'filters', 'ADT', 'CHD', 'INF', 'promoCode'],
]);

/** The order of the results: whatever the record holds besides the search itself. */
const getSorting = (search: FlightSearch): QueryParams =>
  Object.fromEntries(Object.entries(search).filter(([field, code]) => !searchFields.has(field) && code));

export function parseFlightSearch(search: FlightSearch): string {
  const { legs, flexDates, flightType, cabinClass, passengers, awardBooking, shoppingId } = search;
  const { ADT, CHD, INF } = chosen(passengers);
  return withQuery('', {
    adt: ADT || null,
    chd: CHD || null,
    inf: INF || null,
    flexDates,
    cabinClass: cabinClass.value,
    awardBooking,
    shoppingId: awardBooking ? shoppingId : null,
    enableRulesForCalendarType: flexDates || null,
    leg: legs.flatMap((leg) => legTexts(leg, 'cityCode', flightType === flightTypes.ROUND_TRIP)),
    ...getSorting(search),
  });
}

export const parseFlightExchangeSearch = ({
  from,
  to,
  departureDate,
  returnDate,
  flightType,
}: ExchangeSearch): string =>
  withQuery('', {
    departingLeg: departureDate ? `${from}-${to}-${departureDate}` : null,
    returningLeg: returnDate && flightType === flightTypes.ROUND_TRIP ? `${to}-${from}-${returnDate}` : null,
  });

/** The fares of the days around: of every leg, or of the way out and back. */
export function parseAlternativeOffersSearch({ legs, flightType }: SearchFilters): string {
  const leg =
    flightType === flightTypes.MULTIDESTINY
      ? legs.flatMap((leg) => legTexts(leg, 'id', false))
      : legs.slice(0, 1).flatMap((leg) => legTexts(leg, 'id', true));
  return withQuery('', { leg, days: 1 });
}

export function parseSearchResultsNotifications(
  search: SearchFilters & { category: NoticeCategory },
): SearchNoticesRequest {
  const { ADT, CHD, INF } = chosen(search.passengers);
  const routes = search.legs.map((leg) => cities(leg, 'cityCode'));
  const [first] = routes;
  if (first && search.flightType === flightTypes.ROUND_TRIP) {
    routes.push({ origin: first.destination, destination: first.origin });
  }
  return {
    routes,
    adtCount: ADT,
    infCount: INF,
    chdCount: CHD,
    cabinClass: search.cabinClass.value,
    flightType: search.flightType,
    category: search.category,
  };
}
