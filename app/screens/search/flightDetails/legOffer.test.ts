import type { Brand } from '@/api/types/catalogs';
import { getFlightClass, getLegOffer } from './legOffer';

const out = { brandId: 'EE', cabinClass: 'Economy', bookingClass: 'O' };
const back = { brandId: 'XX', cabinClass: 'First', bookingClass: 'F' };

test('one offer may stand for both ways', () => {
  expect([getLegOffer([out, back], 1), getLegOffer([out], 1), getLegOffer(undefined, 0)]).toEqual([
    back,
    out,
    undefined,
  ]);
});

test.each([
  ['known', out, ['Promo', 'Turista', 'O']],
  ['missing in the catalogs', back, ['XX', 'First', 'F']],
  ['without an offer', undefined, ['', '', '']],
])('a fare: %s', (_, offer, names) => {
  const brands = [{ code: 'EE', name: 'Promo', cabin: { code: 'Economy' } } as Brand];
  expect(getFlightClass(offer, brands, [{ code: 'Economy', name: 'Turista', active: true }])).toEqual(names);
});
