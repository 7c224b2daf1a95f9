import { PlainScreen } from '@/components/navigation/PlainScreen';
import { translate } from '@/i18n/translate';

export const PassengersSelection = () => <PlainScreen title={translate('screenNames.passenger')} />;
