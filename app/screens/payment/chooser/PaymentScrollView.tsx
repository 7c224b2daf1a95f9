import { useRef } from 'react';
import type { KeyboardAwareScrollViewRef } from 'react-native-keyboard-controller';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { Collapsible } from '@/components/Collapsible';
import { KeyboardAvoidingViewHOC } from '@/components/KeyboardAvoidingViewHOC';
import { isMiles } from '@/config/currencies';
import { translate } from '@/i18n/translate';
import { getSummaryMetadataCurrency } from '@/store/shopping/flightSummary/selectors';
import type { CardFormValues } from '@/store/shopping/payments/slice';
import type { RootState } from '@/store/types';
import { ExchangeDetail } from '../miles/ExchangeDetail';
import type { Pay } from '../purchaseEnd';
import { SimplePaymentOptions } from '../SimplePaymentOptions';
import { PaymentMethodChooser } from './PaymentMethodChooser';

export interface PaymentBlockProps {
  /** One card, or two: the first card stands first. */
  onSubmit: Pay<CardFormValues | CardFormValues[]>;
  scrollToTop: () => void;
  /** Asks for the payment options again, for the same total. */
  onRetry: () => void;
}

const Content = styled.View`
  flex: 1;
  padding-bottom: 20px;
`;

/** How the traveller pays. A fare in miles leaves its money part, and that to one card. */
export function PaymentScrollView({ onSubmit, onRetry }: Omit<PaymentBlockProps, 'scrollToTop'>) {
  const scrollView = useRef<KeyboardAwareScrollViewRef>(null);
  const isSearchInMiles = useSelector((state: RootState) => state.searchFilters.awardBooking);
  const isFareInMiles = isMiles(useSelector(getSummaryMetadataCurrency));
  const Block = isSearchInMiles ? SimplePaymentOptions : PaymentMethodChooser;
  const scrollTo = (animated: boolean) => scrollView.current?.scrollTo({ y: 0, animated });
  const scrollToTop = () => scrollTo(true);
  // The form empties itself: who comes back to it starts at its first field.
  const submit: typeof onSubmit = (values) => {
    // At once: what moves stops when another screen covers it.
    scrollTo(false);
    return onSubmit(values);
  };
  const block = <Block onSubmit={submit} onRetry={onRetry} scrollToTop={scrollToTop} />;
  return (
    <KeyboardAvoidingViewHOC innerRef={scrollView}>
      {isFareInMiles ? (
        <>
          <Collapsible title={translate('exchange-detail.your-exchange')} isExpanded>
            <ExchangeDetail />
          </Collapsible>
          <Collapsible title={translate('exchange-detail.your-pay')} isExpanded>
            <Content>{block}</Content>
          </Collapsible>
        </>
      ) : (
        block
      )}
    </KeyboardAvoidingViewHOC>
  );
}
