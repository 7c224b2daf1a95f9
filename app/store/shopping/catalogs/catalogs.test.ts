import { requests, startInTest } from '@/store/startInTest';
import type { AppThunk, RootState } from '@/store/types';
import { setFaults } from '../../../../sandbox/faults';
import { fetchAirlines, getAirlines, getTeamMemberAirlines } from './airlines';
import { fetchAirports, getAirports, getArgentinaIataCodesFromAirports } from './airports';
import { fetchBrands, getBrandsColorsByCode, getBrandsNamesByCode, getBrandsTypesByCode } from './brands';
import { fetchCabins, getCabins } from './cabins';
import { fetchCharges, getCharges } from './charges';
import { fetchCities, getCities, getCityByIataCode, getCountryByIataCode } from './cities';
import {
  fetchCountries,
  getCountries,
  getCountriesAreaCodesWithIsoCode,
  getCountriesFirstArg,
} from './countries';
import { fetchDocumentTypes, getDocumentTypesByCode, getDocumentTypesForCheckout } from './documentTypes';
import { fetchPassengerTypes, getActivePassengerTypes } from './passengerTypes';
import { fetchPaymentMethods, getPaymentMethods, getPaymentMethodUriLogoByCode } from './paymentMethods';
import { fetchProvincesByCountry, mapProvinces } from './provinces';
import { fetchSpecialServiceRequests, getSpecialServiceRequestsByCode } from './specialServiceRequests';

const { dispatch, getState } = startInTest();
const initial = getState();
const holding = (name: keyof RootState, resources: unknown[]) =>
  ({ ...initial, [name]: { data: { resources } } }) as RootState;

test.each<[keyof RootState, () => AppThunk<Promise<unknown>>, (state: RootState) => object]>([
  ['airlines', fetchAirlines, getAirlines],
  ['brands', fetchBrands, getBrandsNamesByCode],
  ['brands', fetchBrands, getBrandsColorsByCode],
  ['cabins', fetchCabins, getCabins],
  ['charges', fetchCharges, getCharges],
  ['countries', fetchCountries, getCountries],
  ['documentTypes', fetchDocumentTypes, getDocumentTypesByCode],
  ['passengerTypes', fetchPassengerTypes, getActivePassengerTypes],
  ['paymentMethods', fetchPaymentMethods, getPaymentMethods],
  ['specialServiceRequests', fetchSpecialServiceRequests, getSpecialServiceRequestsByCode],
])('%s come from the airline, and are put in shape once', async (name, fetch, select) => {
  expect(Object.keys(select(initial))).toEqual([]);
  await dispatch(fetch());
  expect(getState()[name]).toMatchObject({ error: null, isFetching: false });
  expect(Object.keys(select(getState())).length).toBeGreaterThan(2);
  expect(select(getState())).toBe(select({ ...getState() }));
});

test('a catalog that fails is empty, whatever it held', async () => {
  await dispatch(fetchAirports());
  expect(getAirports(getState())).not.toEqual([]);
  setFaults([{ path: '/v1/catalog/airports', status: 404, times: 1 }]);
  await dispatch(fetchAirports());
  expect(getState().airports).toEqual({ data: null, error: true, isFetching: false });
  expect(getAirports(getState())).toBe(getAirports(initial));
});

test.each([
  ['a text is no query', fetchAirports('AR'), '/v1/catalog/airports'],
  ['cities of every country', fetchCities(), '/v1/catalog/cities'],
  ['cities of one', fetchCities('AR'), '/v1/catalog/cities?countryCode=AR'],
  ['provinces', fetchProvincesByCountry('UY'), '/v1/catalog/countries/UY/provinces'],
  [
    'a code stays a piece of the address',
    fetchProvincesByCountry('../UY?'),
    '/v1/catalog/countries/..%2FUY%3F/provinces',
  ],
])('%s', async (_, action, address) => {
  await dispatch(action);
  expect(requests[0]).toBe(`get ${address}`);
});

