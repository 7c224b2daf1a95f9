/*
 * Answers the lookups that the app fills its lists and search box with. Plain catalogs go out
 * whole under `resources`, and those with a parameter are filtered first. The suggestions go out
 * bare, without that wrapping.
 */
import type { Catalog } from '../../app/api/types/catalogs';
import { ok, type Route, type Routes } from '../http';
import {
  airlines,
  cabins,
  documentTypes,
  meals,
  passengerTypes,
  specialServiceRequests,
} from '../world/catalogs';
import { brands, charges } from '../world/fares';
import { paymentMethods } from '../world/paymentMethods';
import {
  airports,
  cities,
  closestAirports,
  countries,
  places,
  provincesOf,
  searchPlaces,
} from '../world/places';

const catalog = <Item>(resources: Item[]) => ok({ resources } satisfies Catalog<Item>);
/**
 * The array is taken when the module loads, and wrapped anew for each request. A list that must be
 * worked out each time needs a function instead, as passengerTypes has.
 */
const list =
  <Item>(resources: Item[]): Route =>
  () =>
    catalog(resources);

/** What the airline tells everybody, and the places that the search box offers. */
export const catalogs: Routes = {
  'GET /v1/catalog/airlines': list(airlines),
  'GET /v1/catalog/airports': list(airports),
  'GET /v1/catalog/brands': list(brands),
  'GET /v1/catalog/cabins': list(cabins),
  'GET /v1/catalog/charges': list(charges),
  'GET /v1/catalog/countries': list(countries),
  'GET /v1/catalog/countries/:code/provinces': ({ params }) => catalog(provincesOf(params.code ?? '')),
  'GET /v1/catalog/documentTypes': list(documentTypes),
  'GET /v1/catalog/passengerTypes': () => catalog(passengerTypes()),
  'GET /v1/catalog/specialServiceRequests': list([...specialServiceRequests, ...meals]),
  'GET /v1/paymentMethods/data/paymentMethods/': list(paymentMethods),

  'GET /v1/catalog/devices/:version': ({ params }) =>
    ok({ status: 'ACTIVE', platform: params.version?.split('-')[1] }),

  // The code is a country's, or that of the one city that is wanted.
  'GET /v1/catalog/cities': ({ query }) => {
    // Without a code all the cities are given. "ar" becomes "AR" and finds the cities whose
    // country has that code, while a city's own code finds just that city.
    const code = query.get('countryCode')?.toUpperCase();
    return catalog(
      cities.filter(({ iataCode, country }) => !code || [iataCode, country?.code].includes(code)),
    );
  },

  'POST /v1/catalog/airports/closest': ({ body }) => {
    const { latitude, longitude } = body as { latitude: number; longitude: number };
    const resources = closestAirports(latitude, longitude);
    return ok({ totalElements: resources.length, resources });
  },

  'GET /v1/suggest/suggestions/destinations': ({ query }) => ok(searchPlaces(query.get('term') ?? '')),
  'GET /v1/suggest/destinations': ({ query }) => {
    // Ids are compared in lower case, so "EZE" finds the place "eze". The answer keeps the order
    // of `places`, not that of the request, and a repeated code adds nothing.
    const codes = query.getAll('iataCodes').map((code) => code.toLowerCase());
    return ok(places.filter(({ id }) => codes.includes(id)));
  },
};
