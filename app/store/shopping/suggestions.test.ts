import { setFaults } from '../../../sandbox/faults';
import { requests, startInTest } from '../startInTest';
import {
  fetchSuggestions,
  fetchSuggestionsByIataCodes,
  getSuggestionValues,
  resetSuggestions,
} from './suggestions';

const { dispatch, getState } = startInTest();
const cities = () => getSuggestionValues(getState()).map(({ cityCode }) => cityCode);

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
  setFaults([{ path: '/v1/suggest', delay: 30, times: 1 }]);
  const older = dispatch(fetchSuggestions('men'));
  await dispatch(fetchSuggestions('ushu'));
  await older;
  expect(cities()).toEqual(['USH']);
});

test('codes are asked for one by one, in their order', async () => {
  requests.length = 0;
  await dispatch(fetchSuggestionsByIataCodes(['MDZ', 'BUE']));
  await dispatch(fetchSuggestionsByIataCodes([]));
  const path = 'get /v1/suggest/destinations?';
  expect(requests).toEqual([path, `${path}iataCodes=MDZ&iataCodes=BUE`]);
});
