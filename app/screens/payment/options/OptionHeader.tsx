import styled from 'styled-components/native';
import { Icon } from '@/components/Icon';
import { text } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { paymentTypes } from '@/config/payment';
import { type TextKey, translate } from '@/i18n/translate';
import { isCard, isCredit } from './selectionFor';

interface Props {
  icon: string;
  title: string;
  subtitle?: string;
}

const Frame = styled.View`
  row-gap: 4px;
  padding: 20px 15px 10px;
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: 10px;
`;

const Title = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's16', 'blue')}
  flex-shrink: 1;
`;

const Subtitle = styled.Text`
  ${text('regular', 's14', 'doveGray')}
`;

/** Over each step of a payment. */
export const OptionHeader = ({ icon, title, subtitle }: Props) => (
  <Frame>
    <Row>
      <Icon name={icon} size={20} />
      <Title>{title}</Title>
    </Row>
    {subtitle && <Subtitle>{subtitle}</Subtitle>}
  </Frame>
);

export function titleOfKind(kind?: string): TextKey {
  if (isCredit(kind)) return 'checkout.pay-with-credit-card';
  return kind === paymentTypes.DEBIT_CARDS ? 'checkout.pay-with-debit-card' : 'checkout.pay-with-cash';
}

/** The header of a kind of payment: credit cards, debit cards, or anything else. */
export const KindHeader = ({ kind }: { kind?: string }) => (
  <OptionHeader
    icon={isCard(kind) ? IconNames.CreditCard : IconNames.Cash}
    title={translate(titleOfKind(kind))}
    subtitle={
      isCredit(kind) ? translate('checkout.select-your-card-and-complete-the-payment-information') : undefined
    }
  />
);
