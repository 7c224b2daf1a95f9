import type { FlightOfferGroup } from '@/api/types/offers';
import type { FareOffer } from '@/store/shopping/searchResults';
import type { RootState } from '@/store/types';
import { getCombinableOffers, getOfferGroups } from './offerSelectors';

/** "EB 100 x,y": a fare of a family, what it costs and what it goes with. */
function offer(text: string) {
  const [offerId = '', price, partners] = text.split(' ');
  return {
    offerId,
    brand: { id: offerId.slice(0, 2) },
    combinableOffers: partners?.split(',') ?? [],
    fare: { total: Number(price) },
    seatAvailability: { lowAvailability: false, seats: 9 },
  };
}
const group = (...offers: string[]): FlightOfferGroup => ({
  bestOffer: false,
  legs: [],
  offers: offers.map(offer),
});

function stateWith(
  directions: FlightOfferGroup[][],
  { resultType = 'BRANDED', outbound = null as FareOffer | null, inbound = null as FareOffer | null } = {},
) {
  const brandedOffers = Object.fromEntries(directions.map((groups, index) => [`way ${index}`, groups]));
  return {
    brands: { data: { resources: [{ code: 'EB' }, { code: 'EP' }] } },
    searchResults: { data: { searchMetadata: { resultType }, brandedOffers }, outbound, inbound },
  } as unknown as RootState;
}

const shown = (groups?: readonly { offers: FareOffer[] }[]) =>
  groups?.map(({ offers }) => offers.map(({ id }) => id).join(' '));

test('an itinerary has one fare a family, of the families that are known', () => {
  const state = stateWith([[group('EB1 200 a', 'EB2 150 a', 'XX1 90 a', 'EP1 300 a'), group('XX2 50 a')]]);
  const [first, ...others] = getOfferGroups(state)?.outbound ?? [];
  expect(others).toEqual([]);
  expect(first?.offers).toEqual([
    expect.objectContaining({ id: 'EB1', seats: null, requiredMinMiles: null, taxes: null }),
    expect.objectContaining({ id: 'EP1' }),
  ]);
  expect(first?.lowestOfferFare).toBe(90);
});

test('a trip with several destinations keeps every fare, and says how many seats it has', () => {
  const state = stateWith([[group('XX1 90'), group('XX2 50')]], { resultType: 'MULTIDESTINY' });
  expect(getOfferGroups(state)).toEqual({ outbound: [expect.anything(), expect.anything()] });
  expect(getCombinableOffers(state)?.outbound[0]?.offers[0]).toMatchObject({ id: 'XX1', seats: 9 });
});

const outbound = [group('EBa 1 EBx,EPy', 'EPa 2 EPz'), group('EBb 1 EPy,EPz'), group('EBc 1')];
const inbound = [group('EBx 1 EBa', 'EPx 2'), group('EPy 1 EBa,EBb'), group('EPz 1 EPa,EBb')];
const fare = (id: string, ...combinableOffers: string[]) => ({ id, combinableOffers }) as FareOffer;

test.each([
  ['nothing', {}, ['EBa EPa', 'EBb'], ['EBx', 'EPy', 'EPz']],
  ['a way out', { outbound: fare('EBb', 'EPy', 'EPz') }, ['EBa EPa', 'EBb'], ['EPy', 'EPz']],
  ['a way back', { inbound: fare('EPz', 'EPa', 'EBb') }, ['EPa', 'EBb'], ['EBx', 'EPy', 'EPz']],
])('with %s chosen, only what goes with it can be taken', (_, chosen, out, back) => {
  const offers = getCombinableOffers(stateWith([outbound, inbound], chosen));
  expect([shown(offers?.outbound), shown(offers?.inbound)]).toEqual([out, back]);
});

test('one way, fares need no partner', () => {
  expect(shown(getCombinableOffers(stateWith([outbound, []]))?.outbound)).toEqual(['EBa EPa', 'EBb', 'EBc']);
  expect(getCombinableOffers(stateWith([[], []]))).toBeUndefined();
});

test('a choice changes the other list only, and there only what it leaves out', () => {
  const before = stateWith([outbound, inbound]);
  const first = getCombinableOffers(before);
  const after = {
    ...before,
    searchResults: { ...before.searchResults, outbound: fare('EBa', 'EBx', 'EPy') },
  };
  const next = getCombinableOffers(after);
  expect(next?.outbound).toBe(first?.outbound);
  expect(next?.inbound[1]).toBe(first?.inbound[1]);
  expect(shown(next?.inbound)).toEqual(['EBx', 'EPy']);
});
