import type { Action } from '@reduxjs/toolkit';
import axios, { type InternalAxiosRequestConfig } from 'axios';
import { connectionErrorProvider, getApi } from '@/api/client';
import { cmsApi } from '@/api/cmsClient';
import { setApiToken } from '@/api/token';
import { sandboxAdapter } from '../../sandbox/adapter';
import { createStore } from './index';
import type { AppStore, RootState } from './types';

/** What was asked of the airline, the last one first: "get /v1/catalog/cities?countryCode=AR". */
export const requests: string[] = [];
/** The last of them, whole. */
export let lastRequest: InternalAxiosRequestConfig;

axios.defaults.adapter = (config) => {
  requests.unshift(`${config.method} ${config.url}`);
  lastRequest = config;
  return sandboxAdapter(config);
};
cmsApi.defaults.adapter = axios.defaults.adapter;

let tested: AppStore;
/** The client is made once for all the tests of a file: it reports to the store of the one that runs. */
const current = {
  dispatch: (action: Action) => tested.dispatch(action),
  getState: () => tested.getState(),
};
const client = async () => connectionErrorProvider(await getApi(current), current);
let ready: Promise<void>;

async function start({ store, restored }: ReturnType<typeof createStore>) {
  tested = store;
  await restored;
  await setApiToken(store);
  ready ??= client();
  await ready;
  requests.length = 0;
  return store;
}

/** A store as the app has it once it has started: the sandbox has given a token, and there is a client. */
export const startedStore = () => start(createStore());

/** One such store for all the tests of a file. */
export function startInTest() {
  const created = createStore();
  const { store } = created;
  beforeAll(() => start(created));
  const read = <Value>(selector: (state: RootState) => Value) => selector(store.getState());
  return { store, dispatch: store.dispatch, getState: store.getState, read };
}
