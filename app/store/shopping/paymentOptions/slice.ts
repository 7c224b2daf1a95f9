/*
 * Fetches the ways to pay for a product and for a payment with two cards, and keeps both answers
 * in one state. The thunk draws a question number, stores it with a start action, sends the two
 * requests one after the other and delivers both answers in a single success action. A success or
 * error that comes too late for the stored question leaves the state alone, so the latest request
 * decides, in whatever order the answers arrive.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { AxiosError } from 'axios';
import { getApi } from '@/api/client';
import type { ServerError } from '@/api/types/errors';
import type { PaymentOptionsRequest, PaymentOptionsResponse } from '@/api/types/payment';
import { endpoints } from '@/config/endpoints';
import { paymentProducts } from '@/config/payment';
import { type Answer, answerOfFailure } from '@/store/answer';
import { isLate, newQuestion, type RequestState } from '@/store/requestSlice';
import type { AppThunk } from '@/store/types';

interface PaymentOptionsState extends RequestState<PaymentOptionsResponse, Answer<ServerError>> {
  /** The options of a payment with two cards. They outlive the next request and its failure. */
  multiplePaymentOptions?: PaymentOptionsResponse;
}

interface Options {
  data: PaymentOptionsResponse;
  multiplePaymentOptions: PaymentOptionsResponse;
}

/**
 * Both helpers prepare an action for createAction: what the state shall hold goes into the
 * payload, the question into meta, where the reducer can compare it.
 */
const start = (question?: number) => ({ payload: undefined, meta: { question } });
const outcome = <Payload>(payload: Payload, question?: number) => ({ payload, meta: { question } });

export const fetchPaymentOptionsStart = createAction('FETCH_PAYMENT_OPTIONS_START', start);
/** The options on the screen stay until the new ones are there. */
export const fetchOverridePaymentOptionsStart = createAction('FETCH_OVERRIDE_PAYMENT_OPTIONS_START', start);
export const fetchPaymentOptionsSuccess = createAction('FETCH_PAYMENT_OPTIONS_SUCCESS', outcome<Options>);
export const fetchPaymentOptionsError = createAction(
  'FETCH_PAYMENT_OPTIONS_ERROR',
  outcome<{ error: Answer<ServerError> | null }>,
);
export const resetPaymentOptions = createAction('RESET_PAYMENT_OPTIONS');

const initial: PaymentOptionsState = { data: null, error: null, isFetching: false };

/**
 * Both starts spread meta into the state, which is how the question gets there. A success builds
 * the state anew from its payload, so the question disappears once it is answered.
 */
export const paymentOptions = createReducer(initial, (builder) =>
  builder
    .addCase(fetchPaymentOptionsStart, (state, { meta }) => ({
      ...state,
      ...meta,
      data: null,
      error: null,
      isFetching: true,
    }))
    .addCase(fetchOverridePaymentOptionsStart, (state, { meta }) => ({
      ...state,
      ...meta,
      error: null,
      isFetching: true,
    }))
    .addCase(fetchPaymentOptionsSuccess, (state, action) =>
      isLate(state, action) ? state : { ...action.payload, error: null, isFetching: false },
    )
    .addCase(fetchPaymentOptionsError, (state, action) => {
      if (isLate(state, action)) return state;
      // Takes the answered question out of the state, as a success does, and keeps the two-card
      // options in the rest.
      const { question: _, ...rest } = state;
      return { ...rest, data: null, error: action.payload.error, isFetching: false };
    })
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
    // Drawn and dispatched before the first await, so the state knows the newest question before
    // an older answer can arrive.
    const question = newQuestion();
    // Any truthy override will do, such as a product name; it picks the start that leaves data in
    // place.
    dispatch((override ? fetchOverridePaymentOptionsStart : fetchPaymentOptionsStart)(question));
    // Getting the client is inside the try as well, so a failure there also ends in the error
    // action and does not leave isFetching on.
    try {
      const api = await getApi();
      const ask = async (asked: string) => {
        const body: PaymentOptionsRequest = { ...request, product: asked };
        return (await api.post<PaymentOptionsResponse>(endpoints.PAYMENT_OPTIONS, body)).data;
      };
      const data = await ask(product);
      // Asked only after the first answer is in, so a refused product spares this request.
      const multiplePaymentOptions = await ask(paymentProducts.MULTIPLE_PAYMENT);
      dispatch(fetchPaymentOptionsSuccess({ data, multiplePaymentOptions }, question));
    } catch (failure) {
      // The failure goes into the state and is not thrown again: callers must look there, since
      // the promise resolves either way.
      dispatch(fetchPaymentOptionsError({ error: answerOfFailure(failure as AxiosError) }, question));
    }
  };
