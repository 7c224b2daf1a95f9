import type { Reducer } from '@reduxjs/toolkit';
import type { PurchaseFailure, PurchaseResponse } from '@/api/types/purchase';
import { ReturnMercadoPagoURL } from '@/config/appLinks';
import { currencyTypes } from '@/config/currencies';
import { endpoints } from '@/config/endpoints';
import { paymentTypes } from '@/config/payment';
import { encodePathPart } from '@/helpers/encodePathPart';
import { type Answer, answerOf, answerOfFailure } from '@/store/answer';
import { isLate, type RequestState, requestSlice } from '@/store/requestSlice';
import type { AppThunk } from '@/store/types';
import type { PassengersData } from '../passengersData';
import type { PayerFormValues } from '../payments/slice';
import { getDeviceFingerprintID } from './deviceFingerprint';
import {
  ancillariesFormatter,
  bookingFormatter,
  bookingFormatterMercadoPago,
  type CardForms,
  exchangesFormatter,
  type Selections,
  seatsPurchaseFormatter,
} from './format';

interface PurchaseState extends RequestState<Answer<PurchaseResponse>, Answer<PurchaseFailure>> {
  /** The reservation that an attempt to pay has left. It stays until the checkout is over. */
  reservationCode?: string;
}

const sending = requestSlice<PurchaseResponse, Answer<PurchaseResponse>, Answer<PurchaseFailure>>(
  'SEND_PURCHASE',
  { data: answerOf, error: answerOfFailure<PurchaseFailure>, reset: 'RESET_PURCHASE_GENERATION' },
);
export const {
  start: sendPurchaseStart,
  success: sendPurchaseSuccess,
  error: sendPurchaseError,
  reset: resetPurchaseGeneration,
} = sending;

const reducer: Reducer<PurchaseState> = (state, action) => {
  if (state?.isFetching) {
    // Whoever leaves a checkout while it pays must not be able to pay a second time meanwhile.
    if (resetPurchaseGeneration.match(action)) return { data: null, error: null, isFetching: true };
    // What came of it is no outcome of the checkout after that one. Other requests have their own numbers.
    const isOutcome = sendPurchaseSuccess.match(action) || sendPurchaseError.match(action);
    if (isOutcome && isLate(state, action)) return { data: null, error: null, isFetching: false };
  }
  const next: PurchaseState = sending.reducer(state, action);
  if (next === state || resetPurchaseGeneration.match(action)) return next;
  const { data, error } = next;
  const reservationCode =
    data?.data?.reservationCode ?? error?.data?.reservationCode ?? state?.reservationCode;
  return reservationCode ? { ...next, reservationCode } : next;
};

/** The outcome of the last purchase, whatever was bought. */
export const purchaseGeneration = { ...sending, reducer };

/** A bank may take its time; a connection that went silent must not keep the traveller waiting for ever. */
const timeout = 3 * 60_000;

/**
 * Sends one purchase at a time: a second tap finds the first one under way and pays nothing, also after a reset.
 */
const purchase =
  (
    url: string,
    body: (deviceFingerprintID: number | null) => object,
    method: 'post' | 'put' = 'post',
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (getState().purchaseGeneration.isFetching) return;
    await dispatch(
      sending.request(async (api) => {
        const data = body(await getDeviceFingerprintID());
        return api.request({ url, method, data, timeout, isQuiet: true });
      }),
    );
  };

export const sendBookingPurchase = (
  shoppingId: string,
  cards: CardForms,
  passengersData: PassengersData,
  selections: Selections,
) =>
  purchase(endpoints.BOOKING, (deviceFingerprintID) => ({
    ...bookingFormatter(cards, passengersData, selections),
    shoppingId,
    deviceFingerprintID,
  }));

/** Pays a booking that an earlier attempt has left unpaid. */
export const sendIssuePurchase = (
  _shoppingId: string,
  cards: CardForms,
  passengersData: PassengersData,
  selections: Selections,
  reservationCode: string,
  lastName: string,
) =>
  purchase(
    endpoints.BOOKING_ISSUE(encodePathPart(reservationCode)),
    (deviceFingerprintID) => ({
      ...bookingFormatter(cards, passengersData, selections),
      lastName,
      reservationCode,
      deviceFingerprintID,
    }),
    'put',
  );

export const sendAncillariesPurchase = (
  reservationCode: string,
  lastName: string,
  cards: CardForms,
  selections: Selections,
) =>
  purchase(endpoints.BOOKING_ANCILLARIES, (deviceFingerprintID) => ({
    ...ancillariesFormatter(cards, selections),
    reservationCode,
    lastName,
    deviceFingerprintID,
  }));

export const sendAncillariesWithMilesPurchase = (
  reservationCode: string,
  lastName: string,
  amount: number,
  email: string,
) =>
  purchase(endpoints.BOOKING_ANCILLARIES, () => ({
    reservationCode,
    lastName,
    paymentType: paymentTypes.AWARD,
    currency: currencyTypes.FFCURRENCY,
    email,
    amount,
  }));

/** Books without paying: the answer says where and until when MercadoPago takes the payment. */
export const sendMercadoPagoPurchase = (
  shoppingId: string,
  forms: readonly PayerFormValues[],
  passengersData: PassengersData,
  amount: number,
) =>
  purchase(endpoints.BOOKING, (deviceFingerprintID) => ({
    ...bookingFormatterMercadoPago(forms, passengersData, amount),
    shoppingId,
    deviceFingerprintID,
    externalDetails: {
      fopCode: 'MP',
      returnUrl: { success: ReturnMercadoPagoURL.SUCCESS, failure: ReturnMercadoPagoURL.FAILURE },
    },
  }));

export const sendBookingExchanges = (
  shoppingId: string,
  reservationCode: string,
  lastName: string,
  cards: CardForms,
  selections: Selections,
) =>
  purchase(endpoints.BOOKING_EXCHANGES, (deviceFingerprintID) => ({
    ...exchangesFormatter(cards, selections),
    reservationCode,
    lastName,
    deviceFingerprintID,
    shoppingId,
  }));

interface Price {
  amount: number;
  currency: string;
}

/** A flight change that costs nothing. */
export const sendBookingExchangesNoCharge = ({
  amount,
  currency,
  shoppingId,
}: Price & { shoppingId: string }) =>
  purchase(endpoints.BOOKING_EXCHANGES, () => ({ amount, currency, shoppingId }));

export const sendSeatPurchase = (
  reservationCode: string,
  lastName: string,
  { amount, currency }: Price,
  cards: CardForms,
  selections: Selections,
) =>
  purchase(endpoints.SEATS_PURCHASE_CONFIRMATION, (deviceFingerprintID) => ({
    ...(amount === 0 ? { amount, currency } : seatsPurchaseFormatter(cards, selections)),
    reservationCode,
    lastName,
    deviceFingerprintID,
  }));
