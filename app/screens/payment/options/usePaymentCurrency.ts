import { useSelector } from 'react-redux';
import { useFeatures } from '@/components/FeatureFlags';
import { currencyTypes, isMiles } from '@/config/currencies';
import { getPurchasePaymentCurrency } from '@/store/shopping/purchaseGeneration/selectors';

/** What a card pays in; the last purchase may have been paid in miles, which no card can. */
export function usePaymentCurrency(ofOption: string): string {
  const { miles_exchange } = useFeatures();
  const ofPurchase = useSelector(getPurchasePaymentCurrency);
  if (!miles_exchange) return ofOption;
  return isMiles(ofPurchase) ? currencyTypes.ARS : ofPurchase;
}
