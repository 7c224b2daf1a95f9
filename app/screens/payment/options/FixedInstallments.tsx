import { useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { DottedLine } from '@/components/DottedLine';
import { text, theme } from '@/components/theme';
import { CARDS_METHOD } from '@/config/payment';
import { priceText } from '@/helpers/formattedAmount';
import { translate } from '@/i18n/translate';
import { getCurrency } from '@/store/shopping/paymentOptions/selectors';
import { getSelectedPaymentOptions, mapFixedInstallmentsByIndex } from '@/store/shopping/payments/selectors';
import { updateSelectedPaymentOptions } from '@/store/shopping/payments/slice';
import { PaymentMethodImage } from './PaymentMethodImage';
import { usePaymentCurrency } from './usePaymentCurrency';

const List = styled.View.attrs({ accessibilityRole: 'radiogroup' })`
  row-gap: 8px;
  margin: 0 15px;
`;

const Plan = styled.TouchableOpacity.attrs({ accessibilityRole: 'radio', activeOpacity: 0.8 })<{
  $selected: boolean;
}>`
  row-gap: 6px;
  padding: 12px 15px;
  border: 1px solid ${({ theme: { colors }, $selected }) => ($selected ? colors.blue : colors.alto)};
  border-radius: 3px;
  background-color: ${({ theme: { colors }, $selected }) => ($selected ? colors.white : colors.concrete)};
`;

const Words = styled.Text`
  ${text('regular', 's16', 'doveGray')}
`;

const Strong = styled.Text`
  ${({ theme }) => theme.fonts.bold()}
`;

const Interest = styled.Text`
  ${text('italic', 's14', 'gray')}
`;

const Total = styled.Text`
  ${text('bold', 's16', 'doveGray')}
`;

/** The plans of the chosen card, each with what it costs in the end. */
export function FixedInstallments({ currentCard = CARDS_METHOD.FIRST }: { currentCard?: number }) {
  const dispatch = useDispatch();
  const plans = useSelector(useMemo(() => mapFixedInstallmentsByIndex(currentCard), [currentCard]));
  const selection = useSelector(getSelectedPaymentOptions)[currentCard];
  const currency = usePaymentCurrency(useSelector(getCurrency));
  const written = (amount?: number) => priceText(amount, currency);

  const choose = ({ bins, blockedBins, totalAmount = 0, ...plan }: (typeof plans)[number]) => {
    if (!selection) return;
    const { months, installmentAmount, interestRate, totalInterest } = plan;
    const installments = { months, installmentAmount, interestRate, totalInterest };
    const option = { ...selection, bins, blockedBins, currency, amount: totalAmount, installments };
    dispatch(updateSelectedPaymentOptions({ option }, currentCard));
  };

  return (
    <List>
      {plans.map((plan) => {
        const { months, issuer, interestRate, installmentAmount, totalInterest, totalAmount } = plan;
        const taken = selection?.installments;
        const isSelected = taken?.months === months && taken.interestRate === interestRate;
        return (
          <Plan
            key={`${months}-${issuer}-${interestRate}`}
            $selected={isSelected}
            accessibilityState={{ checked: isSelected }}
            onPress={() => choose(plan)}
            testID={`fixed-installments-${months}`}
          >
            <Words>
              <Strong>{months} </Strong>
              {translate('CHECKOUT_installments')(Number(months) > 1)}{' '}
              <Strong>{translate('CHECKOUT_fixedInstallments')} </Strong>
              {translate('label.of')} {written(installmentAmount)}
            </Words>
            {issuer && <PaymentMethodImage issuer={issuer} />}
            <Interest>
              {translate('label.interests')}: {written(totalInterest)} - TEA {interestRate}%
            </Interest>
            <DottedLine color={theme.colors.doveGray} />
            <Total>{translate('checkout.total-to-pay')(written(totalAmount))}</Total>
          </Plan>
        );
      })}
    </List>
  );
}
