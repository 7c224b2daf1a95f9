import { createAction, createReducer } from '@reduxjs/toolkit';
import type { AxiosError } from 'axios';
import { getApi } from '@/api/client';
import type { ServerError } from '@/api/types/errors';
import type { PaymentOptionsRequest, PaymentOptionsResponse } from '@/api/types/payment';
import { endpoints } from '@/config/endpoints';
import { paymentProducts } from '@/config/payment';
import { type Answer, answerOfFailure } from '@/store/answer';
import type { RequestState } from '@/store/requestSlice';
import type { AppThunk } from '@/store/types';

interface PaymentOptionsState extends RequestState<PaymentOptionsResponse, Answer<ServerError>> {
  /** The options of a payment with two cards. They outlive the next request and its failure. */
  multiplePaymentOptions?: PaymentOptionsResponse;
}

export const fetchPaymentOptionsStart = createAction('FETCH_PAYMENT_OPTIONS_START');
/** The options on the screen stay until the new ones are there. */
export const fetchOverridePaymentOptionsStart = createAction('FETCH_OVERRIDE_PAYMENT_OPTIONS_START');
export const fetchPaymentOptionsSuccess = createAction<{
  data: PaymentOptionsResponse;
  multiplePaymentOptions: PaymentOptionsResponse;
}>('FETCH_PAYMENT_OPTIONS_SUCCESS');
export const fetchPaymentOptionsError = createAction<{ error: Answer<ServerError> | null }>(
  'FETCH_PAYMENT_OPTIONS_ERROR',
);
export const resetPaymentOptions = createAction('RESET_PAYMENT_OPTIONS');

const initial: PaymentOptionsState = { data: null, error: null, isFetching: false };

export const paymentOptions = createReducer(initial, (builder) =>
  builder
    .addCase(fetchPaymentOptionsStart, (state) => ({ ...state, data: null, error: null, isFetching: true }))
    .addCase(fetchOverridePaymentOptionsStart, (state) => ({ ...state, error: null, isFetching: true }))
    .addCase(fetchPaymentOptionsSuccess, (_, { payload }) => ({ ...payload, error: null, isFetching: false }))
    .addCase(fetchPaymentOptionsError, (state, { payload }) => ({
      ...state,
      data: null,
      error: payload.error,
      isFetching: false,
    }))
    .addCase(resetPaymentOptions, () => initial),
);

/** Asks for the ways to pay a product, then for those of a payment with two cards. */
export const fetchPaymentOptions =
  (
    request: PaymentOptionsRequest,
    product: string = paymentProducts.TICKET,
    override: unknown = false,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(override ? fetchOverridePaymentOptionsStart() : fetchPaymentOptionsStart());
    try {
      const api = await getApi();
      const ask = async (asked: string) => {
        const body: PaymentOptionsRequest = { ...request, product: asked };
        return (await api.post<PaymentOptionsResponse>(endpoints.PAYMENT_OPTIONS, body)).data;
      };
      const data = await ask(product);
      const multiplePaymentOptions = await ask(paymentProducts.MULTIPLE_PAYMENT);
      dispatch(fetchPaymentOptionsSuccess({ data, multiplePaymentOptions }));
    } catch (failure) {
      dispatch(fetchPaymentOptionsError({ error: answerOfFailure(failure as AxiosError) }));
    }
  };
