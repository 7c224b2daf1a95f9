import NetInfo from '@react-native-community/netinfo';
import { configureStore } from '@reduxjs/toolkit';
import axios, { AxiosHeaders, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';
import { endpoints } from '@/config/endpoints';
import { rootReducer } from '@/store/rootReducer';
import { connectionErrorProvider, createApi, getApi, setHeaders } from './client';
import { setApiToken } from './token';

type Answer = { status: number; data?: unknown } | 'none';

const requests: InternalAxiosRequestConfig[] = [];
let answers: Record<string, Answer[]> = {};
let tokens = 0;

/** Answers each path from its list; its last answer stays. */
axios.defaults.adapter = async (config) => {
  requests.push({ ...config, headers: AxiosHeaders.from(config.headers.toJSON()) });
  const path = config.url?.replace(/^https?:\/\/[^/]+/, '') ?? '';
  tokens += path === '/v1/auth/token' ? 1 : 0;
  const list = answers[path] ?? [{ status: 200, data: { access_token: `token-${tokens}` } }];
  const answer = (list.length > 1 ? list.shift() : list[0]) as Answer;
  if (answer === 'none') throw new axios.AxiosError('Network Error', 'ERR_NETWORK', config);
  const response = { ...answer, statusText: '', headers: {}, config } as AxiosResponse;
  if (answer.status < 300) return response;
  throw new axios.AxiosError(String(answer.status), undefined, config, undefined, response);
};

const header = (request: InternalAxiosRequestConfig | undefined, name: string) => request?.headers.get(name);

function start() {
  const store = configureStore({
    reducer: rootReducer,
    middleware: (defaults) => defaults({ serializableCheck: false }),
  });
  return { store, api: createApi(store) };
}

beforeEach(() => {
  requests.length = 0;
  answers = {};
  tokens = 0;
});

test('a token that ran out is renewed once, for the request and for those after it', async () => {
  const { store, api } = start();
  await setApiToken(store);
  answers = { '/v1/catalog/brands': [{ status: 401 }, { status: 200, data: 'brands' }] };

  const { data } = await api.post('/v1/catalog/brands', { a: 1 });
  await api.get('/v1/catalog/cabins');

  expect(data).toBe('brands');
  const sent = requests.filter(({ url }) => url === '/v1/catalog/brands');
  expect(sent.map((request) => header(request, 'Authorization'))).toEqual(['Bearer null', 'Bearer token-2']);
  expect(sent.map((request) => JSON.parse(request.data))).toEqual([{ a: 1 }, { a: 1 }]);
  expect(header(requests.at(-1), 'Authorization')).toBe('Bearer token-2');
  expect(store.getState().token.value).toBe('token-2');
});

test('a second 401 reaches the caller, and so does a failed renewal', async () => {
  const { api } = start();
  answers = { '/a': [{ status: 401 }] };
  await expect(api.get('/a')).rejects.toMatchObject({ response: { status: 401 } });
  expect(requests.filter(({ url }) => url === '/a')).toHaveLength(2);

  answers = { '/a': [{ status: 401 }], '/v1/auth/token': [{ status: 500 }] };
  await expect(api.get('/a')).rejects.toMatchObject({ response: { status: 500 } });
});

test.each([
  [499, '/a', false],
  [500, '/a', true],
  [503, '/a', true],
  [504, '/a', false],
  [503, endpoints.CHARGES, false],
  [503, endpoints.PAYMENT_OPTIONS_ORDER, false],
  [503, endpoints.SEARCH_BOX_RULES_NOTIFICATIONS, false],
  [503, endpoints.BOOKING, true],
])('an answer %i from %s turns the server flag %s', async (status, path, flag) => {
  const { store, api } = start();
  answers = { [path]: [{ status }] };
  await expect(api.get(path, { isQuiet: true })).rejects.toThrow();
  expect(store.getState().serverError.serverError).toBe(false);
  await expect(api.get(path)).rejects.toThrow();
  expect(store.getState().serverError.serverError).toBe(flag);
});

test('a page in place of a token is a failed request', async () => {
  const { store } = start();
  answers = { '/v1/auth/token': [{ status: 200, data: '<html></html>' }] };
  await expect(setApiToken(store)).rejects.toThrow();
  expect(store.getState().token).toEqual({ value: null, error: null, isSetting: false });
});

test('a page in place of any answer is a failed request that nobody answered', async () => {
  const { api } = start();
  const page = { status: 200, data: '\n<!doctype html><h1>Wi-Fi</h1>' };
  const asFile = { status: 200, data: new Uint8Array(Buffer.from(page.data)).buffer };
  answers = { '/a': [page], '/b': [{ status: 401 }, page], '/c': [asFile] };
  for (const path of ['/a', '/b', '/c']) {
    const failure = await api.post(path).catch((reason) => reason);
    expect([failure.message, failure.response]).toEqual(['A page in place of an answer', undefined]);
  }
});

test('replaced headers hold for every later request, and the language stays with what reads', async () => {
  const { store } = start();
  const api = await getApi(store);
  expect(await getApi()).toBe(api);
  setHeaders({ common: { Authorization: 'Bearer member', 'X-CHANNEL-ID': 'MOBILE_QY' } });
  await api.get('/a');
  await api.put('/a');
  const [read, written] = requests;
  expect(header(read, 'Authorization')).toBe('Bearer member');
  expect(header(read, 'X-APP-VERSION')).toBeUndefined();
  expect(header(read, 'Accept-Language')).toBe('es-AR');
  expect(header(written, 'Accept-Language')).toBeUndefined();
});

test('each request first says whether the phone is connected', async () => {
  const { store, api } = start();
  const fetch = jest.mocked(NetInfo.fetch) as jest.Mock;
  connectionErrorProvider(api, store);
  answers = { '/a': ['none', { status: 200 }] };

  fetch.mockResolvedValueOnce({ isConnected: null });
  await expect(api.get('/a')).rejects.toThrow('Network Error');
  expect(store.getState().networkError.networkError).toBe(true);

  fetch.mockResolvedValueOnce({ isConnected: true });
  await api.get('/a');
  expect(store.getState().networkError.networkError).toBe(false);
});
