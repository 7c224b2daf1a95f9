import { createSelector } from '@reduxjs/toolkit';
import type { AxiosError } from 'axios';
import type { MercadoPagoConfirmation, MercadoPagoRefusal } from '@/api/types/purchase';
import { endpoints } from '@/config/endpoints';
import { encodePathPart } from '@/helpers/encodePathPart';
import { round } from '@/helpers/numbers';
import { getBookingReservationCode, getBookingStatus } from '../postbooking/booking/selectors';
import { requestSlice } from '../requestSlice';
import type { AppThunk, RootState } from '../types';
import {
  getMercadoPagoEpochExpirationDateReserve,
  mapBookingPurchaseData,
} from './purchaseGeneration/selectors';

/** What the airline answered, or what went wrong on the way to it. */
type Failure = MercadoPagoRefusal | string;

const reasonOf = ({ response, message }: AxiosError): Failure =>
  (response?.data as MercadoPagoRefusal | undefined) || message;

/** Whether MercadoPago has confirmed the payment of a reservation. */
export const purchaseMercadoPago = requestSlice<MercadoPagoConfirmation, MercadoPagoConfirmation, Failure>(
  'SEND_PURCHASE_MP',
  { error: reasonOf, reset: 'RESET_PURCHASE_MERCADO_PAGO' },
);
export const {
  start: sendPurchaseMpStart,
  success: sendPurchaseMpSuccess,
  error: sendPurchaseMpError,
  reset: resetPurchaseMercadoPago,
} = purchaseMercadoPago;

export const fetchMercadoPagoReservation =
  (
    reservationCode: string,
    lastName: string,
  ): AppThunk<Promise<{ success: true } | { success: false; error: Failure }>> =>
  async (dispatch) => {
    const address = endpoints.BOOKING_EXTERNAL_MERCADO_PAGO(
      encodePathPart(reservationCode),
      encodePathPart(lastName),
    );
    const { failure } = await dispatch(
      purchaseMercadoPago.request((api) => api.get(address, { isQuiet: true })),
    );
    return failure ? { success: false, error: reasonOf(failure) } : { success: true };
  };

/** Whoever has waited this long for a confirmation gets a mail sooner than an answer here. */
export const longestWait = 10 * 60_000;

/** Only the booking that was just made counts: an earlier one may still be in the store. */
export const isPaidAtProvider = (state: RootState) =>
  getBookingStatus(state) === 'CONFIRMED' &&
  getBookingReservationCode(state) === mapBookingPurchaseData(state).reservationCode;

/** A trip can still be paid at the provider, or is paid there, and nobody has heard of it yet. */
export const isProviderAwaited = (state: RootState) =>
  Date.now() < (getMercadoPagoEpochExpirationDateReserve(state) ?? 0) + longestWait &&
  !isPaidAtProvider(state);

const noPayments: NonNullable<MercadoPagoConfirmation['payments']> = [];

export const isFetchingPurchaseMercadoPago = (state: RootState) => state.purchaseMercadoPago.isFetching;
export const getPurchaseMercadoPagoData = (state: RootState) => state.purchaseMercadoPago.data;
export const getPurchaseMercadoPagoError = (state: RootState) => state.purchaseMercadoPago.error;

const getRefusal = (state: RootState) => {
  const error = getPurchaseMercadoPagoError(state);
  return typeof error === 'object' ? error : null;
};

export const getPurchaseMercadoPagoPayments = (state: RootState) =>
  getPurchaseMercadoPagoData(state)?.payments ?? noPayments;

/** Nothing when a confirmation does not say what was paid. */
export const getPurchaseMercadoPagoTotalPrice = createSelector(getPurchaseMercadoPagoData, (confirmation) => {
  const payments = confirmation ? confirmation.payments : noPayments;
  return payments
    ? round(
        payments.reduce((total, { price }) => total + price, 0),
        2,
      )
    : null;
});

/** The provider's operation numbers of a refused payment. */
export const getPurchaseMercadoPagoPaymentId = createSelector(getRefusal, (refusal) =>
  refusal?.paymentId ? [refusal.paymentId] : (refusal?.paymentsId ?? null),
);

export const getErrorMessage = createSelector(getRefusal, (refusal) => {
  const description = refusal?.description;
  return Array.isArray(description) ? description[0] : description;
});
