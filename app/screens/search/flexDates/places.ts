import { createSelector } from '@reduxjs/toolkit';
import { getCityNameByIataCode } from '@/helpers/airports';
import { getAirports } from '@/store/shopping/catalogs/airports';
import * as searchFlexResults from '@/store/shopping/searchFlexResults';

/** The ends of the first searched route, "BUE-MDZ". */
export const getPlaces = createSelector(
  [searchFlexResults.getSearchMetadataRoutes, getAirports],
  ([route = ''], airports) => {
    const codes = route.split('-');
    const place = (id = '') => ({ id, cityName: getCityNameByIataCode(id, airports) });
    return { from: place(codes[0]), to: place(codes.at(-1)) };
  },
);
