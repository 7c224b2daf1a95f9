import type { FlightSeatsParams, SeatsMap } from '@/api/types/checkin';
import { endpoints } from '@/config/endpoints';
import { encodePathPart } from '@/helpers/encodePathPart';
import { withQuery } from '@/helpers/withQuery';
import { clientFirst, requestSlice } from '@/store/requestSlice';
import type { AppThunk, RootState } from '@/store/types';
import { selectErrorText } from './checkInErrorSelectors';
import { type FailureKeys, failureKeys, reportCheckinFailure, serverWords } from './checkinFailure';

type Result = { status: 'success'; data: SeatsMap } | { status: 'failed'; error?: string };

const map = requestSlice<SeatsMap, SeatsMap, FailureKeys>('GET_FLIGHT_SEATS', { error: failureKeys });

/** The seats of the flight that was asked for last. */
export const {
  start: getFlightSeatsStart,
  success: getFlightSeatsSuccess,
  error: getFlightSeatsError,
  reset: resetFlightSeats,
  reducer: seatsMap,
} = map;

export const getFlightSeats =
  (pnr: string, params: FlightSeatsParams, screen: string): AppThunk<Promise<Result>> =>
  async (dispatch) => {
    const path = withQuery(endpoints.SEATS_MAP_MVP3(encodePathPart(pnr)), { ...params });
    const { response, failure } = await dispatch(map.request((api) => api.get(path), clientFirst));
    if (response) return { status: 'success', data: response.data };
    dispatch(reportCheckinFailure(failure, { endpoint: endpoints.SEATS_MAP_MVP3(pnr), screen }));
    return { status: 'failed', error: serverWords(failure).errorMessage };
  };

export const isFetchingSeatsMap = (state: RootState) => state.seatsMap.isFetching;
export const getSeatsMap = (state: RootState) => state.seatsMap.data;
export const getSeatsMapError = selectErrorText((state) => state.seatsMap);
