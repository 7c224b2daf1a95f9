import { flightTypes } from '@/config/flightTypes';
import { formatDate } from '@/helpers/dates';
import type { PromotedSearchParams } from '@/screens/search/routes';
import type { PromotionOffer } from '@/store/home/promotions';
import { forgetChosenTrip } from '@/store/shopping/flightSummary/slice';
import { type SearchFilters, setByPromotion, setSortingFields } from '@/store/shopping/searchFilters';
import { fetchSearchFlexResults } from '@/store/shopping/searchFlexResults';
import { fetchSearchResults } from '@/store/shopping/searchResults';
import { fetchSearchResultsNotifications } from '@/store/shopping/searchResultsNotifications';
import type { AppThunk } from '@/store/types';

type PromotedSearch = Pick<
  SearchFilters,
  'legs' | 'flexDates' | 'flightType' | 'promotionCode' | 'cabinClass' | 'passengers'
>;

/** "Economy-Clase económica": what is searched for, and what the card says. */
export const cabinOf = ({ cabinClass }: PromotionOffer) => {
  const [value = '', label = ''] = cabinClass.split('-');
  return { value, label };
};

/** Once the promoted trip has begun, whoever still goes leaves today. */
function departureOf({ departure, arrival = '' }: PromotionOffer): string {
  const today = formatDate(new Date(), 'YYYYMMDD');
  return today > departure && today < arrival ? today : departure;
}

/** The search box, filled in by a promotion. */
export function promotedSearch(promotion: PromotionOffer): PromotedSearch {
  const { iataOrigin, originLabel, iataDestination, destinationLabel, arrival = '' } = promotion;
  const { ADT, CHD, INF } = promotion;
  return {
    legs: [
      {
        from: { id: iataOrigin, cityCode: iataOrigin, cityName: originLabel },
        to: { id: iataDestination, cityCode: iataDestination, cityName: destinationLabel },
        departure: departureOf(promotion),
        arrival,
      },
    ],
    flexDates: Boolean(promotion.flexDates),
    flightType: arrival ? flightTypes.ROUND_TRIP : flightTypes.ONE_WAY,
    promotionCode: false,
    cabinClass: { value: cabinOf(promotion).value },
    passengers: { ADT, CHD, INF },
  };
}

interface Results {
  name: 'SearchResults' | 'SearchResultsFlex';
  params: PromotedSearchParams;
}

/** Starts the search of a promotion; gives the screen that shows what it finds. */
export const searchPromotion =
  (promotion: PromotionOffer): AppThunk<Results> =>
  (dispatch) => {
    const filters = promotedSearch(promotion);
    const search = { ...filters, awardBooking: null, shoppingId: '', sorting: null };
    // Promotions cost money, whatever the last search was paid with. A fare chosen there doesn't fit this one.
    dispatch(setByPromotion({ ...filters, awardBooking: false }));
    dispatch(forgetChosenTrip());
    if (search.flexDates) {
      dispatch(fetchSearchResultsNotifications({ ...search, category: 'FLIGHT_OFFERS' }));
      dispatch(fetchSearchFlexResults(search));
    } else {
      dispatch(fetchSearchResultsNotifications({ ...search, category: 'CALENDAR_OFFERS' }));
      dispatch(fetchSearchResults(search));
      dispatch(setSortingFields(null));
    }
    return {
      name: search.flexDates ? 'SearchResultsFlex' : 'SearchResults',
      params: {
        promotion: {
          ...promotion,
          departure: departureOf(promotion),
          cabinClassValue: search.cabinClass.value,
        },
        showHeader: false,
      },
    };
  };
