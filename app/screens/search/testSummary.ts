import { act } from '@testing-library/react-native';
import type { FlightOfferGroup } from '@/api/types/offers';
import { fetchAirports } from '@/store/shopping/catalogs/airports';
import { fetchBrands } from '@/store/shopping/catalogs/brands';
import { fetchCabins } from '@/store/shopping/catalogs/cabins';
import { fetchFlightSummary } from '@/store/shopping/flightSummary/slice';
import { getFilters } from '@/store/shopping/searchFilters';
import * as searchResults from '@/store/shopping/searchResults';
import { fetchSearchResults } from '@/store/shopping/searchResults';
import type { AppDispatch, AppStore } from '@/store/types';

/** Searches with the filters of the store and chooses a fare of the brand for each way. */
export async function chooseFlights(store: AppStore, brand: string): Promise<string> {
  const dispatch: AppDispatch = store.dispatch;
  const offersOf = (groups: FlightOfferGroup[] = []) =>
    groups.flatMap(({ offers }) => offers).filter((offer) => offer.brand.id === brand);
  let shoppingId = '';
  await act(async () => {
    await Promise.all([dispatch(fetchAirports()), dispatch(fetchBrands()), dispatch(fetchCabins())]);
    await dispatch(fetchSearchResults(getFilters(store.getState())));
    const results = searchResults.getSearchResultsData(store.getState());
    shoppingId = results?.searchMetadata.shoppingId ?? '';
    const [outbound, inbound] = Object.values(results?.brandedOffers ?? {}).map(offersOf);
    const out = outbound?.[0];
    const back = inbound?.find(({ offerId }) => out?.combinableOffers.includes(offerId));
    await dispatch(
      fetchFlightSummary(
        shoppingId,
        [out, back].flatMap((offer) => offer?.offerId ?? []),
      ),
    );
  });
  return shoppingId;
}
