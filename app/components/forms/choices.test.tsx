import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInTest } from '../renderInTest';
import { CheckBox } from './CheckBox';
import { DropdownComponent } from './DropdownComponent';
import { Switch } from './Switch';
import { TouchableInput } from './TouchableInput';

test('a drop-down list is searched, and closes with the choice', () => {
  const select = jest.fn();
  renderInTest(
    <DropdownComponent
      options={[
        { code: 'B', name: 'Buenos Aires' },
        { code: 'X', name: 'Córdoba' },
      ]}
      value={[]}
      onOptionSelected={select}
      placeholder="Elegí una provincia"
      searchPlaceholder="Buscar"
      isSearchable
      testID="province"
    />,
  );
  fireEvent.press(screen.getByText('Elegí una provincia'));
  fireEvent.changeText(screen.getByPlaceholderText('Buscar'), 'cor');
  expect(screen.queryByText('Buenos Aires')).toBeNull();
  fireEvent.press(screen.getByText('Córdoba'));
  expect(select.mock.calls).toEqual([[['X']]]);
  expect(screen.queryByPlaceholderText('Buscar')).toBeNull();
});

test('a drop-down list without entries stays closed', () => {
  const list = { onOptionSelected: jest.fn(), label: 'Provincia', testID: 'province' };
  const { rerender } = renderInTest(<DropdownComponent options={[]} {...list} />);
  fireEvent.press(screen.getByTestId('province'));
  expect(screen.getAllByText('Provincia')).toHaveLength(1);
  rerender(<DropdownComponent options={[{ code: 'X', name: 'Córdoba' }]} {...list} />);
  fireEvent.press(screen.getByTestId('province'));
  expect(screen.getByText('Córdoba')).toBeTruthy();
});

test('a check box is ticked by its words too', () => {
  const tick = jest.fn();
  renderInTest(<CheckBox label="Recordarme" onChecked={tick} />);
  fireEvent.press(screen.getByText('Recordarme'));
  expect(tick).toHaveBeenCalledTimes(1);
});

test('a switch that is off duty says why', () => {
  jest.useFakeTimers();
  const toggle = jest.fn();
  const explain = jest.fn();
  const { rerender } = renderInTest(
    <Switch testID="miles" onToggle={toggle} disabled showMaintenanceModal={explain} />,
  );
  fireEvent.press(screen.getByTestId('miles'));
  expect(explain).toHaveBeenCalledTimes(1);
  expect(toggle).not.toHaveBeenCalled();

  rerender(<Switch testID="miles" onToggle={toggle} showMaintenanceModal={explain} />);
  fireEvent.press(screen.getByTestId('miles'));
  expect(toggle).toHaveBeenCalledTimes(1);
  act(() => jest.runAllTimers());
  jest.useRealTimers();
});

test.each([
  ['a field to press', {}, 1],
  ['a disabled one', { disabled: true }, 0],
  ['one that can not be edited', { editable: false }, 0],
])('%s', (_, props, presses) => {
  const onPress = jest.fn();
  renderInTest(<TouchableInput label="Origen" testID="origin" onPress={onPress} {...props} />);
  fireEvent.press(screen.getByTestId('origin'));
  expect(onPress).toHaveBeenCalledTimes(presses);
});
