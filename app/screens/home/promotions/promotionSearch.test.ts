import type { PromotionOffer } from '@/store/home/promotions';
import { promotedSearch } from './promotionSearch';

const promotion: PromotionOffer = {
  ...{ ADT: 2, CHD: 1, INF: 0, popular_image: '', currency: 'ARS', fare: '1', market: '0', flexDates: false },
  cabinClass: 'Economy-Económica',
  originLabel: 'Buenos Aires',
  iataOrigin: 'BUE',
  destinationLabel: 'Mendoza',
  iataDestination: 'MDZ',
  departure: '20240305',
};

afterEach(() => jest.useRealTimers());

test.each([
  ['2024-03-01', '20240309', '20240305', 'ROUND_TRIP'],
  ['2024-03-07', '20240309', '20240307', 'ROUND_TRIP'],
  ['2024-03-09', '20240309', '20240305', 'ROUND_TRIP'],
  ['2024-03-07', undefined, '20240305', 'ONE_WAY'],
])('on %s, a promotion until %s leaves on %s', (today, arrival, departure, flightType) => {
  jest.useFakeTimers({ now: new Date(`${today}T22:30:00`) });
  expect(promotedSearch({ ...promotion, arrival })).toMatchObject({
    flightType,
    legs: [{ departure, arrival: arrival ?? '' }],
    passengers: { ADT: 2, CHD: 1, INF: 0 },
    cabinClass: { value: 'Economy' },
  });
});
