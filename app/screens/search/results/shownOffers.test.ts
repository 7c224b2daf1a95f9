import type { FareOffer } from '@/store/shopping/searchResults';
import type { OfferGroup } from './offerGroups';
import { amountToShow, type FareSearch, getPages, getValidGroups, splitOffers } from './shownOffers';

const fare = (id: string, requiredMinMiles: number | null = null) =>
  ({ id, brand: id, requiredMinMiles }) as FareOffer;
const group = (...ids: string[]) => ({ offers: ids.map((id) => fare(id)) }) as OfferGroup;

const money: FareSearch = {
  currency: 'ARS',
  flightType: 'ROUND_TRIP',
  mixesMiles: false,
  inbound: true,
  outboundFare: null,
  typesByBrand: { money: 'REVENUE', miles: 'FIXED', mix: 'DYNAMIC' },
};
const miles: FareSearch = { ...money, currency: 'MILES' };
const mixed: FareSearch = { ...miles, mixesMiles: true };

test.each<[string, FareSearch, string[]]>([
  ['money', money, ['money', 'money miles']],
  ['several cities', { ...money, flightType: 'MULTIDESTINY' }, ['money', 'money miles', 'miles', 'mix']],
  ['miles', { ...miles, outboundFare: fare('miles') }, ['money', 'money miles', 'miles', 'mix']],
  ['miles and money', mixed, ['money', 'money miles', 'miles', 'mix']],
  ['a way back in miles', { ...mixed, outboundFare: fare('miles') }, ['money miles', 'miles']],
  ['the way out again', { ...mixed, inbound: false }, ['money', 'money miles', 'miles', 'mix']],
])('flights for a search with %s', (_, search, expected) => {
  const groups = [group('money'), group('money', 'miles'), group('miles'), group('mix')];
  const valid = getValidGroups(groups, search);
  expect(valid.map(({ offers }) => offers.map(({ id }) => id).join(' '))).toEqual(expected);
});

test('only the first 300 flights are looked at', () => {
  const groups = Array.from({ length: 350 }, (_, index) => group(index < 10 ? 'miles' : 'money'));
  expect(getValidGroups(groups, money)).toHaveLength(290);
});

test.each([
  [money, { defaultOffers: ['money'] }],
  [miles, { defaultOffers: ['money'] }],
  [mixed, { milesOffers: ['miles'], milesAndCurrencyOffers: ['mix'] }],
  [
    { ...mixed, outboundFare: fare('mix') },
    { milesOffers: [], milesAndCurrencyOffers: ['mix'] },
  ],
])('the fares of a card: %#', (search, expected) => {
  const split = splitOffers([fare('money'), fare('mix'), fare('miles')], search);
  const ids = Object.entries<FareOffer[]>({ ...split }).map(([kind, fares]) => [
    kind,
    fares.map(({ id }) => id),
  ]);
  expect(Object.fromEntries(ids)).toEqual(expected);
});

test.each([
  ['the lowest fare', [8000, 5000], false, 900],
  ['the least miles', [8000, null, 5000], true, 5000],
  ['the lowest fare where none says its miles', [null], true, 900],
])('a card shows %s', (_, least, inLeastMiles, amount) => {
  const offers = least.map((count) => fare('miles', count));
  expect(amountToShow({ offers, lowestOfferFare: 900 } as OfferGroup, inLeastMiles)).toBe(amount);
});

test.each([
  [40, [15, 15], [30, 10], [40, 0]],
  [15, [15, 0]],
])('%i flights come in pages', (count, ...pages) => {
  const items = Array.from({ length: count }, (_, index) => index);
  const found = pages.map((_, index) => getPages(items, index + 1));
  expect(found.map(({ shown, remaining }) => [shown.length, remaining])).toEqual(pages);
});
