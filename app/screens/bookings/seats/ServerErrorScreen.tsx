import { type RouteProp, useRoute } from '@react-navigation/native';
import { ErrorMessage, type ServerErrorParams } from '@/components/errors/ServerErrorScreen';
import { useHardwareBack } from '@/components/navigation/useHardwareBack';
import { translate } from '@/i18n/translate';
import { useReturnToBooking } from '../useReturnToBooking';

/**
 * A purchase for a booking has failed, or nobody knows how it ended. Only the booking can tell: nothing leads back
 * to the payment.
 */
export function ServerErrorScreen() {
  const { params } = useRoute<RouteProp<{ ServerError: ServerErrorParams }>>();
  const returnToBooking = useReturnToBooking();
  useHardwareBack(returnToBooking);

  return (
    <ErrorMessage
      title={translate('errors.server.title')}
      subtitle={translate('errors.server.subtitle')}
      description={translate(
        params?.isPurchaseUnknown ? 'errors.server-purchase.description' : 'errors.server.description',
      )}
      buttonText={translate(
        params?.isPurchaseUnknown ? 'seats-purchase.error-screen.button' : 'errors.server.primary-button',
      )}
      onPress={returnToBooking}
    />
  );
}
