import { PlainScreen } from '@/components/navigation/PlainScreen';
import { translate } from '@/i18n/translate';

export const PassengersFormScreen = () => <PlainScreen title={translate('booking.passengers-data')} />;
