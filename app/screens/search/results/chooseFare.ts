import { appConstants } from '@/config/appConstants';
import { isMiles } from '@/config/currencies';
import { flightTypes } from '@/config/flightTypes';
import { getLoyaltyLoginMilesIsLogged } from '@/store/postbooking/loyalty/login';
import { getBrandsTypesByCode } from '@/store/shopping/catalogs/brands';
import { getFilters } from '@/store/shopping/searchFilters';
import { type FareOffer, getSearchMetadataCurrency, selectOffer } from '@/store/shopping/searchResults';
import type { AppThunk, RootState } from '@/store/types';
import { getSelectedOffer } from './offerSelectors';

const { INBOUND, OUTBOUND } = appConstants;

/** The way back was chosen for a trip that is paid in another way: with miles alone, or with miles and money. */
function spoilsWayBack(state: RootState, fare: FareOffer): boolean {
  const wayBack = getSelectedOffer(state, true);
  if (!wayBack || getFilters(state).flightType !== flightTypes.ROUND_TRIP) return false;
  const types = getBrandsTypesByCode(state);
  return types[wayBack.brand ?? ''] !== types[fare.brand ?? ''];
}

/** Takes a fare. False when a member has to sign in first: nothing is taken then. */
export const chooseFare =
  (fare: FareOffer, inbound: boolean): AppThunk<boolean> =>
  (dispatch, getState) => {
    const state = getState();
    const paysMiles = isMiles(getSearchMetadataCurrency(state));
    if (paysMiles && !getLoyaltyLoginMilesIsLogged(state)) return false;
    if (paysMiles && !inbound && spoilsWayBack(state, fare)) dispatch(selectOffer(null, INBOUND));
    dispatch(selectOffer(fare, inbound ? INBOUND : OUTBOUND));
    return true;
  };
