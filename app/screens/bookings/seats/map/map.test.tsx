import { screen } from '@testing-library/react-native';
import type { SeatSlot } from '@/api/types/seats';
import { press, renderInTest } from '@/components/renderInTest';
import { theme } from '@/components/theme';
import { References } from './References';
import { SeatsMapPurchaseComponent } from './SeatsMapPurchaseComponent';
import { seatColor } from './seatColors';
import { marksOf, placeOf } from './slots';

const { colors } = theme;

test.each([
  [undefined, undefined, colors.seafoam],
  [0, 5, colors.seafoam],
  [100, undefined, colors.iceBlue],
  [100, 0, colors.iceBlue],
  [100, 9, colors.midnightBlack],
  [100, 12, colors.white],
])('a price of %p in band %p', (total, band, color) => {
  expect(seatColor(total, band)).toBe(color);
});

const door = { slotType: 'DOOR' };
test.each<[string, SeatSlot, number, unknown]>([
  ['a door near the left', door, 2, { kind: 'icon', icon: 'chevron-left' }],
  ['a door near the right', door, 3, { kind: 'icon', icon: 'chevron-right' }],
  [
    'a door that says where it is',
    { ...door, seatCharacteristics: ['LEFT_SIDE'] },
    5,
    { kind: 'icon', icon: 'chevron-left' },
  ],
  ['a seat without a letter', { code: '' }, 0, { kind: 'seat', code: '' }],
  ['an aisle with one', { code: 'C', slotType: 'AISLE' }, 0, { kind: 'aisle' }],
  ['a wall', { slotType: 'BULKHEAD' }, 0, { kind: 'blank' }],
  ['an exit', { slotType: 'EXIT' }, 0, { kind: 'icon' }],
  ['a place that says nothing', {}, 0, { kind: 'nothing' }],
])('%s', (_, slot, position, place) => {
  expect(placeOf(slot, position, 6)).toEqual(place);
});

test('a row without places has no marks', () => {
  expect(Object.values(marksOf({ seats: [] }))).toEqual([false, false, false, false]);
});

test('a press tells the seat with its price and whose turn it is; a taken seat tells nothing', async () => {
  const onPassengerSeatPress = jest.fn();
  const prices = { total: 4900.5, currency: 'ARS', rangeIndex: 1 };
  const seats = [
    { code: '1A', available: true, prices },
    { code: '1B', available: true },
    { code: '1C', available: false },
    { code: '1D', available: false },
  ];
  renderInTest(
    <SeatsMapPurchaseComponent
      seatsMap={[{ number: 1, seats }]}
      columns={['LEFT_SIDE', 'A', 'B', 'AISLE', 'C', 'D', 'RIGHT_SIDE']}
      passengersSeats={[{ seat: '1C' }, { seat: '' }]}
      selectedPassenger={2}
      onPassengerSeatPress={onPassengerSeatPress}
    />,
  );
  expect(screen.queryByText(/SIDE/)).toBeNull();
  expect(screen.getAllByTestId('seat-selected-other')).toHaveLength(1);
  expect(screen.getAllByTestId('seat-disabled')).toHaveLength(1);
  for (const seat of screen.getAllByTestId('seat-pressable')) await press(seat);
  expect(onPassengerSeatPress.mock.calls).toEqual([
    [{ seat: '1A', amount: 4900.5, currency: 'ARS', passengerIndex: 2 }],
    [{ seat: '1B', amount: 0, currency: '', passengerIndex: 2 }],
  ]);
});

test('the legend lists the free seat, then the prices', () => {
  const priceRanges = [
    { index: 1, minValue: 100, maxValue: 200 },
    { index: 2, minValue: 300, maxValue: 0 },
  ];
  renderInTest(<References isExpanded hasFreeSeats priceRanges={priceRanges} />);
  const prices = screen.getAllByTestId(/^text-(free|range\d)$/).map(({ props }) => props.children);
  expect(prices).toEqual(['Sin cargo', '$100 - $200', '$300']);
});
