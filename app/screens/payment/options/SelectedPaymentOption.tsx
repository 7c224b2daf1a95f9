import { useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { Link } from '@/components/Link';
import { text } from '@/components/theme';
import { CARDS_METHOD, paymentTypes } from '@/config/payment';
import { amountText, priceText } from '@/helpers/formattedAmount';
import { arrayUnique } from '@/helpers/lists';
import { translate } from '@/i18n/translate';
import {
  getMultipleOptions,
  getSelectedPaymentOptions,
  mapFixedInstallmentsByIndex,
} from '@/store/shopping/payments/selectors';
import { type PaymentSelection, resetOption } from '@/store/shopping/payments/slice';
import { PaymentMethodImage } from './PaymentMethodImage';
import { usePaymentCurrency } from './usePaymentCurrency';

interface Props {
  currentCard?: number;
  /** What this card pays, where two do. */
  amount?: number;
}

const Frame = styled.View`
  align-items: flex-start;
  row-gap: 10px;
  margin: 0 15px 15px;
  padding: 15px;
  border-radius: 3px;
  background-color: ${({ theme }) => theme.colors.alabaster};
`;

const Words = styled.Text`
  ${text('regular', 's16', 'doveGray')}
`;

const Strong = styled.Text`
  ${({ theme }) => theme.fonts.semiBold()}
`;

const { INTEREST_FREE_INSTALLMENTS, FIXED_INSTALLMENTS, DEBIT_CARDS } = paymentTypes;

function ChoiceLabel({
  selection,
  currentCard,
  amount,
  isShare,
}: {
  selection: PaymentSelection;
  currentCard: number;
  amount?: number;
  /** What the card pays in all its months together, not in each of them. */
  isShare: boolean;
}) {
  const { name, installments } = selection;
  const plans = useSelector(useMemo(() => mapFixedInstallmentsByIndex(currentCard), [currentCard]));
  const currency = usePaymentCurrency(selection.currency);
  if (name === FIXED_INSTALLMENTS) {
    return (
      <Words>
        <Strong>{arrayUnique(plans.map(({ months }) => months)).join(', ')} </Strong>
        {translate('checkout.fixed-fees')}
      </Words>
    );
  }
  if (name !== INTEREST_FREE_INSTALLMENTS && name !== DEBIT_CARDS) return null;
  const months = Number(installments?.months);
  const isPlural = months > 1;
  const isSpread = isShare && isPlural;
  const terms =
    isPlural && name === INTEREST_FREE_INSTALLMENTS ? `${translate('checkout.without-interest')} ` : '';
  return (
    <Words>
      {translate('label.you-selected')}{' '}
      <Strong>
        {installments?.months} {translate('CHECKOUT_installments')(isPlural)} {terms}
      </Strong>
      {(name === DEBIT_CARDS || Boolean(installments?.installmentAmount)) &&
        // The amount stays with its currency in one line.
        `${translate('label.of')} ${currency}\u00a0${amountText(isSpread ? Number(amount) / months : amount, currency)}`}
      {isSpread && `\n${translate('checkout.total-to-pay')(priceText(amount, currency))}`}
    </Words>
  );
}

/** How a card pays, and the way back to the other options. */
export function SelectedPaymentOption({ currentCard = CARDS_METHOD.FIRST, amount }: Props) {
  const dispatch = useDispatch();
  const selection = useSelector(getSelectedPaymentOptions)[currentCard];
  const areTwo = useSelector(getMultipleOptions);
  const ownAmount = selection?.installments?.installmentAmount || selection?.amount;

  return (
    <Frame>
      {selection && (
        <>
          <ChoiceLabel
            selection={selection}
            currentCard={currentCard}
            amount={areTwo ? amount : ownAmount}
            isShare={areTwo}
          />
          <PaymentMethodImage method={selection.method} issuer={selection.issuer} />
        </>
      )}
      <Link onPress={() => dispatch(resetOption(currentCard))} testID="change-payment-method">
        {translate('checkout.change-payment-method')}
      </Link>
    </Frame>
  );
}
