import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { text } from '@/components/theme';
import { currencyTitles, currencyTypes, isMiles } from '@/config/currencies';
import { amountText } from '@/helpers/formattedAmount';
import { numberWithDot, round } from '@/helpers/numbers';
import { translate } from '@/i18n/translate';
import { getBookingTotalPrice } from '@/store/postbooking/booking/payments';
import { isMercadoPagoPayment } from '@/store/shopping/payments/selectors';
import * as purchase from '@/store/shopping/purchaseGeneration/selectors';
import {
  getPurchaseMultiplePayments,
  getPurchasePaymentCurrency,
  getPurchasePaymentInstallment,
} from '@/store/shopping/purchaseGeneration/selectors';
import { getPurchaseMercadoPagoTotalPrice } from '@/store/shopping/purchaseMercadoPago';

const Wrapper = styled.View`
  padding: 15px;
  row-gap: 6px;
`;

const Row = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: baseline;
  justify-content: space-between;
  column-gap: 10px;
`;

const Text = styled.Text`
  ${text('regular', 's14', 'doveGray')}
`;

const Amount = styled.Text`
  ${text('semiBold', 's18', 'doveGray')}
`;

const Installment = styled.Text`
  ${text('italic', 's14', 'doveGray')}
  text-align: right;
`;

/** Two cards share a price; miles and money don't add up. */
function usePaid(currency: string) {
  const payments = useSelector(getPurchaseMultiplePayments).filter(
    (payment) => (payment.currency ?? currencyTypes.ARS) === currency,
  );
  const price = payments.reduce((total, payment) => total + payment.price, 0);
  return { price: round(price, 2), withTwoCards: payments.length > 1 };
}

/** What the purchase cost in the end, and how it was paid. */
export function PurchasePrice() {
  const isAtProvider = useSelector(isMercadoPagoPayment);
  const atProvider = useSelector(getPurchaseMercadoPagoTotalPrice);
  const ofBooking = useSelector(getBookingTotalPrice);
  const currency = useSelector(getPurchasePaymentCurrency);
  const { price: paid, withTwoCards } = usePaid(currency);
  const typeName = useSelector(purchase.getPaymentTypeName);
  const codeName = useSelector(purchase.getPaymentCodeName);
  const installment = useSelector(getPurchasePaymentInstallment);

  const word = isMiles(currency) ? currencyTitles.MILES : currency;
  const ofCards = withTwoCards
    ? translate('label.two-cards')
    : typeName && codeName && `${typeName} ${codeName}`;
  const method = isAtProvider
    ? translate('checkout.mercado-pago.payment-method.mercado-pago.label')
    : ofCards;

  return (
    <Wrapper>
      <Row>
        <Text>{translate('purchase-details.final-full-price')}</Text>
        <Text>
          {`${isAtProvider ? currencyTitles.ARS : word} `}
          <Amount>{amountText(isAtProvider ? atProvider || ofBooking : paid, currency)}</Amount>
        </Text>
      </Row>
      {method !== '' && (
        <Row>
          <Text>{translate('purchase-details.paid-with')}</Text>
          <Text>{method}</Text>
        </Row>
      )}
      {/* Each of two cards has its own months. */}
      {!withTwoCards && Boolean(installment?.numberOfInstallments) && (
        <>
          <Installment>
            {translate('purchase-details.installments.number')(
              installment?.numberOfInstallments ?? 0,
              installment?.interestRate ? numberWithDot(installment.interestRate) : null,
            )}
          </Installment>
          <Installment>
            {translate('purchase-details.installments.amount')(
              currency,
              amountText(installment?.installmentAmount),
            )}
          </Installment>
        </>
      )}
    </Wrapper>
  );
}
