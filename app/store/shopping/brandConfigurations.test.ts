import type { FareOption } from '@/api/types/offers';
import { getFareConditionsObjectByBrandId, mapBrandConfigurations } from './brandConfigurations';

const rowsOf = (fareOptionConfiguration: Record<string, FareOption>) =>
  mapBrandConfigurations({ EE: { fareOptionConfiguration } })[0]?.EE ?? [];

test('conditions stand by priority; one that can not be read goes first, and equals keep their order', () => {
  const priorities = { last: '10', b: 2, a: '2 ', cut: 1.9, none: undefined, text: 'x', empty: null };
  const options = Object.entries(priorities).map(([id, priority]) => [id, { icon: 'Work', priority }]);
  expect(rowsOf(Object.fromEntries(options)).map(({ fareId, priority }) => [fareId, priority])).toEqual([
    ['none', 0],
    ['text', 0],
    ['empty', 0],
    ['cut', 1],
    ['b', 2],
    ['a', 2],
    ['last', 10],
  ]);
});

test.each([
  ['VipLounge', 'vellun-cup'],
  ['Email', 'mail'],
  ['List-boxes', 'list-todo'],
  ['Luggage', 'luggage'],
  ['SomethingNew', 'SomethingNew'],
])('the icon %s is the glyph %s', (icon, glyph) => {
  expect(rowsOf({ A: { icon } })[0]?.iconName).toBe(glyph);
});

test('a condition tells its own text, or the one for those who have it or not', () => {
  const texts = { icon: 'Work', includedDefaultText: 'yes', nonIncludedDefaultText: 'no' };
  const rows = rowsOf({
    own: { ...texts, detail: 'own' },
    with: { ...texts, enabled: true, detail: '' },
    without: texts,
  });
  expect(rows.map(({ details, enabled, fareName }) => [details, enabled, fareName])).toEqual([
    ['own', false, ''],
    ['yes', true, ''],
    ['no', false, ''],
  ]);
});

test('a brand without conditions has no rows, and an unknown one neither', () => {
  const mapped = mapBrandConfigurations({ EE: {}, EB: { fareOptionConfiguration: { A: { icon: 'Work' } } } });
  expect(mapped[0]).toEqual({ EE: [] });
  expect(getFareConditionsObjectByBrandId(mapped, 'EB')).toHaveLength(1);
  for (const [list, code] of [
    [mapped, 'EE'],
    [mapped, 'XX'],
    [mapped, null],
    [null, 'EB'],
  ] as const) {
    expect(getFareConditionsObjectByBrandId(list, code)).toEqual([]);
  }
});
