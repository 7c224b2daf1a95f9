import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { useFeatures } from '@/components/FeatureFlags';
import { isMiles } from '@/config/currencies';
import { getBrandsTypesByCode } from '@/store/shopping/catalogs/brands';
import { getFilters } from '@/store/shopping/searchFilters';
import { getSearchMetadataCurrency } from '@/store/shopping/searchResults';
import type { RootState } from '@/store/types';
import { getSelectedOffer } from './offerSelectors';
import type { FareSearch } from './shownOffers';

/** What the fares of a direction are judged by. The same record until one of its values changes. */
export function useFareSearch(inbound: boolean): FareSearch {
  const { miles_and_currency: canMix } = useFeatures();
  const currency = useSelector(getSearchMetadataCurrency);
  const flightType = useSelector((state: RootState) => getFilters(state).flightType);
  const typesByBrand = useSelector(getBrandsTypesByCode);
  const outboundFare = useSelector((state: RootState) => (inbound ? getSelectedOffer(state, false) : null));
  const mixesMiles = canMix && isMiles(currency);
  return useMemo(
    () => ({ currency, flightType, typesByBrand, outboundFare, mixesMiles, inbound }),
    [currency, flightType, typesByBrand, outboundFare, mixesMiles, inbound],
  );
}
