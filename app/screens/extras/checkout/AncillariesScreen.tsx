import { useHeader } from '@/components/navigation/useHeader';
import { translate } from '@/i18n/translate';
import { AncillariesScreen as Extras } from '../offer/AncillariesScreen';

/** The extras of the purchase in progress: its passengers open them, and get the traveller back. */
export function AncillariesScreen() {
  useHeader(translate('screenNames.ancillaries'), { blue: true });
  return <Extras isCheckout />;
}
