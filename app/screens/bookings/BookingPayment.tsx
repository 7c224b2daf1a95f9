import type { ComponentProps } from 'react';
import { useDispatch } from 'react-redux';
import { type PaymentBlockProps, PaymentScroll } from '@/screens/payment/PaymentScroll';
import { SimplePaymentOptions } from '@/screens/payment/SimplePaymentOptions';
import { UntilPaid } from '@/screens/payment/UntilPaid';
import { useCancelButton } from '@/screens/payment/useCancelButton';
import { resetPayments } from '@/store/shopping/payments/slice';
import { useReturnToBooking } from './useReturnToBooking';

interface Props
  extends Omit<ComponentProps<typeof UntilPaid>, 'onLeave' | 'children'>,
    Omit<PaymentBlockProps, 'scrollToTop'> {
  /** What "Cancelar" asks. */
  cancelMessage: string;
  /** What is given up with the payment. */
  onCancel?: () => void;
}

/** What changes a booking is paid with one card; every way out leads to the booking. */
export function BookingPayment({ cancelMessage, onCancel, onSubmit, onRetry, ...step }: Props) {
  const dispatch = useDispatch();
  const returnToBooking = useReturnToBooking();
  const cancelDialog = useCancelButton(!step.isPaid, {
    message: cancelMessage,
    onAccept: () => {
      dispatch(resetPayments());
      onCancel?.();
      // An attempt to pay may have changed the booking, although it has failed.
      returnToBooking();
    },
  });

  return (
    <>
      <UntilPaid {...step} onLeave={returnToBooking}>
        <PaymentScroll onSubmit={onSubmit} onRetry={onRetry}>
          {(block) => <SimplePaymentOptions {...block} />}
        </PaymentScroll>
      </UntilPaid>
      {cancelDialog}
    </>
  );
}
