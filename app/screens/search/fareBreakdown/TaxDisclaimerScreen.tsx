import { useNavigation } from '@react-navigation/native';
import { useHeader } from '@/components/navigation/useHeader';
import { translate } from '@/i18n/translate';
import { MessageScreen } from './MessageScreen';

/** Who lives abroad doesn't pay every tax. */
export function TaxDisclaimerScreen() {
  const _navigation = useNavigation();
  useHeader();
  return <MessageScreen messages={translate('tax-disclaimer.content')} />;
}
