import type { Ancillary, AncillaryGroup } from '@/api/types/ancillaries';
import {
  ancillariesNumber,
  ancillariesQuantitySummary,
  ancillariesSummary,
  getAncillariesDetails,
  getAncillariesDetailsByQuantity,
  getAncillariesTotal,
} from './sums';

type Bag = [code: string, quantity: number, price: number, name?: string];

/** For one passenger who flies to Mendoza and, with a second list, back. */
const group = (groupName: string, ...legs: Bag[][]): AncillaryGroup => ({
  groupCode: '',
  groupName,
  ancillaryPassengers: [
    {
      passengerIndex: 1,
      ancillaryLegs: legs.map((bags, position) => ({
        leg: position ? { origin: 'MDZ', destination: 'AEP' } : { origin: 'AEP', destination: 'MDZ' },
        maxOccurrenceGroup: 3,
        ancillaries: bags.map(
          ([ancillaryCode, quantity, price, ancillaryName]): Ancillary => ({
            ancillaryCode,
            ancillaryName,
            quantity,
            price,
            maxOccurrence: 3,
          }),
        ),
      })),
    },
  ],
});
const section = (title: string, { ancillaryPassengers }: AncillaryGroup) => ({
  title,
  data: ancillaryPassengers,
});

const bags = 'Equipaje adicional';

test.each<[string, AncillaryGroup[], number, number]>([
  ['nothing', [], 0, 0],
  ['what nobody took', [group(bags, [['0GP', 0, 100.5]])], 0, 0],
  ['two of a kind', [group(bags, [['0GP', 2, 100.5]])], 100.5, 201],
  [
    'several kinds',
    [group(bags, [['0GP', 1, 100]], [['0GV', 2, 200]]), group('x', [['0LM', 1, 50]])],
    350,
    550,
  ],
])('the prices of %s', (_, groups, once, all) => {
  expect([ancillariesSummary(groups), ancillariesQuantitySummary(groups)]).toEqual([once, all]);
});

const none = { additionalOrigin: 0, additionalDestination: 0, specialOrigin: 0, specialDestination: 0 };
const both: Bag[][] = [[['0GP', 0, 10]], [['0GP', 0, 10]]];

test.each<[string, AncillaryGroup[], object]>([
  ['nothing', [], { ...none, price: 0, travel: '-' }],
  [
    'one way',
    [group(bags, [['0GP', 2, 10]])],
    { ...none, additionalOrigin: 2, price: 10, travel: 'AEP-MDZ' },
  ],
  [
    'a bag there, a bicycle back',
    [group(bags, [['0GP', 1, 10]], []), group('Equipaje especial', [], [['0F2', 1, 20]])],
    { ...none, additionalOrigin: 1, specialDestination: 1, price: 30, travel: 'AEP-MDZ/MDZ-AEP' },
  ],
  [
    'the lounge and a bag on a third leg',
    [group(bags, ...both, [['0GP', 1, 10]]), group('Salón Vellun', [['0LM', 1, 30]])],
    { ...none, specialOrigin: 1, price: 40, travel: 'AEP-MDZ' },
  ],
])('what the analytics tell of %s', (_, groups, expected) => {
  expect(ancillariesNumber(groups)).toEqual(expected);
});

test('a kind of extra is one line, priced for all of it or as the airline has answered it', () => {
  const sections = [
    section(
      'Valijas',
      group(
        bags,
        [['0GP', 2, 100.5]],
        [
          ['0GP', 1, 1000.25],
          ['0LK', 0, 5],
        ],
      ),
    ),
    section('Especial', group('', [['0F2', 1, 30, 'Bicicleta']])),
    section('Salón', group('', [['0LM', 0, 99]])),
  ];
  expect(getAncillariesDetailsByQuantity('ARS', sections)).toEqual({
    details: [
      {
        title: 'Valijas',
        price: 'ARS 1.201,25',
        entries: [{ title: 'Primer valija adicional x3', price: 'ARS 1.201,25' }],
        total: 1201.25,
      },
      {
        title: 'Especial',
        price: 'ARS 30',
        entries: [{ title: 'Bicicleta x1', price: 'ARS 30' }],
        total: 30,
      },
    ],
    total: 1231.25,
    currency: 'ARS',
  });
  expect(getAncillariesDetails('ARS', sections).details[0]?.total).toBe(1100.75);
  expect(getAncillariesTotal(sections.map(({ data }) => data))).toBe(1130.75);
  expect(getAncillariesDetails('ARS', sections.slice(2))).toEqual({ details: [], total: 0, currency: 'ARS' });
});

test('sums show no more cents than they have', () => {
  const noisy = group(
    bags,
    [
      ['0GP', 1, 1500.1],
      ['0GV', 1, 2300.2],
    ],
    [['0GP', 3, 0.1]],
  );
  const { details, total } = getAncillariesDetailsByQuantity('ARS', [
    section('', noisy),
    section('', group('', [['0F2', 1, 0.7]])),
  ]);
  expect(details[0]?.price).toBe('ARS 3.800,6');
  expect(details[0]?.entries[0]?.price).toBe('ARS 1.500,4');
  expect(total).toBe(3801.3);
});
