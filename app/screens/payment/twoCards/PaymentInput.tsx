import styled from 'styled-components/native';
import { TextInputField } from '@/components/forms/TextInputField';
import { text } from '@/components/theme';
import { currencyTitles } from '@/config/currencies';
import { translate } from '@/i18n/translate';
import type { amountProblem, Bounds } from './split';

interface Props extends Bounds {
  value: string;
  onChange: (typed: string) => void;
  problem: ReturnType<typeof amountProblem>;
}

const Frame = styled.View`
  row-gap: 4px;
  padding: 0 15px 15px;
`;

const Row = styled.View`
  flex-direction: row;
  align-items: flex-end;
  column-gap: 10px;
`;

const Currency = styled.Text`
  ${text('semiBold', 's16', 'doveGray')}
  padding-bottom: 10px;
`;

const Note = styled.Text<{ $invalid: boolean }>`
  ${({ theme }) => theme.fonts.regular()}
  font-size: ${({ theme }) => theme.sizes.s12};
  color: ${({ theme: { colors }, $invalid }) => ($invalid ? colors.monza : colors.gray)};
`;

const Strong = styled.Text`
  ${({ theme }) => theme.fonts.bold()}
`;

function Limits({ problem, minAmount, maxAmount }: Pick<Props, 'problem' | keyof Bounds>) {
  if (!problem) {
    return (
      <Note $invalid={false}>
        {translate('multiple-payment.minimum-amount-to-pay')}
        <Strong>${minAmount}</Strong>
      </Note>
    );
  }
  if (problem === 'unreadable') return <Note $invalid>{translate('errorMessages.incorrect-amount')}</Note>;
  return (
    <Note $invalid accessibilityLiveRegion="polite">
      {translate(problem === 'above' ? 'errorMessages.higher-maximum' : 'errorMessages.below-minimum')}
      <Strong>{problem === 'above' ? maxAmount : minAmount}</Strong>
      {problem === 'below' && translate('errorMessages.taxes-and-extras')}
    </Note>
  );
}

/** What the first of two cards pays. */
export const PaymentInput = ({ value, onChange, ...limits }: Props) => (
  <Frame>
    <Row>
      <Currency>{currencyTitles.ARS}</Currency>
      <TextInputField
        style={{ flex: 1 }}
        name="firstAmount"
        accessibilityLabel={translate('multiple-payment.first-method')}
        keyboardType="decimal-pad"
        value={value}
        onChangeText={onChange}
        testID="prefix-input-id"
      />
    </Row>
    <Limits {...limits} />
  </Frame>
);
