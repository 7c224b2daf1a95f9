import { createSelector } from '@reduxjs/toolkit';
import type { FlightStatusLeg } from '@/api/types/flightStatus';
import { endpoints } from '@/config/endpoints';
import { type DateValue, formatDate } from '@/helpers/dates';
import { withQuery } from '@/helpers/withQuery';
import { type Reason, reasonOf } from './answer';
import { requestSlice } from './requestSlice';
import type { RootState } from './types';

interface FlightStatusQuery {
  /** Without the airline's code. */
  flightNumber: string;
  flightDate: DateValue;
}

export const flightStatus = requestSlice<FlightStatusLeg[], FlightStatusLeg[], Reason>(
  'FETCH_FLIGHT_STATUS',
  { data: ({ data }) => data || [], error: reasonOf, reset: 'RESET_FLIGHT_STATUS' },
);
export const {
  start: fetchFlightStatusStart,
  success: fetchFlightStatusSuccess,
  error: fetchFlightStatusError,
  reset: resetFlightStatus,
} = flightStatus;

/** All the numbers go first, then all the days. */
export function parseFlightStatus(query: FlightStatusQuery | readonly FlightStatusQuery[]): string {
  const flights = [query].flat() as FlightStatusQuery[];
  return withQuery('', {
    flightNumber: flights.map(({ flightNumber }) => flightNumber),
    departureDate: flights.map(({ flightDate }) => formatDate(flightDate, 'YYYYMMDD')),
  });
}

/** How one flight stands on its day, or several. */
export const fetchFlightStatus = (query: FlightStatusQuery | readonly FlightStatusQuery[]) =>
  flightStatus.request(async (api) => {
    const response = await api.get(endpoints.FLIGHTS_STATUS + parseFlightStatus(query));
    if (response.data && !Array.isArray(response.data)) throw new Error('Not a list of flights');
    return response;
  });

export const isFetchingFlightStatus = (state: RootState) => state.flightStatus.isFetching;
export const getFlightStatusError = (state: RootState) => state.flightStatus.error;

/** Only legs that have flights: there is nothing to tell about the others. */
export const getFlightStatusData = createSelector(
  (state: RootState) => state.flightStatus.data,
  (legs) => legs?.filter(({ flights }) => flights?.length) ?? null,
);
