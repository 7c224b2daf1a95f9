import { useRef } from 'react';
import type { KeyboardAwareScrollViewRef } from 'react-native-keyboard-controller';
import { useSelector } from 'react-redux';
import { KeyboardAvoidingViewHOC } from '@/components/KeyboardAvoidingViewHOC';
import type { CardFormValues } from '@/store/shopping/payments/slice';
import type { RootState } from '@/store/types';
import { DocumentDataProvider } from '../payer/DocumentData';
import { SimplePaymentOptions } from '../SimplePaymentOptions';
import { PaymentMethodChooser } from './PaymentMethodChooser';

export interface PaymentBlockProps {
  /** One card, or two: the first card stands first. */
  onSubmit: (values: CardFormValues | CardFormValues[]) => void;
  scrollToTop: () => void;
  /** Asks for the payment options again, for the same total. */
  onRetry: () => void;
}

/** How the traveller pays. A fare in miles leaves its money part, and that to one card. */
export function PaymentScrollView(props: Omit<PaymentBlockProps, 'scrollToTop'>) {
  const scrollView = useRef<KeyboardAwareScrollViewRef>(null);
  const inMiles = useSelector((state: RootState) => state.searchFilters.awardBooking);
  const Block = inMiles ? SimplePaymentOptions : PaymentMethodChooser;
  return (
    <KeyboardAvoidingViewHOC innerRef={scrollView}>
      <DocumentDataProvider>
        <Block {...props} scrollToTop={() => scrollView.current?.scrollTo({ y: 0, animated: true })} />
      </DocumentDataProvider>
    </KeyboardAvoidingViewHOC>
  );
}
