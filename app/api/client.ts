import axios, { AxiosError, type AxiosInstance, type AxiosResponse, type HeadersDefaults } from 'axios';
import { buildConfig, channelId, getVersion } from '@/config/buildConfig';
import { endpoints, isUnasked } from '@/config/endpoints';
import { isConnected } from '@/platform/network';
import type { ApiStore } from './apiStore';
import { setNetworkError, setServerError } from './failures';
import { timeLimit } from './timeLimit';
import { getTokenValue, setApiToken } from './token';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** Whoever sends it says how it failed, or goes on without an answer: no error screen for the whole app. */
    isQuiet?: boolean;
  }
}

type HeaderGroups = Partial<Omit<HeadersDefaults, 'common'>> & { common?: Record<string, string> };

/** The one client of the airline's API: there from the start-up sequence to the end of the run. */
export let api: AxiosInstance;

let markClientReady: () => void;
/** Resolves once there is a client. What may fall due earlier at a start waits for it. */
export const clientReady = new Promise<void>((resolve) => {
  markClientReady = resolve;
});

/** The first call brings the store and makes the client; every later one gets the same client. */
export async function getApi(store?: ApiStore): Promise<AxiosInstance> {
  if (api) return api;
  if (!store) throw new Error('The client is made by the start-up sequence');
  api = createApi(store);
  markClientReady();
  return api;
}

/** How an answer begins, also that of a file. */
const beginningOf = (data: unknown) =>
  data instanceof ArrayBuffer ? String.fromCharCode(...new Uint8Array(data.slice(0, 64))) : data;

/**
 * A page in place of an answer is not from the airline but from something in between, as the sign-in page of a
 * hotel's network. Well as it arrived, it does not say that anything was done.
 */
function refusePage(response: AxiosResponse): AxiosResponse {
  const beginning = beginningOf(response.data);
  if (typeof beginning !== 'string' || !/^\s*</.test(beginning)) return response;
  throw new AxiosError('A page in place of an answer', AxiosError.ERR_BAD_RESPONSE, response.config);
}

export function createApi(store: ApiStore): AxiosInstance {
  const language = { 'Accept-Language': buildConfig.DEFAULT_LOCALE };
  const client = axios.create({ baseURL: buildConfig.API_BASE_URL, timeout: timeLimit });
  client.defaults.headers.common = {
    ...client.defaults.headers.common,
    Authorization: `Bearer ${getTokenValue(store.getState())}`,
    'X-CHANNEL-ID': channelId.MOBILE_QY,
    'X-APP-VERSION': getVersion(),
  };
  client.defaults.headers.get = { ...language };
  client.defaults.headers.post = { ...client.defaults.headers.post, ...language };

  client.interceptors.response.use(refusePage, async (failure) => {
    const { config, response } = failure;
    const status = response?.status;
    if (status !== 401 || config.url === endpoints.LOYALTY_LOGIN_MILESV2) {
      const isDown = status >= 500 && status <= 503;
      // Back from the error screen, the app would ask for the same again: there would be no way past it.
      if (isDown && !config.isQuiet && !isUnasked(config.url)) store.dispatch(setServerError(true));
      throw failure;
    }
    // The token ran out. The second try goes through a plain client: there is no third.
    await setApiToken(store);
    const authorization = `Bearer ${getTokenValue(store.getState())}`;
    client.defaults.headers.common.Authorization = authorization;
    config.headers.Authorization = authorization;
    return refusePage(await axios.request(config));
  });
  return client;
}

/** Notes whether the phone has a connection. */
export const checkConnection = async ({ dispatch }: Pick<ApiStore, 'dispatch'>) => {
  dispatch(setNetworkError(!(await isConnected().catch(() => false))));
};

/** Looks at the phone's connection before each request. It never stops one: offline, it fails by itself. */
export function connectionErrorProvider(client: AxiosInstance, store: Pick<ApiStore, 'dispatch'>): void {
  client.interceptors.request.use(async (config) => {
    await checkConnection(store);
    return config;
  });
}

/** Replaces whole groups of default headers, for every request until the next replacement. */
export function setHeaders(headers: HeaderGroups): HeadersDefaults {
  Object.assign(api.defaults.headers, headers);
  return api.defaults.headers as HeadersDefaults;
}
