import { sandboxAdapter } from '../../../../sandbox/adapter';
import { getApi } from '../../../api/client';
import { cmsApi } from '../../../api/cmsClient';
import { createStore } from '../..';
import { getErrorMessageKey } from './checkInErrorSelectors';
import { fetchProhibitedItems, getProhibitedArticles } from './prohibitedItems';

const service = 'checkin.error.itinerary-service.forbidden-ssr';
const unknown = 'checkin.error.message.unknown-error';

test.each([
  [`${service}.WCHR`, 'checkin.error.message.forbidden-ssr.WCHR'],
  // The order of the services decides, not that of the text.
  [`${service}.WCHR.BLND`, 'checkin.error.message.forbidden-ssr.BLND'],
  [`${service}.OXYG`, unknown],
  [service, unknown],
  ['checkin.pnr.pattern', 'checkin.error.message.pnr-pattern-wrong'],
  ['checkin.pnr.pattern.', unknown],
  ['constructor', unknown],
  ['', unknown],
])('%s is told as %s', (key, wanted) => {
  expect(getErrorMessageKey(key)).toBe(wanted);
});

test('the page of prohibited articles is read as JSON, whatever it calls itself', async () => {
  const { store } = createStore();
  await getApi(store);
  expect(store.getState().prohibitedItems).toEqual({ data: null, error: null, isFetching: true });
  cmsApi.defaults.adapter = sandboxAdapter;
  await store.dispatch(fetchProhibitedItems());
  expect(getProhibitedArticles(store.getState())?.[0]?.prohibitedItemReference).toHaveLength(8);

  cmsApi.defaults.adapter = async (config) => {
    const response = await sandboxAdapter(config);
    return { ...response, data: '<html>Mantenimiento</html>' };
  };
  await store.dispatch(fetchProhibitedItems());
  expect(store.getState().prohibitedItems).toEqual({ data: null, error: true, isFetching: false });
});
