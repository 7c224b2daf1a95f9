import type { AncillaryLeg } from '@/api/types/ancillaries';
import { distribute, getLegChoice } from './legQuantities';

/** Bags of which a passenger may take one, or as many as are said. */
const leg = (quantities: number[], maxOccurrenceGroup = 3, maxOccurrence = 1): AncillaryLeg => ({
  leg: { origin: 'AEP', destination: 'MDZ' },
  maxOccurrenceGroup,
  ancillaries: quantities.map((quantity, index) => ({
    ancillaryCode: 'abc'.charAt(index),
    price: 0.1 * (index + 1),
    quantity,
    maxOccurrence,
  })),
});

test.each<[string, AncillaryLeg, number, Record<string, number>]>([
  ['the first bag', leg([0, 0, 0]), 1, { a: 1 }],
  ['one more', leg([1, 0, 0]), 2, { b: 1 }],
  ['one less', leg([1, 1, 0]), 1, { b: 0 }],
  ['one more than an odd choice', leg([0, 1, 0]), 2, { a: 1 }],
  ['several of a kind', leg([1, 0], 4, 2), 3, { a: 2, b: 1 }],
  ['more than there are', leg([1, 1, 1]), 9, {}],
])('%s changes only what it has to', (_, offer, total, changes) => {
  expect(
    Object.fromEntries(
      distribute(offer, total).map(({ ancillaryCode, newValue }) => [ancillaryCode, newValue]),
    ),
  ).toEqual(changes);
});

test.each([
  ['of the leg', leg([1, 1, 0], 2), { quantity: 2, price: 0.3, isFull: true }],
  ['of each bag', leg([1, 1, 1], 9), { quantity: 3, price: 0.6, isFull: true }],
  ['that is far', leg([0, 0, 1]), { quantity: 1, price: 0.3, isFull: false }],
])('a limit %s', (_, offer, choice) => {
  expect(getLegChoice(offer)).toEqual(choice);
});
