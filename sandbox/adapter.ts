/*
 * Answers axios requests inside the process: each is rebuilt in the shape that the sandbox's
 * routes take, goes through the faults, and comes back as an axios response or error.
 */
import axios, { type AxiosAdapter, AxiosHeaders } from 'axios';
import { withFaults } from './faults';
import { answer } from './routes';

/** The sandbox without a socket: give it to axios.defaults.adapter in a test, before a client is made. */
export const sandboxAdapter: AxiosAdapter = async (config) => {
  const { pathname, searchParams } = new URL(axios.getUri(config), 'http://sandbox');
  const sent = Object.entries(config.headers.toJSON());
  const given = await withFaults(pathname, () =>
    answer({
      method: (config.method ?? 'get').toUpperCase(),
      path: pathname,
      query: searchParams,
      headers: Object.fromEntries(sent.map(([name, value]) => [name.toLowerCase(), String(value)])),
      body: config.data ? JSON.parse(config.data) : undefined,
    }),
  );
  if (!given) throw new axios.AxiosError('Network Error', axios.AxiosError.ERR_NETWORK, config);
  const { status, body, raw, headers } = given;
  // The data stays text, as from a socket: axios parses it after the adapter.
  const response = {
    status,
    statusText: '',
    data: raw?.content ?? (body === undefined ? '' : JSON.stringify(body)),
    headers: new AxiosHeaders(headers),
    config,
    request: undefined,
  };
  // The config's validateStatus isn't asked here: 204 resolves, 404 throws with its response
  // attached.
  if (status < 300) return response;
  throw new axios.AxiosError(`${status}`, undefined, config, undefined, response);
};
