/*
 * Runs the request for payment options through a real store, with the axios adapter replaced by
 * one that answers from the request itself. It records each body, returns the product as the only
 * debit card, delays one product and refuses another on demand. The tests share the store and
 * these records and depend on their order: the first expects to find just its own two requests.
 */
import axios, { AxiosError } from 'axios';
import { getApi } from '@/api/client';
import type { PaymentOptionsRequest } from '@/api/types/payment';
import { createStore } from '../..';
import { fetchPaymentOptions, resetPaymentOptions } from './slice';

const { store } = createStore();
const options = () => store.getState().paymentOptions;

const request: PaymentOptionsRequest = {
  channel: { code: 'MOBILE_QY' },
  paymentData: { currency: 'ARS', amount: 10 },
  product: 'MILES',
};

const asked: PaymentOptionsRequest[] = [];
let refused: string | undefined;

beforeAll(async () => {
  axios.defaults.adapter = async (config) => {
    const body = JSON.parse(config.data);
    asked.push(body);
    const response = {
      status: 200,
      statusText: '',
      headers: {},
      config,
      data: { debitCards: [body.product] },
    };
    // Holds this answer back long enough for a request sent later to finish first.
    if (body.product === 'EXCHANGE') await new Promise((resolve) => setTimeout(resolve, 30));
    if (body.product !== refused) return response;
    // An adapter decides for itself which status fails, so the 400 has to be thrown here. The last
    // test finds its status and data in the store.
    throw new AxiosError('400', undefined, config, undefined, { ...response, status: 400, data: {} });
  };
  await getApi(store);
});

test('asks for the product and then for two cards, and keeps what is shown while it asks again', async () => {
  await store.dispatch(fetchPaymentOptions(request));
  // The MILES in the request is not sent, because the product argument, TICKET by default, takes
  // its place.
  expect(asked).toEqual([
    { ...request, product: 'TICKET' },
    { ...request, product: 'TICKET_2CARDS' },
  ]);
  const shown = {
    data: { debitCards: ['TICKET'] },
    multiplePaymentOptions: { debitCards: ['TICKET_2CARDS'] },
  };
  expect(options()).toEqual({ ...shown, error: null, isFetching: false });

  const again = store.dispatch(fetchPaymentOptions(request, 'MILES', 'MILES'));
  expect(options()).toMatchObject({ ...shown, error: null, isFetching: true });
  await again;
  const afresh = store.dispatch(fetchPaymentOptions(request));
  expect(options()).toMatchObject({ data: null, isFetching: true });
  await afresh;
});

test('the ways to pay another trip, or a payment that was left, count no more', async () => {
  const earlier = store.dispatch(fetchPaymentOptions(request, 'EXCHANGE'));
  await store.dispatch(fetchPaymentOptions(request, 'MILES'));
  await earlier;
  // The EXCHANGE answers come in last, but a newer question was asked meanwhile, so they are
  // dropped.
  expect(options()).toMatchObject({ data: { debitCards: ['MILES'] }, isFetching: false });

  const left = store.dispatch(fetchPaymentOptions(request));
  store.dispatch(resetPaymentOptions());
  await left;
  // The reset took the question out of the state, so the answers still under way no longer belong
  // to it.
  expect(options()).toEqual({ data: null, error: null, isFetching: false });
});

test('half an answer is none', async () => {
  store.dispatch(resetPaymentOptions());
  refused = 'TICKET_2CARDS';
  await store.dispatch(fetchPaymentOptions(request));
  // TICKET was answered, but nothing is stored until both answers are there.
  expect(options()).toEqual({ data: null, error: { status: 400, data: {} }, isFetching: false });
});
