import type { PurchaseStartedData } from '@/api/types/device';
import { endpoints } from '@/config/endpoints';
import { formatDate } from '@/helpers/dates';
import { requestSlice } from '../requestSlice';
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

/** The search that led to the purchase, as the reminder repeats it. */
export function getDataPush(search: SearchFilters, deviceCode: string | null): PurchaseStartedData {
  const { from: origin, to: destination, departure, arrival } = search.legs[0] ?? createEmptyLeg();
  const from = origin?.cityCode.toLowerCase() ?? '';
  const to = destination?.cityCode.toLowerCase() ?? '';
  const day = (date: typeof departure) => formatDate(date, 'YYYYMMDD');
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
