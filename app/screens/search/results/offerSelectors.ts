import { createSelector } from '@reduxjs/toolkit';
import { getBrands } from '@/store/shopping/catalogs/brands';
import * as searchResults from '@/store/shopping/searchResults';
import { type FareOffer, getSearchMetadataResultType } from '@/store/shopping/searchResults';
import type { RootState } from '@/store/types';
import {
  keepCombinable,
  mapBrandedOffers,
  mapCommonOffer,
  type OfferGroup,
  resultTypes,
} from './offerGroups';

interface Directions {
  outbound: OfferGroup[];
  /** None in a trip with several destinations. */
  inbound?: OfferGroup[];
}

/** The itineraries of each direction, whatever is chosen. */
export const getOfferGroups = createSelector(
  [getSearchMetadataResultType, searchResults.getSearchResultsData, getBrands],
  (resultType, answer, brands): Directions | undefined => {
    if (!answer?.brandedOffers) return undefined;
    const [outbound, inbound] = Object.values(answer.brandedOffers);
    return resultType === resultTypes.BRANDED || resultType === resultTypes.INTERLINE
      ? { outbound: mapBrandedOffers(outbound, brands), inbound: mapBrandedOffers(inbound, brands) }
      : { outbound: mapCommonOffer(outbound) };
  },
);

const getOutbound = (state: RootState) => state.searchResults.outbound;
const getInbound = (state: RootState) => state.searchResults.inbound;

export const getSelectedOffer = (state: RootState, inbound: boolean): FareOffer | null =>
  inbound ? getInbound(state) : getOutbound(state);

// Each direction depends on the choice of the other one only: a press leaves its own list as it was.
const getCombinableOutbound = createSelector([getOfferGroups, getInbound], (groups, inbound) =>
  groups?.inbound?.length ? keepCombinable(groups.outbound, inbound) : groups?.outbound,
);
const getCombinableInbound = createSelector([getOfferGroups, getOutbound], (groups, outbound) =>
  groups?.inbound?.length ? keepCombinable(groups.inbound, outbound) : groups?.inbound,
);

/** What can still be chosen in each direction; nothing when there never was anything. */
export const getCombinableOffers = createSelector(
  [getOfferGroups, getCombinableOutbound, getCombinableInbound],
  (groups, outbound = [], inbound = []): Required<Directions> | undefined =>
    groups?.outbound.length || groups?.inbound?.length ? { outbound, inbound } : undefined,
);
