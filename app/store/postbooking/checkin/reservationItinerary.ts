import type { AxiosInstance, AxiosResponse } from 'axios';
import type { CheckinReservationResponse } from '@/api/types/checkin';
import { endpoints } from '@/config/endpoints';
import {
  getFirstPassengers,
  parseReservationItineraryResponses,
  type ReservationItinerary,
} from '@/helpers/checkin/reservation';
import { encodePathPart } from '@/helpers/encodePathPart';
import { translate } from '@/i18n/translate';
import { requestSlice } from '@/store/requestSlice';
import type { AppThunk, RootState } from '@/store/types';
import { selectErrorText } from './checkInErrorSelectors';
import {
  type CheckinFailed,
  checkinFailed,
  type FailureKeys,
  failureKeys,
  hiddenLastName,
  inWords,
  noRoute,
  reportCheckinFailure,
} from './checkinFailure';

export type ReservationResult = { status: 'success'; data: ReservationItinerary } | CheckinFailed;

const lookup = requestSlice<ReservationItinerary, ReservationItinerary, FailureKeys>(
  'GET_RESERVATION_ITINERARY_DATA',
  { error: failureKeys, reset: 'RESET_RESERVATION_ITINERARY' },
);

/** The reservation that is being checked in. The check-in screens work on a copy of it. */
export const {
  start: getReservationItineraryDataStart,
  success: getReservationItineraryDataSuccess,
  error: getReservationItineraryDataError,
  reset: resetReservationItinerary,
  reducer: reservationItinerary,
} = lookup;

/** An answer that holds no reservation fails like a refused request. */
export async function readReservation(
  api: AxiosInstance,
  path: string,
): Promise<AxiosResponse<ReservationItinerary>> {
  const response = await api.get<CheckinReservationResponse>(path);
  const data = parseReservationItineraryResponses(response.data);
  if (!getFirstPassengers(data.object)) throw new Error('No flight is left');
  return { ...response, data };
}

interface Lookup {
  pnr: string;
  lastName: string;
  screen: string;
}

/** Looks a reservation up for check-in. */
export const getReservationItinerary =
  ({ pnr, lastName, screen }: Lookup): AppThunk<Promise<ReservationResult>> =>
  async (dispatch) => {
    const path = endpoints.CHECKIN_PNR_MVP3(encodePathPart(pnr), encodePathPart(lastName));
    const { response, failure } = await dispatch(lookup.request((api) => readReservation(api, path)));
    if (response) return { status: 'success', data: response.data };
    const endpoint = endpoints.CHECKIN_PNR_MVP3(pnr, hiddenLastName);
    dispatch(
      reportCheckinFailure(failure, { endpoint, screen, product: noRoute, counterWords: inWords.whole }),
    );
    return checkinFailed(failure);
  };

export const isFetchingReservationItinenary = (state: RootState) => state.reservationItinerary.isFetching;
export const getReservationItinenaryData = (state: RootState) => state.reservationItinerary.data;

const getErrorText = selectErrorText((state) => state.reservationItinerary);
/** Always a text, also before anything went wrong. */
export const getReservationItinenaryError = (state: RootState) =>
  getErrorText(state) ?? translate('checkin.error.message.unknown-error');
