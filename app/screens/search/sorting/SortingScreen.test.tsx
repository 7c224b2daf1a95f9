import { act, screen } from '@testing-library/react-native';
import { getFilters, type SearchFilters } from '@/store/shopping/searchFilters';
import { fetchSearchResults } from '@/store/shopping/searchResults';
import { openBuyTab, press, requests, tripTo } from '../testStack';
import { SortingScreen } from './SortingScreen';

/** From the results of a search that began in the calendar. */
async function open(filters: Partial<SearchFilters>) {
  const { store, navigation } = await openBuyTab({ Sorting: SortingScreen }, filters);
  const search = getFilters(store.getState());
  await act(async () => {
    await store.dispatch(fetchSearchResults({ ...search, flexDates: search.flexDates && false }));
    navigation.navigate('SearchResults');
  });
  const openSorting = () => act(async () => navigation.navigate('Sorting'));
  await openSorting();
  return { store, openSorting };
}

const option = (text: string, way = 0) => screen.getAllByRole('button', { name: text })[way] as never;

test('each way of a round trip has an order of its own', async () => {
  const { store, openSorting } = await open(tripTo('MDZ', { flexDates: true }));
  expect(screen.getByText('Ordenar ida por')).toBeTruthy();
  expect(screen.queryByText('Aplicar')).toBeNull();

  await press(option('Precio más bajo'));
  await press(option('Menos escalas', 1));
  await press(option('Precio más bajo'));
  await press(screen.getByText('Aplicar'));
  expect(await screen.findByText('SearchResults')).toBeTruthy();
  // Flights, not a calendar; and the choice that was taken back asks for nothing.
  expect(requests[0]).toMatch(/flexDates=false.*&returningOrderBy=STOPS$/);
  expect(requests[0]).not.toContain('departingOrderBy');
  expect(getFilters(store.getState()).flexDates).toBe(true);

  await openSorting();
  expect(option('Menos escalas', 1)).toBeSelected();
  expect(option('Menos escalas')).not.toBeSelected();
  expect(screen.queryByText('Aplicar')).toBeNull();
});

test('a trip with several destinations has one order, and stays such a trip', async () => {
  const legs = [...(tripTo('MDZ').legs ?? []), ...(tripTo('COR').legs ?? [])];
  await open(tripTo('MDZ', { legs, flightType: 'MULTIDESTINY', flexDates: null, awardBooking: null }));
  expect(screen.getByText('Ordenar por')).toBeTruthy();
  await press(option('Primera salida'));
  await press(screen.getByText('Aplicar'));
  expect(requests[0]).toMatch(/&orderBy=DEPARTURE$/);
  expect(requests[0]).not.toContain('flexDates');
});
