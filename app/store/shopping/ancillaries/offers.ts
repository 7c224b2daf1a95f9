import { createAction, type Reducer } from '@reduxjs/toolkit';
import { setHeaders } from '@/api/client';
import type { AncillariesOffer } from '@/api/types/ancillaries';
import type { ServerError } from '@/api/types/errors';
import { channelId } from '@/config/buildConfig';
import { endpoints } from '@/config/endpoints';
import { type QueryParams, withQuery } from '@/helpers/withQuery';
import { clearLoyaltyLoginMiles } from '@/store/postbooking/loyalty/login';
import { failedBody, type RequestState, requestSlice } from '@/store/requestSlice';
import type { AppThunk, RootState } from '@/store/types';
import {
  markFetchedOffer,
  setFetchedOriginalQuantities,
  setSentOriginalQuantities,
} from './originalQuantities';
import {
  type AncillaryChange,
  getUpdatedData,
  setSentOriginalValues,
  withSentQuantities,
} from './quantities';

interface OfferState extends RequestState<Partial<AncillariesOffer>, ServerError> {
  /** The offer as it came. An edit makes a new `data` and never changes what both may share. */
  initialAncillariesValues: Partial<AncillariesOffer> | null;
}

/** An offer that can be edited and put back; the same for money and for miles. */
function offer(name: string, names: { update: string; reset: string; clear: string }) {
  const fetching = requestSlice<AncillariesOffer, Partial<AncillariesOffer>, ServerError>(name, {
    error: failedBody,
    reset: names.clear,
  });
  const update = createAction(names.update, (data: AncillaryChange) => ({ payload: { data } }));
  const reset = createAction(names.reset);
  const initial: OfferState = { data: null, initialAncillariesValues: null, error: null, isFetching: false };

  const reducer: Reducer<OfferState> = (state = initial, action) => {
    if (update.match(action)) {
      return { ...state, data: state.data && getUpdatedData(state.data, action.payload.data) };
    }
    if (reset.match(action)) return { ...state, data: state.initialAncillariesValues };
    if (markFetchedOffer.match(action)) {
      const { data, marked } = action.payload;
      return marked && state.data === data
        ? { ...state, data: marked, initialAncillariesValues: marked }
        : state;
    }
    const request = fetching.reducer(state, action);
    return request === state ? state : { ...request, initialAncillariesValues: request.data };
  };

  return { ...fetching, update, resetData: reset, reducer };
}

const fetchOffer =
  (
    { request }: Pick<typeof inMoney, 'request'>,
    slice: 'ancillaries' | 'ancillariesWithMiles',
    params: QueryParams,
    beforeSending = () => {},
  ): AppThunk<Promise<{ success: boolean }>> =>
  async (dispatch, getState) => {
    const { response } = await dispatch(
      request((api) => {
        beforeSending();
        return api.get(withQuery(endpoints.ANCILLARIES, params), { isQuiet: true });
      }),
    );
    // An offer that came too late is not in the store.
    if (response && getState()[slice].data === response.data)
      dispatch(setFetchedOriginalQuantities(response));
    return { success: response !== undefined };
  };

/** A purchase in progress, or a booking with the last name of its first passenger. */
type Trip = { shoppingId: string } | { reservationCode: string; lastName: string };

const inMoney = offer('FETCH_ANCILLARIES', {
  update: 'UPDATE_ANCILLARY',
  reset: 'RESET_ANCILLARIES_DATA',
  clear: 'CLEAR_ANCILLARIES',
});
export const {
  start: fetchAncillariesStart,
  success: fetchAncillariesSuccess,
  error: fetchAncillariesError,
  update: updateAncillary,
  resetData: resetAncillariesData,
  reset: clearAncillaries,
} = inMoney;

/** Takes back what was chosen since the last choice was sent. */
export const restoreSentQuantities = createAction('RESTORE_SENT_QUANTITIES');

/** The extras of a trip, as the traveller is choosing them. */
export const ancillaries: Reducer<OfferState> = (state, action) => {
  const next = inMoney.reducer(state, action);
  if (restoreSentQuantities.match(action))
    return { ...next, data: next.data && withSentQuantities(next.data) };
  return setSentOriginalQuantities.match(action)
    ? { ...next, data: setSentOriginalValues(next.data, action.payload.data) ?? {} }
    : next;
};

export const fetchAncillaries = (trip: Trip) => fetchOffer(inMoney, 'ancillaries', trip);

const inMiles = offer('FETCH_ANCILLARIES_WITH_MILES', {
  update: 'UPDATE_ANCILLARY_WITH_MILES',
  reset: 'RESET_ANCILLARIES_WITH_MILES_DATA',
  clear: 'CLEAR_ANCILLARIES_WITH_MILES',
});
export const {
  start: fetchAncillariesWithMilesStart,
  success: fetchAncillariesWithMilesSuccess,
  error: fetchAncillariesWithMilesError,
  update: updateAncillaryWithMiles,
  resetData: resetAncillariesWithMilesData,
  reset: clearAncillariesWithMiles,
} = inMiles;

/** The same extras, priced in miles for the member who is signed in. */
export const ancillariesWithMiles: Reducer<OfferState> = (state, action) =>
  inMiles.reducer(clearLoyaltyLoginMiles.match(action) ? undefined : state, action);

/** With a member's token, this and every later request go out in the member's name. */
export const fetchAncillariesWithMiles = (trip: Trip, memberToken?: string, memberCode?: string) =>
  fetchOffer(inMiles, 'ancillariesWithMiles', { ...trip, milesFlow: true }, () => {
    if (!memberToken) return;
    setHeaders({
      common: {
        Authorization: `Bearer ${memberToken}`,
        'X-CHANNEL-ID': channelId.MOBILE_QY,
        ...(memberCode && { 'X-User': memberCode }),
      },
    });
  });

export const isFetchingAncillariesWithMiles = (state: RootState) => state.ancillariesWithMiles.isFetching;