test('a destination is found by the code of its city or of its airport', async () => {
  await dispatch(fetchCities('EZE'));
  expect(getCities(getState())).toHaveLength(1);
  expect(getCityByIataCode(getState(), 'EZE')).toBe('Buenos Aires');
  expect(getCountryByIataCode(getState(), 'EZE')).toBe('AR');
  for (const unknown of ['MAD', '', null, undefined]) {
    expect(getCountryByIataCode(getState(), unknown)).toBeNull();
  }
  await dispatch(fetchProvincesByCountry('AR'));
  expect(mapProvinces(getState())).toContainEqual({ code: 'Córdoba', name: 'Córdoba' });
});

test('Argentina stands first, the others by character, and the stored list keeps its order', () => {
  const names = ['Ñandú', 'Zambia', 'Argentina', 'Brasil'];
  const resources = names.map((name) => ({
    code: name === 'Argentina' ? 'AR' : name,
    isoCode: `${name}-iso`,
    name,
    areaCode: '54',
  }));
  const state = holding('countries', resources);
  expect(getCountriesFirstArg(state).map(({ name }) => name)).toEqual([
    'Argentina',
    'Brasil',
    'Zambia',
    'Ñandú',
  ]);
  expect(getCountries(state).map(({ name }) => name)).toEqual(names);
  expect(getCountriesAreaCodesWithIsoCode(state)[2]).toEqual({
    code: 'Argentina-iso',
    name: 'Argentina (54)',
    areaCode: '54',
    countryCode: 'AR',
  });
});

test('optional marks decide only where they are there', () => {
  const airlines = holding('airlines', [
    { iataCode: 'A', name: 'a' },
    { iataCode: 'B', name: 'b', teamMember: true },
  ]);
  expect(getTeamMemberAirlines(airlines)).toEqual([{ code: 'B', name: 'b' }]);

  const documents = [
    { code: 'plain', active: true },
    { code: 'old', active: false },
    { code: 'hidden', active: true, showInCheckout: false },
    { code: 'shown', active: true, showInCheckout: true },
    { code: 'shown but old', active: false, showInCheckout: true },
  ];
  expect(getDocumentTypesForCheckout(holding('documentTypes', documents)).map(({ code }) => code)).toEqual([
    'plain',
    'shown',
  ]);

  const airports = [
    { iataCode: 'AEP', city: { iataCode: 'BUE', name: 'Buenos Aires', country: { code: 'AR' } } },
    { iataCode: 'EZE', city: { iataCode: 'BUE', name: 'Buenos Aires', country: { code: 'AR' } } },
    { iataCode: 'MVD', city: { iataCode: 'MVD', name: 'Montevideo', country: { code: 'UY' } } },
    { iataCode: 'XXX', city: { iataCode: 'XXX', name: 'Nowhere' } },
    { iataCode: 'YYY' },
  ];
  const buenosAires = { code: 'BUE', name: 'Buenos Aires' };
  expect(getArgentinaIataCodesFromAirports(holding('airports', airports))).toEqual([
    buenosAires,
    buenosAires,
  ]);
});

test('the later of two brands with one code counts; a logo is the first that fits', () => {
  const brands = [
    { code: 'EE', name: 'Old', brandType: 'FIXED' },
    { code: 'EE', name: 'New', brandType: 'REVENUE' },
  ];
  expect(getBrandsNamesByCode(holding('brands', brands))).toEqual({ EE: 'New' });
  expect(getBrandsTypesByCode(holding('brands', brands))).toEqual({ EE: 'REVENUE' });
  const methods = holding('paymentMethods', [
    { code: 'VI', imageLogo: 'a' },
    { code: 'VI', imageLogo: 'b' },
  ]);
  expect(getPaymentMethodUriLogoByCode(methods, 'VI')).toBe('a');
  expect(getPaymentMethodUriLogoByCode(methods, 'AX')).toBeUndefined();
});
