import { images } from '@/components/images';
import { theme } from '@/components/theme';
import { translate } from '@/i18n/translate';

const { colors } = theme;

/** The programme's tiers by their codes, with the picture of each one's card. */
export const loyaltyTiers = {
  G: { name: translate('loyalty.tier.classic'), color: colors.lochmara, image: images.loyvex_classic },
  O: { name: translate('loyalty.tier.gold'), color: colors.butteredRum, image: images.loyvex_gold },
  P: { name: translate('loyalty.tier.platinum'), color: colors.stormDust, image: images.loyvex_platinum },
  D: { name: translate('loyalty.tier.diamond'), color: colors.woodsmoke, image: images.loyvex_diamond },
} as const;

type TierCode = keyof typeof loyaltyTiers;

export const defaultTierCode: TierCode = 'G';

/** Whoever has no tier that we know is shown as a classic member. */
export const tierOf = (code?: string | null) =>
  loyaltyTiers[code && Object.hasOwn(loyaltyTiers, code) ? (code as TierCode) : defaultTierCode];
