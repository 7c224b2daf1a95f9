import { cmsApi } from '@/api/cmsClient';
import { startInTest } from '@/store/startInTest';
import { getErrorMessageKey } from './checkInErrorSelectors';
import { fetchProhibitedItems, getProhibitedArticles } from './prohibitedItems';

const { dispatch, getState } = startInTest();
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
  expect(getState().prohibitedItems).toEqual({ data: null, error: null, isFetching: true });
  await dispatch(fetchProhibitedItems());
  expect(getProhibitedArticles(getState())?.[0]?.prohibitedItemReference).toHaveLength(8);

  jest.spyOn(cmsApi, 'get').mockResolvedValue({ status: 200, data: '<html>Mantenimiento</html>' });
  await dispatch(fetchProhibitedItems());
  expect(getState().prohibitedItems).toEqual({ data: null, error: true, isFetching: false });
});
