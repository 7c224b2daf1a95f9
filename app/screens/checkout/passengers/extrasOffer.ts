import { type Features, localFeatureFlags } from '@/config/featureFlags';
import { isFareInMiles } from '@/store/shopping/flightSummary/selectors';
import { getMilesAndCurrencySelectData } from '@/store/shopping/milesAndCurrency';
import type { RootState } from '@/store/types';

/** Whether bags and the lounge can be added to this purchase. */
export function showAncillariesBanner(
  state: RootState,
  { ancillaries_with_miles, miles_exchange }: Features,
): boolean {
  const { enabled } = localFeatureFlags.ANCILLARIES;
  if (ancillaries_with_miles.checkout) return enabled && !getMilesAndCurrencySelectData(state);
  return miles_exchange ? !isFareInMiles(state) : enabled;
}
