import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { Icon } from '@/components/Icon';
import { text, theme } from '@/components/theme';
import { currencyTypes } from '@/config/currencies';
import { IconNames } from '@/config/icons';
import { paymentTypes } from '@/config/payment';
import { amountText } from '@/helpers/formattedAmount';
import { translate } from '@/i18n/translate';
import { getMultipleOptions, mapSelectedPaymentOption } from '@/store/shopping/payments/selectors';
import { PaymentMethodImage } from '../options/PaymentMethodImage';

const Frame = styled.View`
  row-gap: 10px;
  padding: 15px;
  border-radius: 3px;
  background-color: ${({ theme }) => theme.colors.alabaster};
`;

const Words = styled.Text`
  ${text('regular', 's16', 'doveGray')}
  flex-shrink: 1;
`;

const Strong = styled.Text`
  ${({ theme }) => theme.fonts.semiBold()}
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: 8px;
`;

/** How the first card pays. */
export function SelectedPaymentOptionBox() {
  const option = useSelector(mapSelectedPaymentOption);
  const areTwo = useSelector(getMultipleOptions);
  if (!option) return null;
  const { name, method, methodName, issuer, installments } = option;
  const months = Number(installments?.months);
  const isInMonths = months > 1;
  const interest = translate(
    name === paymentTypes.INTEREST_FREE_INSTALLMENTS ? 'checkout.without-interest' : 'checkout.with-interest',
  );
  const card = translate(
    name === paymentTypes.DEBIT_CARDS ? 'checkout.by-debit-card' : 'checkout.by-credit-card',
  );
  return (
    <Frame>
      <Words>
        {translate('checkout.pays-with')}{' '}
        <Strong>
          {card} {methodName}
        </Strong>
      </Words>
      <PaymentMethodImage method={method} issuer={issuer} />
      {months > 0 && (
        <Row>
          <Icon name={IconNames.CreditCard} size={20} color={theme.colors.doveGray} />
          <Words>
            <Strong>
              {`${months}  ${translate('CHECKOUT_installments')(isInMonths)} ${isInMonths ? `${interest} ` : ''}`}
            </Strong>
          </Words>
        </Row>
      )}
      {/* The offer spreads the whole price: of two cards, each pays a part of it. */}
      {isInMonths && !areTwo && (
        <Words>
          {translate('purchase-details.installments.amount')(
            currencyTypes.ARS,
            amountText(installments?.installmentAmount),
          )}
        </Words>
      )}
    </Frame>
  );
}
