import { useDispatch } from 'react-redux';
import { Button } from '@/components/Button';
import { images } from '@/components/images';
import { useHardwareBack } from '@/components/navigation/useHardwareBack';
import { useHeader } from '@/components/navigation/useHeader';
import { translate } from '@/i18n/translate';
import { ErrorPage } from '@/screens/extras/assistance/GenericErrorScreen';
import { clearSelectionState } from '@/store/postbooking/seatsPurchase/selection';
import { resetPaymentOptions } from '@/store/shopping/paymentOptions/slice';
import { resetPayments } from '@/store/shopping/payments/slice';
import { useReturnToBooking } from '../useReturnToBooking';

const texts = 'seats-purchase.error-screen';

/** The seats were paid, and not issued. */
export function ErrorPayment() {
  const dispatch = useDispatch();
  const returnToBooking = useReturnToBooking();
  const resetBooking = () => {
    dispatch(resetPayments());
    dispatch(resetPaymentOptions());
    dispatch(clearSelectionState());
    returnToBooking();
  };
  useHeader('', { blue: true, onBack: null });
  useHardwareBack(resetBooking);

  return (
    <ErrorPage
      picture={images.seats_purchase_error}
      titleColor="astral"
      title={translate(`${texts}.title`)}
      description={translate(`${texts}.description`)}
    >
      <Button primary text={translate(`${texts}.button`)} onPress={resetBooking} />
    </ErrorPage>
  );
}
