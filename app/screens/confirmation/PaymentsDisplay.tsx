import { Fragment } from 'react';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { DottedLine } from '@/components/DottedLine';
import { currencyTypes, isMiles } from '@/config/currencies';
import { IconNames } from '@/config/icons';
import { numberWithDotAndTwoDecimals } from '@/helpers/numbers';
import { translate } from '@/i18n/translate';
import { PaymentMethodImage } from '@/screens/payment/options/PaymentMethodImage';
import { getBookingPayment } from '@/store/postbooking/booking/payments';
import { isMercadoPagoPayment } from '@/store/shopping/payments/selectors';
import { getPurchaseMultiplePayments } from '@/store/shopping/purchaseGeneration/selectors';
import {
  getPurchaseMercadoPagoData,
  getPurchaseMercadoPagoPayments,
} from '@/store/shopping/purchaseMercadoPago';
import { PaymentInfoLabel, TaxCreditCertificate } from './PaymentInfo';
import { PurchaseCard } from './PurchaseCard';

const MainContainer = styled.View``;

const Payment = styled.View.attrs({ testID: 'payment-component-id' })`
  row-gap: 4px;
`;

const LineWrapper = styled.View`
  margin: 8px 0;
`;

function ProviderPayments() {
  const confirmed = useSelector(getPurchaseMercadoPagoPayments);
  const answer = useSelector(getPurchaseMercadoPagoData);
  const stored = useSelector(getBookingPayment);
  const payments = answer && !answer.payments ? stored : confirmed;
  return (
    <PurchaseCard
      title={translate('purchase-confirmation.mercado-pago.title-card')}
      headerIcon={IconNames.PhoneWallet}
    >
      <MainContainer>
        {payments.map(({ paymentCode, authorizationCode, currency, price }) => (
          <Payment key={authorizationCode}>
            <PaymentMethodImage method={paymentCode} withBorder={false} />
            <PaymentInfoLabel
              label={translate('purchase-confirmation.mercado-pago.operation-number')}
              value={authorizationCode}
            />
            <PaymentInfoLabel
              label={translate('purchase-confirmation.mercado-pago.amount')}
              value={`${currency ?? currencyTypes.ARS} ${numberWithDotAndTwoDecimals(price)}`}
            />
            <TaxCreditCertificate />
          </Payment>
        ))}
      </MainContainer>
    </PurchaseCard>
  );
}

function CardPayments() {
  const payments = useSelector(getPurchaseMultiplePayments).filter(({ currency }) => !isMiles(currency));
  return (
    <PurchaseCard
      title={translate(
        payments.length > 1
          ? 'purchase-confirmation.multiple-payment'
          : 'purchase-confirmation.single-payment',
      )}
      headerIcon={IconNames.CreditCard}
      iconSize={12}
    >
      <MainContainer>
        {payments.map(({ paymentCode, cardMask, currency, price }, index) => (
          <Fragment key={`${cardMask} ${price}`}>
            {index > 0 && (
              <LineWrapper>
                <DottedLine />
              </LineWrapper>
            )}
            <Payment>
              <PaymentMethodImage method={paymentCode} withBorder={false} />
              <PaymentInfoLabel label={translate('purchase-confirmation.number')} value={cardMask} />
              <PaymentInfoLabel
                label={translate('purchase-confirmation.amount')}
                value={`${currency ?? currencyTypes.ARS} ${price}`}
              />
            </Payment>
          </Fragment>
        ))}
        {payments.length > 0 && <TaxCreditCertificate />}
      </MainContainer>
    </PurchaseCard>
  );
}

/** How the purchase was paid. Miles have a card of their own. */
export const PaymentsDisplay = () =>
  useSelector(isMercadoPagoPayment) ? <ProviderPayments /> : <CardPayments />;
