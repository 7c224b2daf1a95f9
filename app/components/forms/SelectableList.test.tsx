import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { openScreens } from '../openScreens';
import { SelectableList } from './SelectableList';
import { SelectableListScreen } from './SelectableListScreen';

const options = [
  { code: 'AR', name: 'Argentina' },
  { code: 'UY', name: 'Uruguay' },
  { code: 'UB', name: 'Úbeda' },
  { code: 'PE', name: 'Perú' },
  { code: 'XX', name: '' },
];
const onSelected = jest.fn();

interface Start {
  isMulti?: boolean;
  value?: string[];
}

function Form({ route: { params: start } }: { route: { params: Start } }) {
  const [value, setValue] = useState(start.value);
  const select = (codes: string[]) => {
    onSelected(codes);
    setValue(codes);
  };
  return (
    <SelectableList
      {...start}
      isSearchable
      label="País"
      options={options}
      value={value}
      onOptionSelected={select}
      searchBarPlaceholder="Buscar"
      testID="country"
    />
  );
}

async function open(start: Start) {
  onSelected.mockClear();
  await openScreens({ Form, SelectableList: SelectableListScreen }, { params: start });
  fireEvent.press(screen.getByLabelText('País'));
}

const press = (name: string) => fireEvent.press(screen.getByText(name));
const search = (text: string) => fireEvent.changeText(screen.getByTestId('search-field'), text);
const shown = () => options.map(({ name }) => name).filter((name) => name && screen.queryByText(name));
const field = () => screen.getByTestId('country').props.value;

test('what the search hides stays chosen, in the order of choosing', async () => {
  await open({ isMulti: true });
  press('Perú');
  search('u');
  expect(shown()).toEqual(['Uruguay', 'Úbeda']);
  press('Úbeda');
  search('gen');
  expect(shown()).toEqual([]);
  search('');
  press('Argentina');
  press('Argentina');
  press('Aceptar');
  expect(onSelected.mock.calls).toEqual([[['PE', 'UB']]]);
  expect(field()).toBe('Perú, Úbeda');
});

test('one choice takes the place of another, and going back changes nothing', async () => {
  await open({ value: ['AR'] });
  press('Perú');
  press('Uruguay');
  fireEvent.press(screen.getByTestId('header-left'));
  expect(onSelected).not.toHaveBeenCalled();
  expect(field()).toBe('Argentina');

  fireEvent.press(screen.getByLabelText('País'));
  press('Uruguay');
  press('Aceptar');
  expect(onSelected.mock.calls).toEqual([[['UY']]]);
});
