/*
 * Checks the reminder's data for a search without a way back and for a round trip, whose second
 * leg is derived from the arrival date.
 */
import { cabinClasses } from '@/config/cabinClasses';
import { getDataPush } from './purchaseStarted';
import type { SearchFilters } from './searchFilters';

const place = (cityCode: string) => ({ id: cityCode.toLowerCase(), cityCode, cityName: '' });
/**
 * A Date counts months from zero, so 3 is April and the expected text is 20240409. The empty
 * arrival keeps this trip to a single leg.
 */
const leg = { from: place('BUE'), to: place('MDZ'), departure: new Date(2024, 3, 9), arrival: '' };
const search = { legs: [leg], cabinClass: cabinClasses.ECONOMY } as SearchFilters;

test('the reminder repeats the search, there and back', () => {
  expect(getDataPush(search, null)).toMatchObject({
    cabinClassType: 'ECONOMY',
    deviceCode: null,
    legs: [{ from: 'bue', to: 'mdz', departure: '20240409' }],
  });
  const roundTrip = {
    ...search,
    legs: [{ ...leg, arrival: '2024-04-16' }],
    cabinClass: cabinClasses.PREMIUM_ECONOMY,
  };
  expect(getDataPush(roundTrip, 'phone-1')).toMatchObject({
    cabinClassType: 'PREMIUM_ECONOMY',
    deviceCode: 'phone-1',
    legs: [
      { from: 'bue', to: 'mdz', departure: '20240409' },
      { from: 'mdz', to: 'bue', departure: '20240416' },
    ],
  });
});
