import { createSelector } from '@reduxjs/toolkit';
import type { FlightScheduleResponse, ScheduledSegment } from '@/api/types/flightStatus';
import { endpoints } from '@/config/endpoints';
import { type DateValue, formatDate } from '@/helpers/dates';
import { withQuery } from '@/helpers/withQuery';
import { type Reason, reasonOf } from './answer';
import { requestSlice } from './requestSlice';
import type { RootState } from './types';

interface FlightScheduleQuery {
  flightDate: DateValue;
  from: { cityCode: string };
  to: { cityCode: string };
  requestType?: 'DAY' | 'WEEK';
}

export const flightSchedule = requestSlice<FlightScheduleResponse, FlightScheduleResponse, Reason>(
  'FETCH_FLIGHT_SCHEDULE',
  { data: ({ data }) => data || {}, error: reasonOf, reset: 'RESET_FLIGHT_SCHEDULE' },
);
export const {
  start: fetchFlightScheduleStart,
  success: fetchFlightScheduleSuccess,
  error: fetchFlightScheduleError,
  reset: resetFlightSchedule,
} = flightSchedule;

export const parseFlightSchedule = ({
  flightDate,
  from,
  to,
  requestType = 'WEEK',
}: FlightScheduleQuery): string =>
  withQuery('', {
    departureDate: formatDate(flightDate, 'YYYYMMDD'),
    origin: from.cityCode.toUpperCase(),
    destination: to.cityCode.toUpperCase(),
    requestType,
  });

/** The flights of a route around a day. */
export const fetchFlightSchedule = (search: FlightScheduleQuery) =>
  flightSchedule.request(async (api) => {
    const response = await api.get(endpoints.FLIGHTS_SCHEDULE + parseFlightSchedule(search));
    if (response.data && typeof response.data !== 'object') throw new Error('Not a schedule');
    return response;
  });

export const isFetchingFlightSchedule = (state: RootState) => state.flightSchedule.isFetching;
export const getFlightScheduleData = (state: RootState) => state.flightSchedule.data;

/** The flights of each way to get there. */
export const getFlightSchedules = createSelector(getFlightScheduleData, (answer) =>
  answer
    ? (answer.flightSchedules ?? [])
        .map(({ segmentSchedules }) => segmentSchedules ?? [])
        .filter((segments): segments is ScheduledSegment[] => segments.length > 0)
    : null,
);
