/*
 * Runs the rule requests through a test store and reads the results back with the selectors. It
 * checks the addresses and bodies that are sent, then what the selectors give after an answer,
 * during a fetch and after a failure. Two tests also build a state by hand, to combine catalogs
 * and rules freely.
 */
import type { Outcome } from '@/store/requestSlice';
import { lastRequest, requests, startInTest } from '@/store/startInTest';
import type { AppThunk, RootState } from '@/store/types';
import { setFaults } from '../../../../sandbox/faults';
import { fetchCabins } from '../catalogs/cabins';
import { fetchAncillariesRules } from './ancillariesRules';
import { fetchDocuments, getDocumentTypes, getDocumentTypesForPassengerData } from './documentTypesRules';
import { fetchPassengerDataRules, getAdvancedPassengerInformationRules } from './passengerDataRules';
import {
  fetchSearchBoxRules,
  getAvailableCabins,
  getEarliestDate,
  getMappedActiveCabins,
  getMaxInfPerAdt,
  getMaxPassengers,
  getMaxPassengersByType,
  getMinPassengersByType,
  isFetchingSearchBoxRules,
} from './searchBoxRules';
import {
  fetchSpecialPreferences,
  getMealPreferences,
  getSpecialPreferences,
  getSpecialServiceRequests,
} from './specialPreferencesRules';

const { dispatch, getState } = startInTest();

// Each row pairs a request with the address it must produce. Search box routes are upper-cased and
// repeated as separate parameters, and an empty list adds no query. Only the documents request
// puts in a missing "?", which is why null still leaves one at the end of its address.
test.each<[AppThunk<Promise<Outcome<unknown>>>, string]>([
  [fetchSearchBoxRules(['bue-mdz', 'MDZ-COR']), '/shopping/searchbox?route=BUE-MDZ&route=MDZ-COR'],
  [fetchSearchBoxRules([]), '/shopping/searchbox'],
  [fetchSearchBoxRules(), '/shopping/searchbox'],
  [fetchDocuments('?route=BUE-MDZ'), '/checkout/documents?route=BUE-MDZ'],
  [fetchDocuments('route=BUE-MDZ&route=MDZ-BUE'), '/checkout/documents?route=BUE-MDZ&route=MDZ-BUE'],
  [fetchDocuments(null), '/checkout/documents?'],
  [fetchSpecialPreferences('?route=BUE-MDZ'), '/checkout/specialServiceRequest?route=BUE-MDZ'],
  [fetchSpecialPreferences(null), '/checkout/specialServiceRequest'],
  [fetchPassengerDataRules('?route=BUE-MIA'), '/checkout/passengerData?route=BUE-MIA'],
  [fetchPassengerDataRules(null), '/checkout/passengerData'],
])('request %#: %s', async (action, address) => {
  const { failure } = await dispatch(action);
  expect(failure).toBeUndefined();
  // The first entry must belong to this very row, so the list of requests has to start empty for
  // each case.
  expect(requests[0]).toBe(`get /v1/rules${address}`);
});

test('the extras are asked for in money unless said otherwise', async () => {
  const routes = [{ origin: 'AEP', destination: 'MDZ' }];
  await dispatch(fetchAncillariesRules(routes));
  expect(JSON.parse(lastRequest.data)).toEqual({ routes, milesFlow: false });
  await dispatch(fetchAncillariesRules(undefined, true));
  // The routes are undefined here, and JSON leaves undefined properties out, so the body holds
  // milesFlow alone.
  expect(JSON.parse(lastRequest.data)).toEqual({ milesFlow: true });
});

test('the rules in force stay until others come, and the built-in ones hold without any', async () => {
  // A single failure: the first fetch leaves the store without rules, so the checks up to the
  // minimums see the built-in limits, and the next fetch gets its answer.
  setFaults([{ path: '/v1/rules/shopping', status: 404, times: 1 }]);
  await dispatch(fetchSearchBoxRules());
  expect(isFetchingSearchBoxRules(getState())).toBe(false);
  expect(getEarliestDate(getState())).toBeNull();
  expect(getMaxPassengers(getState())).toBe(9);
  expect(getMaxInfPerAdt(getState())).toBe(1);
  expect(getMaxPassengersByType(getState())).toEqual([8, 8, 8]);
  // Kept for the comparison by identity further down. The fetched rules bring the same 1, 0 and 0,
  // and the selector depends on these numbers alone, so it must hand out the same list again.
  const minimums = getMinPassengersByType(getState());
  expect(minimums).toEqual([1, 0, 0]);

  await dispatch(fetchSearchBoxRules(['BUE-MDZ']));
  expect(getMaxPassengersByType(getState())).toEqual([9, 8, 4]);
  // A new list would take back the passengers that the traveller has chosen.
  expect(getMinPassengersByType(getState())).toBe(minimums);

  // Not awaited yet, so the next two checks see the state while the request is under way:
  // isFetching is already true and the earlier cabins are still offered.
  const next = dispatch(fetchSearchBoxRules(['BUE-MIA']));
  expect(isFetchingSearchBoxRules(getState())).toBe(true);
  expect(getAvailableCabins(getState())).toEqual(['Economy', 'Business']);
  await next;
  expect(getAvailableCabins(getState())).toContain('PremiumEconomy');
});

