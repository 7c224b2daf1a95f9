import { getListData } from './passengerSections';

const flights = [
  { origin: 'AEP', destination: 'MDZ', ticketNumber: '999', seatCode: '12A' },
  { origin: 'MDZ', destination: 'AEP', ticketNumber: null, seatCode: null },
];
const leg = { origin: 'AEP', destination: 'MDZ' };
const bags = (...quantities: number[]) => [
  { leg, ancillaries: quantities.map((quantity) => ({ quantity })) },
];
const everybody = [
  {
    groupCode: 'BG',
    ancillaryPassengers: [
      { passengerIndex: 1, ancillaryLegs: bags(1) },
      { passengerIndex: 2, ancillaryLegs: bags(1, 2) },
    ],
  },
];

/** Such as { 'Equipaje adicional': ['AEP x 3'] }. */
const read = (passenger: Partial<Parameters<typeof getListData>[1]>, lastBought = everybody) =>
  Object.fromEntries(
    getListData(flights, { passengerIndex: 2, passengerType: 'ADT', ...passenger }, lastBought).map(
      ({ title, items }) => [title, items.map(({ origin = '', detail }) => `${origin} ${detail}`.trim())],
    ),
  );

test.each([
  ['ADT', 'MDZ Sin asiento seleccionado'],
  ['INF', 'MDZ'],
])('every flight of an %s is listed, with or without ticket and seat', (passengerType, seat) => {
  expect(read({ passengerType }, [])).toEqual({
    'Números de ticket': ['AEP 999', 'MDZ -'],
    'Asientos seleccionados': ['AEP 12A', seat],
  });
});

test.each([
  ['their own', [{ groupCode: 'BG', ancillaryLegs: bags(1) }], ['AEP x 1']],
  ['none, which counts as known', [{ groupCode: 'BG', ancillaryLegs: [] }], []],
  ['those just bought for them, not for the first passenger', [], ['AEP x 3']],
])('bags: %s', (_, ancillaries, items) => {
  expect(read({ ancillaries })['Equipaje adicional']).toEqual(items);
});

test('a meal alone is a special service', () => {
  const mealPreference = { mealDescription: 'Vegetariana' };
  expect(read({ specialPreferences: { mealPreference } })['Servicios especiales']).toEqual(['Vegetariana']);
  expect(read({ specialPreferences: { specialServiceRequests: [] } })).not.toHaveProperty(
    'Servicios especiales',
  );
});
