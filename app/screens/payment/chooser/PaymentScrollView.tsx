import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { Collapsible } from '@/components/Collapsible';
import { translate } from '@/i18n/translate';
import { isFareInMiles } from '@/store/shopping/flightSummary/selectors';
import type { CardFormValues } from '@/store/shopping/payments/slice';
import { ExchangeDetail } from '../miles/ExchangeDetail';
import { type PaymentBlockProps, PaymentScroll } from '../PaymentScroll';
import { SimplePaymentOptions } from '../SimplePaymentOptions';
import { PaymentMethodChooser } from './PaymentMethodChooser';

/** One card, or two: the first card stands first. */
export type TripPaymentProps = PaymentBlockProps<CardFormValues | CardFormValues[]>;

const Content = styled.View`
  flex: 1;
  padding-bottom: 20px;
`;

/** How the traveller pays. A fare in miles leaves its money part, and that to one card. */
export function PaymentScrollView(payment: Omit<TripPaymentProps, 'scrollToTop'>) {
  const isInMiles = useSelector(isFareInMiles);
  const Block = isInMiles ? SimplePaymentOptions : PaymentMethodChooser;
  return (
    <PaymentScroll {...payment}>
      {(block) =>
        isInMiles ? (
          <>
            <Collapsible title={translate('exchange-detail.your-exchange')} isExpanded>
              <ExchangeDetail />
            </Collapsible>
            <Collapsible title={translate('exchange-detail.your-pay')} isExpanded>
              <Content>
                <Block {...block} />
              </Content>
            </Collapsible>
          </>
        ) : (
          <Block {...block} />
        )
      }
    </PaymentScroll>
  );
}
