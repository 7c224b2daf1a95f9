import { isEmpty } from '@/helpers/isEmpty';
import { getCheckInErrors as selectCheckInErrors } from './postbooking/checkin/checkInErrorSelectors';
import { getCheckInErrors } from './postbooking/checkin/checkInErrors';
import { fetchAirlines, getAirlines } from './shopping/catalogs/airlines';
import { fetchAirports, getAirports } from './shopping/catalogs/airports';
import { fetchBrands, getBrands } from './shopping/catalogs/brands';
import { fetchCabins, getCabins } from './shopping/catalogs/cabins';
import { fetchCharges, getCharges } from './shopping/catalogs/charges';
import { fetchCountries, getCountries } from './shopping/catalogs/countries';
import { fetchDocumentTypes, getDocumentTypes } from './shopping/catalogs/documentTypes';
import { fetchPassengerTypes, getPassengerTypes } from './shopping/catalogs/passengerTypes';
import { fetchPaymentMethods, getPaymentMethods } from './shopping/catalogs/paymentMethods';
import {
  fetchSpecialServiceRequests,
  getSpecialServiceRequests,
} from './shopping/catalogs/specialServiceRequests';
import { fetchSearchBoxRules, getSearchBoxRules } from './shopping/rules/searchBoxRules';
import type { AppThunk, RootState } from './types';

interface Catalog {
  slice: keyof RootState;
  get: (state: RootState) => unknown;
  fetch: () => AppThunk<Promise<unknown>>;
}

/** What every screen counts on, in the order in which it is asked for. */
const catalogs: Catalog[] = [
  { slice: 'searchBoxRules', get: getSearchBoxRules, fetch: fetchSearchBoxRules },
  { slice: 'airlines', get: getAirlines, fetch: fetchAirlines },
  { slice: 'airports', get: getAirports, fetch: fetchAirports },
  { slice: 'brands', get: getBrands, fetch: fetchBrands },
  { slice: 'cabins', get: getCabins, fetch: fetchCabins },
  { slice: 'charges', get: getCharges, fetch: fetchCharges },
  { slice: 'countries', get: getCountries, fetch: fetchCountries },
  { slice: 'documentTypes', get: getDocumentTypes, fetch: fetchDocumentTypes },
  { slice: 'passengerTypes', get: getPassengerTypes, fetch: fetchPassengerTypes },
  { slice: 'paymentMethods', get: getPaymentMethods, fetch: fetchPaymentMethods },
  { slice: 'specialServiceRequests', get: getSpecialServiceRequests, fetch: fetchSpecialServiceRequests },
  { slice: 'checkInErrors', get: selectCheckInErrors, fetch: getCheckInErrors },
];

/** Asks for the catalogs that are neither there nor on their way: at the start, and again after a lost answer. */
export const fetchMissingCatalogs = (): AppThunk<Promise<unknown>> => (dispatch, getState) => {
  const state = getState();
  const isOnItsWay = ({ slice }: Catalog) => (state[slice] as { isFetching?: boolean }).isFetching;
  const missing = catalogs.filter((catalog) => isEmpty(catalog.get(state)) && !isOnItsWay(catalog));
  return Promise.all(missing.map(({ fetch }) => dispatch(fetch())));
};
