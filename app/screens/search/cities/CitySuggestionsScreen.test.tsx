import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { setNetworkError } from '@/api/failures';
import type { CitySuggestion } from '@/api/types/catalogs';
import { settle } from '@/components/renderInTest';
import { setItem } from '@/platform/storage';
import { setFaults } from '../../../../sandbox/faults';
import { openBuyTab, press, requests } from '../testStack';
import { CitySuggestionsScreen } from './CitySuggestionsScreen';
import { addRecentPlace, getRecentPlaces } from './recentPlaces';

beforeEach(() => AsyncStorage.clear());

const place = (id: string): CitySuggestion => ({
  id,
  cityCode: id.toUpperCase(),
  cityName: id,
  display: `${id}, Argentina`,
});
const remember = async (...ids: string[]) => {
  for (const id of ids) await addRecentPlace(place(id));
};
const recentIds = async () => (await getRecentPlaces()).map(({ id }) => id);

const type = async (text: string) => {
  fireEvent.changeText(screen.getByTestId('search-field'), text);
  await settle();
};

async function open(value: CitySuggestion | null = null) {
  const handleLocationChange = jest.fn();
  const { store, navigation } = await openBuyTab({ CitySuggestionsScreen }, {});
  const params = { field: 'from' as const, value, filterItem: 'mdz', handleLocationChange };
  await act(async () => navigation.navigate('CitySuggestionsScreen', params));
  await settle();
  return { store, handleLocationChange };
}

test('the last five places are kept, in the order of their first choice', async () => {
  await remember('bue', 'mdz', 'cor', 'bue', 'ush', 'brc');
  expect(await recentIds()).toEqual(['brc', 'ush', 'cor', 'mdz', 'bue']);
  await remember('mdz', 'sla');
  expect(await recentIds()).toEqual(['sla', 'brc', 'ush', 'cor', 'mdz']);

  await setItem('@tovi/recent-searches', 'broken');
  await remember('bue');
  expect(await recentIds()).toEqual(['bue']);
});

test('recent places are at hand until the third letter', async () => {
  await remember('bue', 'mdz', 'cor');
  await open(place('bue'));
  expect(requests[0]).toContain('term=bue%2C%20Argentina');
  await press(screen.getByText('Borrar'));
  expect(screen.getByText('cor, Argentina')).toBeTruthy();
  // The one that the field holds, and the one at the other end.
  expect(screen.queryByText('bue, Argentina')).toBeNull();
  expect(screen.queryByText('mdz, Argentina')).toBeNull();

  requests.length = 0;
  await type('me');
  expect(requests).toEqual([]);
  await type('men');
  await type('mendo');
  expect(requests).toHaveLength(2);
  expect(screen.getByText(/No encontramos lugares/)).toBeTruthy();
  await type('bue');
  expect(screen.getByText('Buenos Aires, Argentina (BUE)')).toBeTruthy();
});

test('a refused request blames no spelling, and can be sent again', async () => {
  await open();
  setFaults([{ path: '/', status: 400, times: 1 }]);
  await type('bue');
  expect(screen.queryByText(/No encontramos lugares/)).toBeNull();
  await press(screen.getByText('Reintentar'));
  await settle();
  expect(screen.getByText('Buenos Aires, Argentina (BUE)')).toBeTruthy();
});

test('a place is handed over once, whole, however often it is pressed', async () => {
  const { handleLocationChange } = await open();
  await type('bue');
  const found = screen.getByText('Buenos Aires, Argentina (BUE)');
  await act(async () => {
    fireEvent.press(found);
    fireEvent.press(found);
  });
  expect(handleLocationChange.mock.calls).toEqual([
    [expect.objectContaining({ id: 'bue', cityCode: 'BUE', cityName: 'Buenos Aires' })],
  ]);
  expect(screen.getByText('SearchFlightsScreen')).toBeTruthy();
  expect(await recentIds()).toEqual(['bue']);
});

test('without a connection the screen says so, and closing it changes nothing', async () => {
  await remember('cor');
  const { store, handleLocationChange } = await open();
  await act(async () => store.dispatch(setNetworkError(true)));
  expect(screen.getByText(/conexión/)).toBeTruthy();
  expect(screen.queryByText('cor, Argentina')).toBeNull();
  await act(async () => store.dispatch(setNetworkError(false)));
  expect(screen.getByText('cor, Argentina')).toBeTruthy();
  await press(screen.getByLabelText('Cerrar'));
  expect(handleLocationChange).not.toHaveBeenCalled();
});
