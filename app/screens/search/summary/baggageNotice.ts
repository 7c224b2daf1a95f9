import { MARKETS } from '@/config/markets';
import type { TextKey } from '@/i18n/translate';
import type { getBaggageInfo } from '@/store/shopping/flightSummary/selectors';

/** The fares that come without a bag in the hold. */
export const BaggageBrandCodes = { PROMO: 'EE', BASE: 'EB' } as const;

const { PROMO, BASE } = BaggageBrandCodes;

/** What a traveller has to know before buying a fare that leaves baggage out; nothing when it doesn't. */
export function getBaggageEnabledKeyForModal({
  market,
  brands = [],
  allCheckedBaggageEnabled,
}: Partial<ReturnType<typeof getBaggageInfo>>): TextKey | null {
  const [hasPromo, hasBase] = [brands.includes(PROMO), brands.includes(BASE)];
  if (allCheckedBaggageEnabled || !(hasPromo || hasBase)) return null;
  if (market !== MARKETS.CABOTAGE) return 'shopping.baggage-info.local-market.promo.one-way';
  if (!hasPromo) return 'shopping.baggage-info.local-market.base.both';
  return brands.every((brand) => brand === PROMO)
    ? 'shopping.baggage-info.local-market.promo.both'
    : 'shopping.baggage-info.local-market.promo.combination';
}
