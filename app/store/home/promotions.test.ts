import type { PromotionEntry } from '@/api/types/promotions';
import { createStore } from '..';
import {
  fetchPromotionsError,
  fetchPromotionsSuccess,
  getGeolocatedPromotions,
  getNationalPromotions,
  getOriginOfGeolocatedPromotions,
  getRegionalPromotions,
  hasPromotionsData,
  isFetchingPromotions,
} from './promotions';

const entry = (to: string, more: Partial<PromotionEntry> = {}): PromotionEntry => ({
  popular_market: '0',
  popular_default_offer: true,
  popular_iata_origin: 'BUE',
  popular_iata_destinaton: to,
  popular_origin_text: 'Buenos Aires',
  popular_destination_text: to,
  popular_departure_date: '20991231',
  popular_cabin_class: 'Economy-Económica',
  popular_currency: 'ARS',
  popular_fare: '12.345,67',
  popular_image: '/foto.png',
  ...more,
});

const { store } = createStore();
const publish = (...destinationsReference: PromotionEntry[]) => {
  store.dispatch(fetchPromotionsSuccess([{ destinationsReference }]));
  return store.getState();
};
const codes = (list: readonly { iataDestination: string }[]) =>
  list.map(({ iataDestination }) => iataDestination);

test('a market shows its first four promotions, without those that are half done', () => {
  const state = publish(
    entry('BRC'),
    entry('SLA', { popular_image: '' }),
    entry('SCL', { popular_market: '2' }),
    entry('MDZ', { popular_default_offer: false }),
    entry('IGR'),
    entry('USH'),
  );
  expect(codes(getNationalPromotions(state, false))).toEqual(['BRC', 'MDZ', 'IGR']);
  expect(codes(getNationalPromotions(state, true))).toEqual(['BRC', 'IGR', 'USH']);
  expect(codes(getRegionalPromotions(state, true))).toEqual(['SCL']);
  expect(getNationalPromotions(state, true)).toBe(getNationalPromotions(store.getState(), true));
});

test('a promotion is for one adult where the editors say nothing else, and has no cents', () => {
  const [first, second] = getNationalPromotions(
    publish(
      entry('BRC', { popular_adt: '0' }),
      entry('MDZ', { popular_adt: '2', popular_chd: '1', popular_fare: '9999' }),
    ),
    true,
  );
  expect(first).toMatchObject({ ADT: 1, CHD: 0, INF: 0, fare: '12.345' });
  expect(first?.popular_image).toBe('http://localhost:4010/foto.png');
  expect(second).toMatchObject({ ADT: 2, CHD: 1, INF: 0, fare: '9999' });
});

test('the origins are those of coming promotions, and Buenos Aires, which has no list of its own', () => {
  const chosen = { popular_default_offer: false };
  const state = publish(
    entry('MDZ', { ...chosen, popular_iata_origin: 'cor' }),
    entry('SLA', { ...chosen, popular_iata_origin: 'COR' }),
    entry('SLA', { ...chosen, popular_iata_origin: 'ROS', popular_departure_date: '20200101' }),
    entry('BRC', chosen),
    entry('IGR', { popular_iata_origin: 'MDQ' }),
  );
  expect(getOriginOfGeolocatedPromotions(state)).toEqual(['COR', 'BUE']);
  expect(codes(getGeolocatedPromotions(state, ['COR']))).toEqual(['SLA']);
  expect(getGeolocatedPromotions(state, ['BUE'])).toEqual([]);
  expect(getGeolocatedPromotions(state, [])).toEqual([]);
});

test('an empty answer, one of another kind and a failure count as no promotions', () => {
  expect(isFetchingPromotions(createStore().store.getState())).toBe(true);
  for (const answer of [[], '<html></html>', null]) {
    store.dispatch(fetchPromotionsSuccess(answer as never));
    expect(hasPromotionsData(store.getState())).toBe(false);
    expect(getNationalPromotions(store.getState(), true)).toEqual([]);
  }
  store.dispatch(fetchPromotionsError(new Error()));
  expect(hasPromotionsData(store.getState())).toBe(false);
  expect(isFetchingPromotions(store.getState())).toBe(false);
});
