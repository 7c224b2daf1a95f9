import { useSelector } from 'react-redux';
import { useFeatures } from '@/components/FeatureFlags';
import { IconNames } from '@/config/icons';
import { CARDS_METHOD, paymentTypes } from '@/config/payment';
import { translate } from '@/i18n/translate';
import { getAncillariesSummaryTotal } from '@/store/shopping/ancillaries/generationSelectors';
import { getFlightSummaryData, isFareInMiles } from '@/store/shopping/flightSummary/selectors';
import { normalizePaymentOptions } from '@/store/shopping/paymentOptions/selectors';
import { getSelectedPaymentOptions } from '@/store/shopping/payments/selectors';
import type { RootState } from '@/store/types';
import { CreditCardForm } from './card/CreditCardForm';
import { FixedInstallments } from './options/FixedInstallments';
import { OptionGrids } from './options/OptionGrids';
import { KindHeader, OptionHeader } from './options/OptionHeader';
import { SelectedPaymentOption } from './options/SelectedPaymentOption';
import { isComplete } from './options/selectionFor';
import type { PaymentBlockProps } from './PaymentScroll';

/** What one card pays: the extras' total has the fare in it during a checkout. */
const getAmountToPay = (state: RootState, milesExchange: boolean): number | undefined => {
  const summary = getFlightSummaryData(state);
  const inMiles = milesExchange && isFareInMiles(state);
  return getAncillariesSummaryTotal(state) || (inMiles ? summary?.totalCurrency : summary?.total);
};

/** Paying with one card: first how, then the card. */
export function SimplePaymentOptions({ onSubmit, scrollToTop, onRetry }: PaymentBlockProps) {
  const { miles_exchange } = useFeatures();
  const amount = useSelector((state: RootState) => getAmountToPay(state, miles_exchange));
  const groups = useSelector(normalizePaymentOptions);
  const selection = useSelector(getSelectedPaymentOptions)[CARDS_METHOD.FIRST];

  if (!selection) {
    return (
      <OptionGrids
        groups={groups}
        headerOf={(kind) => <KindHeader kind={kind} />}
        scrollToTop={scrollToTop}
        onRetry={onRetry}
      />
    );
  }
  return (
    <>
      <KindHeader kind={selection.name} />
      <SelectedPaymentOption />
      {selection.name === paymentTypes.FIXED_INSTALLMENTS && <FixedInstallments />}
      {isComplete(selection) && (
        <>
          <OptionHeader icon={IconNames.FormatList} title={translate('checkout.complete-payment-data')} />
          <CreditCardForm onSubmit={(values) => onSubmit({ ...values, amount })} />
        </>
      )}
    </>
  );
}
