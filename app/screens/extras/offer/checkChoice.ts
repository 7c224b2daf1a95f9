import type { Features } from '@/config/featureFlags';
import { getAvailableMiles } from '@/store/postbooking/loyalty/login';
import { getAwardAncillaries } from '@/store/shopping/ancillaries/generationSelectors';
import { getAncillariesGroups } from '@/store/shopping/ancillaries/offerSelectors';
import {
  ancillariesQuantitySummary,
  ancillariesSummary,
  hasSentExtras,
} from '@/store/shopping/ancillaries/sums';
import { getFlightSummaryTotalMiles, isFareInMiles } from '@/store/shopping/flightSummary/selectors';
import { isAncillariesWithMilesAvailable } from '@/store/shopping/rules/ancillariesRules';
import type { RootState } from '@/store/types';

/** Whether the chosen extras can be sent, or what stands against it. */
export function checkChoice(
  state: RootState,
  isCheckout: boolean,
  features: Pick<Features, 'ancillaries_with_miles' | 'login_comarch'>,
): 'ready' | 'empty' | 'tooFewMiles' | 'notForMiles' {
  const groups = getAncillariesGroups(state);
  // In a purchase, choosing nothing takes back what was sent before.
  if (ancillariesSummary(groups) === 0 && !(isCheckout && hasSentExtras(groups))) return 'empty';

  const inMiles = getAwardAncillaries(state);
  if (!inMiles && !(isCheckout && isFareInMiles(state))) return 'ready';
  const isSoldForMiles =
    Boolean(features.ancillaries_with_miles) && (isCheckout || isAncillariesWithMilesAvailable(state));
  if (!isSoldForMiles) return inMiles ? 'notForMiles' : 'ready';

  const available = getAvailableMiles(features.login_comarch)(state);
  const flights = isCheckout ? Number(getFlightSummaryTotalMiles(state) ?? 0) : 0;
  // Without a member there is no figure to compare with.
  const isTooMuch = available != null && ancillariesQuantitySummary(groups) + flights > Number(available);
  return isTooMuch ? 'tooFewMiles' : 'ready';
}
