import type { Airport } from '@/api/types/catalogs';
import type { FlightSegment } from '@/api/types/offers';
import { type FlightType, flightTypes } from '@/config/flightTypes';
import { translate } from '@/i18n/translate';
import { getAirportByIataCode } from './airports';

type Segment = Pick<
  FlightSegment,
  'airlineCode' | 'flightNumber' | 'origin' | 'destination' | 'departure' | 'arrival'
>;

/** "ida" or "vuelta"; the legs of a trip with several are counted: "Tramo 2". */
export function getLegTitle(flightType: FlightType | null | undefined, index: number): string {
  if (flightType === flightTypes.MULTIDESTINY) return `${translate('COMMON_leg')} ${index + 1}`;
  return translate(index === 0 ? 'label.outbound' : 'label.inbound');
}

/** "Directo", "1 escala", "2 escalas" */
export function getFlightStops(count?: number | null): string {
  if (!count) return translate('label.no-stops');
  return count === 1 ? translate('label.one-stop') : translate('label.stops')(count);
}

/** Where and when a leg begins and ends. It has one segment at least. */
export function getItineraryDetailsFromSegments(segments: readonly Segment[], airports: readonly Airport[]) {
  const first = segments[0] as Segment;
  const last = segments[segments.length - 1] as Segment;
  return {
    airlineCode: first.airlineCode,
    flightNumber: first.flightNumber,
    departure: { airport: getAirportByIataCode(airports, first.origin), date: first.departure },
    arrival: { airport: getAirportByIataCode(airports, last.destination), date: last.arrival },
    stops: segments.length - 1,
  };
}

interface FlightStatusTimes {
  actualDateTime?: string | null;
  estimatedDateTime?: string | null;
  scheduledDateTime?: string | null;
}

/** What is known best: when it happened, else when it is expected, else when it was planned. */
export const getFlightStatusDate = (times: FlightStatusTimes) =>
  times.actualDateTime || times.estimatedDateTime || times.scheduledDateTime;
