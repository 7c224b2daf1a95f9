import type { CitySuggestion } from '@/api/types/catalogs';
import { flightTypes } from '@/config/flightTypes';
import { getFilters, type SearchFilters, setByPromotion } from '@/store/shopping/searchFilters';
import { fetchSuggestionsByIataCodes, getSuggestionValues } from '@/store/shopping/suggestions';
import type { AppThunk } from '@/store/types';
import type { PromotedSearchParams } from '../routes';

type Promotion = PromotedSearchParams['promotion'];

/** The search of a promotion, with the airline's own records of its two places where it has them. */
export function getPromotionsFilter(
  promotion: Promotion,
  suggestions: readonly CitySuggestion[] | null,
): Partial<SearchFilters> {
  const { iataOrigin, originLabel, iataDestination, destinationLabel, ADT, CHD, INF } = promotion;
  const place = (code: string, cityName: string) =>
    suggestions?.find(({ id }) => id === code.toLowerCase()) ?? { id: code, cityCode: code, cityName };
  return {
    legs: [
      {
        from: place(iataOrigin, originLabel),
        to: place(iataDestination, destinationLabel),
        departure: promotion.departure,
        arrival: promotion.arrival ?? '',
      },
    ],
    flexDates: Boolean(promotion.flexDates),
    flightType: flightTypes.ROUND_TRIP,
    promotionCode: false,
    cabinClass: { value: promotion.cabinClassValue },
    passengers: { ADT, CHD, INF },
  };
}

/** Gives the searched places their full records. The days chosen since, and the kind of trip, stay. */
export const completePromotedSearch =
  (promotion: Promotion): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { iataOrigin, iataDestination } = promotion;
    await dispatch(fetchSuggestionsByIataCodes([iataOrigin, iataDestination]));
    const { legs, flexDates, flightType } = getFilters(getState());
    const [searched] = legs;
    // Whoever has another search in the box by now keeps it.
    if (searched?.from?.id !== iataOrigin || searched.to?.id !== iataDestination) return;
    const promoted = getPromotionsFilter(promotion, getSuggestionValues(getState()));
    const { departure, arrival } = searched;
    dispatch(
      setByPromotion({
        ...promoted,
        legs: promoted.legs?.map((leg) => ({ ...leg, departure, arrival })),
        flexDates,
        flightType,
      }),
    );
  };
