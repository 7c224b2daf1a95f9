/*
 * Tells the server that a purchase has started and takes that notice back once the purchase is
 * finished. getDataPush shapes the search into the data that sendPurchaseStartedData posts through
 * a request slice. deletePurchaseData goes by the device code alone and dispatches its own start,
 * success and error actions.
 */
import { createAction } from '@reduxjs/toolkit';
import type { AxiosError, AxiosResponse } from 'axios';
import { getApi } from '@/api/client';
import type { PurchaseStartedData } from '@/api/types/device';
import { endpoints } from '@/config/endpoints';
import { formatDate } from '@/helpers/dates';
import { encodePathPart } from '@/helpers/encodePathPart';
import { requestSlice } from '../requestSlice';
import type { AppThunk } from '../types';
import { createEmptyLeg, type SearchFilters } from './searchFilters';

const purchaseStarted = requestSlice<unknown>('SEND_PURCHASE_STARTED_DATA');
export const {
  start: sendPurchaseStartedDataStart,
  success: sendPurchaseStartedDataSuccess,
  error: sendPurchaseStartedDataError,
} = purchaseStarted;

/** The airline writes to this phone if the purchase stays unfinished. Nobody waits for its answer. */
export const sendPurchaseStartedData = (data: PurchaseStartedData) =>
  purchaseStarted.request((api) => api.post(endpoints.UNFINISHED_SHOPPING, data));

export const deletePurchaseDataStart = createAction('DELETE_PURCHASE_DATA_START');
export const deletePurchaseDataSuccess = createAction<AxiosResponse>('DELETE_PURCHASE_DATA__SUCCESS');
export const deletePurchaseDataError = createAction<{ error?: AxiosResponse }>('DELETE_PURCHASE_DATA_ERROR');

/** A finished purchase needs no reminder. */
export const deletePurchaseData =
  (deviceCode: string | null): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(deletePurchaseDataStart());
    try {
      // Inside the try, so that a failure to get the client also ends in the error action and not
      // in a rejected promise.
      const api = await getApi();
      const path = endpoints.DELETE_PUSH(encodePathPart(String(deviceCode)));
      dispatch(deletePurchaseDataSuccess(await api.delete(path)));
    } catch (failure) {
      // A failure without an answer, such as a lost connection, carries no response, so error is
      // undefined here. The promise resolves all the same: only this action tells that the
      // deletion failed.
      dispatch(deletePurchaseDataError({ error: (failure as AxiosError).response }));
    }
  };

/** The search that led to the purchase, as the reminder repeats it. */
export function getDataPush(search: SearchFilters, deviceCode: string | null): PurchaseStartedData {
  // Only the first leg is read. With no legs at all an empty one steps in, so both cities become
  // empty texts and no way back is added.
  const { from: origin, to: destination, departure, arrival } = search.legs[0] ?? createEmptyLeg();
  const from = origin?.cityCode.toLowerCase() ?? '';
  const to = destination?.cityCode.toLowerCase() ?? '';
  const day = (date: typeof departure) => formatDate(date, 'YYYYMMDD');
  // The underscore has to go in before the upper-casing, because the replacement looks for the
  // mixed case: PremiumEconomy becomes Premium_Economy, then PREMIUM_ECONOMY. A chosen arrival
  // adds a second leg with the cities exchanged.
  return {
    awardBooking: search.awardBooking,
    flexDates: search.flexDates,
    flightType: search.flightType,
    cabinClassType: search.cabinClass.value.replace('PremiumEconomy', 'Premium_Economy').toUpperCase(),
    legs: [
      { from, to, departure: day(departure) },
      ...(arrival ? [{ from: to, to: from, departure: day(arrival) }] : []),
    ],
    passengerQuantityMap: search.passengers,
    deviceCode,
  };
}
