import { useNavigation } from '@react-navigation/native';
import { images } from '@/components/images';
import { resetCheckinNavigator } from '@/components/navigation/resets';
import { useHeader } from '@/components/navigation/useHeader';
import { translate } from '@/i18n/translate';
import { Notice } from './Notice';

/** Checked in: on to the trip. */
export function SuccessfulConfirmScreen() {
  const navigation = useNavigation();
  useHeader(translate('checkin.checkin-header'), { blue: true, onBack: null });

  return (
    <Notice
      picture={images.successful_checkin}
      title={translate('checkin.successful-confirm-selection.title')}
      subtitle={translate('checkin.successful-confirm-selection.subtitle')}
      message={translate('checkin.successful-confirm-selection.message')}
      button={{
        text: translate('checkin.confirm-success'),
        onPress: () => resetCheckinNavigator(navigation, 'Booking'),
        testID: 'go-to-my-bookings',
      }}
    />
  );
}
