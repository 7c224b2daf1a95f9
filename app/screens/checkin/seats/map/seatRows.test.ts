import type { SeatsMapRow, SeatsMapSeat } from '@/api/types/checkin';
import { buildHeader, buildRows, getIconBySlot } from './seatRows';

/** "A BC" are three seats, "|" marks one at an aisle, "." one that says nothing of itself. */
const seats = (plan: string): SeatsMapSeat[] =>
  [...plan.matchAll(/(\w)([|.]?)/g)].map(([, code = '', mark]) => ({
    code,
    available: true,
    seatCharacteristics: mark === '|' ? ['AISLE'] : mark === '.' ? [] : ['CENTER'],
  }));

/** A line as it looks: letters, "-" for an aisle, "<" and ">" for exits and doors. */
const draw = (row: Partial<SeatsMapRow>) =>
  buildRows([row])[0]
    ?.items.map((item) => {
      if (item === 'AISLE') return '-';
      if ('code' in item) return item.code;
      return { 'chevron-left': '<', 'chevron-right': '>' }[getIconBySlot(item)] ?? '?';
    })
    .join('');

test.each([
  ['ABC|D|EF', 'ABC-DEF'],
  ['AB|C|DEF|G|H', 'AB-CDEF-GH'],
  ['A|B.', 'A-B'],
  ['A.B|', 'A-B'],
  ['A.B.', 'AB'],
  ['A|B', 'AB'],
])('the aisles of %s', (plan, drawn) => {
  expect(draw({ rowNumber: 5, seats: seats(plan) })).toBe(drawn);
});

const sides = { L: 'LEFT_SIDE', C: 'CENTER', R: 'RIGHT_SIDE' } as const;

test.each([
  ['R', '-->'],
  ['L', '<--'],
  ['LR', '<->'],
  ['LCR', '<->->'],
  ['LLL', '<-<<--'],
  ['', '----'],
])('doors at %s', (places, drawn) => {
  const slotCharacteristics = [...places].map((place) => ({
    slotType: 'DOOR' as const,
    characteristic: sides[place as keyof typeof sides],
  }));
  expect(draw({ slotDetail: { slotCharacteristics } })).toBe(drawn);
});

test('an exit row has a sign at both ends, and the letters follow the first row of seats', () => {
  const first = { rowNumber: 1, seats: seats('AB|C|D'), rowCharacteristics: ['W', 'X'] };
  expect(draw(first)).toBe('<AB-CD>');
  expect(buildHeader([{ slotDetail: { slotCharacteristics: [] } }, first, { seats: seats('EF') }])).toEqual([
    'A',
    'B',
    'AISLE',
    'C',
    'D',
  ]);
  expect(buildHeader([{}])).toEqual([]);
});
