import axios from 'axios';
import { sandboxAdapter } from '../../../sandbox/adapter';
import { setFaults } from '../../../sandbox/faults';
import { getApi } from '../../api/client';
import { createStore } from '..';
import {
  fetchSuggestions,
  fetchSuggestionsByIataCodes,
  getSuggestionValues,
  resetSuggestions,
} from './suggestions';

const sent: string[] = [];
const held: Record<string, Promise<void>> = {};
axios.defaults.adapter = async (config) => {
  const address = axios.getUri(config);
  sent.push(address);
  await held[address.split('=')[1] ?? ''];
  return sandboxAdapter(config);
};

const { store } = createStore();
const { dispatch, getState } = store;
const cities = () => getSuggestionValues(getState()).map(({ cityCode }) => cityCode);

beforeAll(() => getApi(store));
beforeEach(() => dispatch(resetSuggestions()));

test('the places stay while others are looked for, and after a failure', async () => {
  await dispatch(fetchSuggestions('córdo'));
  expect(cities()).toEqual(['COR']);
  setFaults([{ path: '/v1/suggest', status: 0, times: 1 }]);
  const failing = dispatch(fetchSuggestionsByIataCodes(['MDZ']));
  expect(getState().suggestions).toMatchObject({ isFetching: true, values: [{ cityCode: 'COR' }] });
  await failing;
  expect(getState().suggestions).toMatchObject({
    isFetching: false,
    error: null,
    values: [{ cityCode: 'COR' }],
  });
});

test('the answer to an older text never takes the place of a newer one', async () => {
  let release = () => {};
  held.men = new Promise((resolve) => {
    release = resolve;
  });
  const older = dispatch(fetchSuggestions('men'));
  await dispatch(fetchSuggestions('ushu'));
  release();
  await older;
  expect(cities()).toEqual(['USH']);
});

test('codes are asked for one by one, in their order', async () => {
  sent.splice(0);
  await dispatch(fetchSuggestionsByIataCodes(['MDZ', 'BUE']));
  await dispatch(fetchSuggestionsByIataCodes([]));
  const path = 'http://localhost:4010/v1/suggest/destinations?';
  expect(sent).toEqual([`${path}iataCodes=MDZ&iataCodes=BUE`, path]);
});
