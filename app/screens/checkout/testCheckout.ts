import { act } from '@testing-library/react-native';
import { flightTypes } from '@/config/flightTypes';
import { getPassengers } from '@/store/shopping/flightSummary/selectors';
import {
  createPassengersInitialStructure,
  getPassengersInitialStructure,
} from '@/store/shopping/passengersData';
import { type SearchFilters, setByPromotion } from '@/store/shopping/searchFilters';
import { startedStore } from '@/store/startInTest';
import type { AppDispatch } from '@/store/types';
import { tripTo } from '../search/testStack';
import { chooseFlights } from '../search/testSummary';
import { loadMissing } from './passengers/openPassengers';

/** A store as it is when the flights to this city are being bought. */
export async function storeInCheckout(
  city: string,
  passengers = { ADT: 2, CHD: 0, INF: 0 },
  search: Partial<SearchFilters> = {},
) {
  const store = await startedStore();
  const dispatch: AppDispatch = store.dispatch;
  const trip = tripTo(city, { passengers, flexDates: false, flightType: flightTypes.ROUND_TRIP, ...search });
  dispatch(setByPromotion(trip));
  await chooseFlights(store, search.awardBooking ? 'MP' : 'EP');
  await act(async () => {
    dispatch(
      createPassengersInitialStructure(getPassengersInitialStructure(getPassengers(store.getState()))),
    );
    await dispatch(loadMissing());
  });
  return store;
}
