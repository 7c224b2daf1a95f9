import axios, { type AxiosAdapter, AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { getApi } from '@/api/client';
import { defaultFeatureFlagValues, setFeaturesForFunctions } from '@/config/featureFlags';
import { fingerprint } from '@/platform/fingerprint';
import { createStore } from '../..';
import { fetchPaymentMethods } from '../catalogs/paymentMethods';
import type { PassengersData } from '../passengersData';
import type { CardFormValues, PaymentSelection } from '../payments/slice';
import {
  resetPurchaseGeneration,
  sendBookingExchangesNoCharge,
  sendBookingPurchase,
  sendIssuePurchase,
  sendSeatPurchase,
} from './slice';

const requests: InternalAxiosRequestConfig[] = [];
let respond: AxiosAdapter;

const answered: AxiosAdapter = async (config) => ({
  status: 200,
  statusText: '',
  data: '{"reservationCode":"ABCDEF"}',
  headers: {},
  config,
});

axios.defaults.adapter = async (config) => {
  requests.push(config);
  return respond(config);
};

const { store } = createStore();
const { dispatch } = store;
const outcome = () => store.getState().purchaseGeneration;
const bodies = () => requests.map(({ data }) => JSON.parse(data));

const cards = [
  {
    creditCard: {
      cardCode: ['VI'],
      number: '4111111111111111',
      cvc: '987',
      expirationDate: '09/2030',
      holderName: '',
    },
    billingAddress: { country: ['AR'], province: ['Chaco'] },
    document: { type: ['NI'], number: '1' },
    taxPayer: { category: [], number: '' },
  },
] as unknown as CardFormValues[];
const selections = [{ currency: 'ARS', amount: 10 }] as PaymentSelection[];
const passengers: PassengersData = {
  passengers: [{ type: 'ADT', typeIndex: 1, passengerFormValues: {} }],
  contactInformationFormValues: {},
  emergencycontactFormValues: {},
  marketingEngagement: {},
};
const buy = () => dispatch(sendBookingPurchase('shopping', cards, passengers, selections));

beforeAll(() => getApi(store));
beforeEach(() => {
  requests.length = 0;
  respond = answered;
  dispatch(resetPurchaseGeneration());
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
  setFeaturesForFunctions(defaultFeatureFlagValues);
});

test('two taps pay once, and the next purchase goes through', async () => {
  await Promise.all([buy(), buy()]);
  expect(requests).toHaveLength(1);
  await buy();
  expect(requests).toHaveLength(2);
});

test('what else is asked for meanwhile takes nothing from a purchase', async () => {
  const bought = buy();
  await dispatch(fetchPaymentMethods());
  await bought;
  expect(outcome().data?.status).toBe(200);
});

test('a reset while a purchase runs lets nobody pay again, and the late answer belongs to no later checkout', async () => {
  let answerNow = () => {};
  respond = (config) =>
    new Promise((resolve) => {
      answerNow = () => resolve(answered(config));
    });
  const first = buy();
  await new Promise(setImmediate);
  dispatch(resetPurchaseGeneration());
  await buy();
  expect(requests).toHaveLength(1);
  expect(outcome().isFetching).toBe(true);

  answerNow();
  await first;
  expect(outcome()).toEqual({ data: null, error: null, isFetching: false });
  respond = answered;
  await buy();
  expect(outcome().data?.data).toEqual({ reservationCode: 'ABCDEF' });
});

test('the store keeps the answer, and nothing of the card that was sent', async () => {
  await buy();
  expect(outcome().data).toEqual({ status: 200, data: { reservationCode: 'ABCDEF' } });
  respond = async (config) => {
    const response = { ...(await answered(config)), status: 400, data: '{"errorMessage":"BAD_REQUEST"}' };
    throw new AxiosError('400', undefined, config, undefined, response);
  };
  await buy();
  expect(outcome().error?.status).toBe(400);
  expect(JSON.stringify(store.getState())).not.toMatch(/4111111111111111|cvc/);
});

describe('the fingerprint service', () => {
  test('gives a purchase its session', async () => {
    const setSession = jest.spyOn(fingerprint, 'setSession');
    await buy();
    const [{ deviceFingerprintID }] = bodies();
    expect(setSession).toHaveBeenCalledWith(`sandbox${deviceFingerprintID}`);
    expect(deviceFingerprintID).toEqual(expect.any(Number));
  });

  test('is left alone when it is switched off', async () => {
    const setSession = jest.spyOn(fingerprint, 'setSession');
    setFeaturesForFunctions({ ...defaultFeatureFlagValues, device_fingerprint: false });
    await buy();
    expect(setSession).not.toHaveBeenCalled();
    expect(bodies()[0].deviceFingerprintID).toBeNull();
  });

  test.each([
    ['fails', () => Promise.reject(new Error('no service'))],
    ['stays silent', () => new Promise<void>(() => {})],
  ])('holds no purchase up when it %s', async (_, setSession) => {
    jest.spyOn(fingerprint, 'setSession').mockImplementation(setSession);
    jest.useFakeTimers();
    const bought = buy();
    await jest.advanceTimersByTimeAsync(10_000);
    await bought;
    expect(bodies()[0].deviceFingerprintID).toBeNull();
    expect(outcome()).toMatchObject({ isFetching: false, data: { status: 200 } });
  });
});

test('a purchase that can’t be put together ends as a failure, unsent', async () => {
  await dispatch(sendBookingPurchase('shopping', [], passengers, selections));
  expect(requests).toHaveLength(0);
  expect(outcome()).toEqual({ data: null, error: null, isFetching: false });
});

test('each purchase says only what it should', async () => {
  await dispatch(sendIssuePurchase('shopping', cards, passengers, selections, 'ABCDEF', 'Paz'));
  expect(requests[0]).toMatchObject({ method: 'put', url: '/v2/booking/reservations/ABCDEF/issue' });
  expect(bodies()[0]).toMatchObject({ reservationCode: 'ABCDEF', lastName: 'Paz' });
  expect(bodies()[0]).not.toHaveProperty('shoppingId');

  const free = { amount: 0, currency: 'ARS' };
  await dispatch(sendBookingExchangesNoCharge({ ...free, shoppingId: 'shopping' }));
  expect(bodies()[1]).toEqual({ ...free, shoppingId: 'shopping' });

  await dispatch(sendSeatPurchase('ABCDEF', 'Paz', free, [], []));
  const deviceFingerprintID = expect.any(Number);
  expect(bodies()[2]).toEqual({ ...free, reservationCode: 'ABCDEF', lastName: 'Paz', deviceFingerprintID });
});
