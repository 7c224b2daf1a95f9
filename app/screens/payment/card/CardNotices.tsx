import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { Alert, AlertTypes } from '@/components/Alert';
import { openUrl } from '@/components/openUrl';
import { IconNames } from '@/config/icons';
import { paymentTypes } from '@/config/payment';
import { webLinks } from '@/config/webLinks';
import { noop } from '@/helpers/noop';
import { translate } from '@/i18n/translate';
import { getInterestFreeBINS } from '@/store/shopping/paymentOptions/selectors';
import { getSelectedPaymentOptions } from '@/store/shopping/payments/selectors';
import { updateSelectedPaymentOptions } from '@/store/shopping/payments/slice';
import { BIN_LENGTH } from './cardNumber';
import { betterFinancing } from './paymentCard';

const Notice = styled.View`
  margin-bottom: 10px;
`;

interface Props {
  currentCard: number;
  /** As it is typed. */
  number: string;
  /** What is wrong with it, shown or not. */
  numberError?: string;
}

/** Says when a card doesn't get the months that were chosen, or would get better ones. */
export function CardNotices({ currentCard, number, numberError }: Props) {
  const dispatch = useDispatch();
  const selection = useSelector(getSelectedPaymentOptions)[currentCard];
  const months = betterFinancing(useSelector(getInterestFreeBINS), selection, number);
  const chooseAgain = {
    button: translate('checkout.credit-card.number.wrong-bin.button'),
    onButtonPress: () => dispatch(updateSelectedPaymentOptions({ option: null }, currentCard)),
  };

  const isWrongBin =
    selection?.name === paymentTypes.INTEREST_FREE_INSTALLMENTS &&
    number.length >= BIN_LENGTH &&
    numberError === translate('form.card-number-wrong-bin');
  if (isWrongBin) {
    return (
      <Notice>
        <Alert
          type={AlertTypes.Error}
          iconName={IconNames.Alert}
          label={translate('checkout.credit-card.number.wrong-bin.message')}
          link={translate('checkout.credit-card.number.wrong-bin.link')}
          onLinkPress={() => openUrl(webLinks.FINANCING_CONDITIONS_URL).catch(noop)}
          {...chooseAgain}
        />
      </Notice>
    );
  }
  return months ? (
    <Notice>
      <Alert
        type={AlertTypes.Warning}
        iconName={IconNames.Info}
        label={translate('checkout.credit-card.number.better-finance.message')(months)}
        {...chooseAgain}
      />
    </Notice>
  ) : null;
}