test('a cabin that is not active stays, whatever the rules say', async () => {
  await dispatch(fetchCabins());
  const cabins = ['Economy', 'PremiumEconomy', 'First'].map((code) => ({
    code,
    name: code,
    active: code !== 'First',
  }));
  // Without an argument there are no rules at all; an empty object stands for rules that name
  // neither cabins nor limits. The selectors treat the two differently for cabins.
  const withRules = (searchBoxRule?: object) =>
    ({
      ...getState(),
      cabins: { data: { resources: cabins } },
      searchBoxRules: { data: searchBoxRule && { searchBoxRule } },
    }) as unknown as RootState;
  const offered = (state: RootState) => getMappedActiveCabins(state).map(({ value }) => value);
  // The built-in cabins apply: PremiumEconomy is active but not among them and drops out, while
  // First passes because it is inactive.
  expect(offered(withRules())).toEqual(['Economy', 'First']);
  expect(offered(withRules({ availableCabins: ['PremiumEconomy'] }))).toEqual(['PremiumEconomy', 'First']);
  // These rules exist but have no availableCabins, so nothing is filtered. The missing limits
  // still fall back to the built-in 8, 8 and 8.
  expect(offered(withRules({}))).toEqual(['Economy', 'PremiumEconomy', 'First']);
  expect(getMaxPassengersByType(withRules({}))).toEqual([8, 8, 8]);
});

test('the passenger forms follow the route', async () => {
  // One entry for each path through the filter: no flag, which counts as shown, then shown,
  // hidden, and inactive despite its flag.
  const catalog = [
    { code: 'DNI', active: true },
    { code: 'PAS', active: true, showInPassengerData: true },
    { code: 'CUIT', active: true, showInPassengerData: false },
    { code: 'LE', active: false, showInPassengerData: true },
  ];
  // XX is missing from the catalog and must drop out without an error.
  const documentTypes = ['PAS', 'LE', 'CUIT', 'DNI', 'XX'].map((code) => ({ code, name: `rule ${code}` }));
  const state = {
    documentTypes: { data: { resources: catalog } },
    documentTypesRules: { data: { documentTypes } },
  } as unknown as RootState;
  // PAS and DNI remain, in the order of the rules and not of the catalog, and as the rules' own
  // objects.
  expect(getDocumentTypesForPassengerData(state)).toEqual([documentTypes[0], documentTypes[3]]);

  await dispatch(fetchDocuments('?route=BUE-MIA'));
  expect(getDocumentTypes(getState()).map(({ code }) => code)).toEqual(['P']);
  await dispatch(fetchPassengerDataRules('?route=BUE-MIA'));
  expect(getAdvancedPassengerInformationRules(getState())).toContainEqual({ code: 'DOCA' });
  await dispatch(fetchSpecialPreferences('?route=BUE-MDZ'));
  expect(getSpecialServiceRequests(getState())).not.toEqual([]);
  expect(getMealPreferences(getState())).toEqual([]);

  // No count is given, so the fault lasts for the three requests below, until the empty list
  // clears it.
  setFaults([{ path: '/v1/rules/checkout', status: 404 }]);
  await dispatch(fetchDocuments(''));
  await dispatch(fetchPassengerDataRules(''));
  await dispatch(fetchSpecialPreferences(''));
  setFaults([]);
  expect(getDocumentTypes(getState())).toEqual([]);
  expect(getAdvancedPassengerInformationRules(getState())).toEqual([]);
  expect(getSpecialPreferences(getState())).toEqual([]);
  // The documents fetched earlier in this test are gone after the failure, so the empty lists
  // above don't come from a store that was never filled.
  expect(getState().documentTypesRules).toEqual({ data: null, error: true, isFetching: false });
});
