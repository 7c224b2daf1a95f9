import { act, screen } from '@testing-library/react-native';
import { getFilters } from '@/store/shopping/searchFilters';
import { openBuyTab, press } from '../testStack';
import { PassengersScreen } from './PassengersScreen';
import { isAddButtonDisabled, isMinusButtonDisabled, passengerTypes } from './passengerLimits';

const rules = { minimums: [1, 0, 0], maximums: [8, 8, 8], maxPassengers: 9, maxInfPerAdt: 1 };

// Of adults, children and infants: whose count can go down, and whose can go up.
test.each([
  ['one adult', [1, 0, 0], rules, '000', '111'],
  ['an adult for each infant', [2, 0, 2], rules, '001', '110'],
  ['an adult more than infants', [2, 0, 1], rules, '101', '111'],
  ['two infants for each adult', [2, 0, 3], { ...rules, maxInfPerAdt: 2 }, '001', '111'],
  ['a full booking', [4, 3, 2], rules, '111', '000'],
  ['as many adults as may be', [8, 0, 0], rules, '100', '011'],
  ['more adults than the new route allows', [8, 0, 0], { ...rules, maximums: [4, 8, 8] }, '100', '111'],
])('%s', (_, [ADT = 0, CHD = 0, INF = 0], limits, less, more) => {
  const counts = { ADT, CHD, INF };
  const possible = (isDisabled: typeof isAddButtonDisabled) =>
    passengerTypes.map((type) => (isDisabled(type, counts, limits) ? '0' : '1')).join('');
  expect([possible(isMinusButtonDisabled), possible(isAddButtonDisabled)]).toEqual([less, more]);
});

test('nothing changes until it is applied', async () => {
  const passengers = { ADT: 2, CHD: 0, INF: 0 };
  const { store, navigation } = await openBuyTab({ Passengers: PassengersScreen }, { passengers });
  const change = async () => {
    await act(async () => navigation.navigate('Passengers'));
    await press(screen.getByLabelText('+ 1 Niño'));
    await press(screen.getByLabelText('- 1 Adulto'));
  };
  await change();
  await press(screen.getByLabelText('Cerrar'));
  expect(getFilters(store.getState()).passengers).toEqual(passengers);

  await change();
  await press(screen.getByText('Aplicar'));
  expect(getFilters(store.getState()).passengers).toEqual({ ADT: 1, CHD: 1, INF: 0 });
});
