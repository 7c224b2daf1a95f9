import { type Ref, useContext, useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { Footer } from '@/components/forms/Form.styles';
import type { FormHandle } from '@/components/forms/useCheckedForm';
import { text } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { CARDS_METHOD, paymentTypes } from '@/config/payment';
import { amountText } from '@/helpers/formattedAmount';
import { round } from '@/helpers/numbers';
import { type TextKey, translate } from '@/i18n/translate';
import {
  getPaymentOptions,
  normalizeMultiplePaymentOptions,
} from '@/store/shopping/paymentOptions/selectors';
import { getSelectedPaymentOptions } from '@/store/shopping/payments/selectors';
import type { CardFormValues, PaymentSelection } from '@/store/shopping/payments/slice';
import { getCleanValues } from '../card/cardNumber';
import { emptyCard } from '../card/cardRules';
import { FixedInstallments } from '../options/FixedInstallments';
import { OptionGrids } from '../options/OptionGrids';
import { OptionHeader, titleOfKind } from '../options/OptionHeader';
import { SelectedPaymentOption } from '../options/SelectedPaymentOption';
import { isComplete } from '../options/selectionFor';
import type { PaymentBlockProps } from '../PaymentScroll';
import { DocumentDataContext, defaultDataContext } from '../payer/DocumentData';
import { SubmitButton } from '../payer/SubmitButton';
import { wasUnsent } from '../purchaseEnd';
import { BillingDataForm, type BillingValues } from './BillingDataForm';
import { PaymentInput } from './PaymentInput';
import { type OneOfTwoCards, SimplifiedCreditCard } from './SimplifiedCreditCard';
import { amountProblem, getSplitMinimum, getSplitTotal, MIN_PAYMENT_CONSTRAINT, readAmount } from './split';

const { FIRST, SECOND } = CARDS_METHOD;

const Kind = styled.Text`
  ${text('semiBold', 's14', 'doveGray')}
  margin: 15px 15px 8px;
`;

const Share = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  justify-content: space-between;
  column-gap: 10px;
  margin: 0 15px 10px;
  padding: 12px 15px;
  border-radius: 3px;
  background-color: ${({ theme }) => theme.colors.concrete};
`;

const ShareTitle = styled.Text`
  ${text('semiBold', 's16', 'blue')}
`;

const ShareAmount = styled.Text`
  ${text('bold', 's16', 'blue')}
`;

const PaymentBox = ({ amount }: { amount: number }) => (
  <Share>
    <ShareTitle>{translate('multiple-payment.total-payment')}</ShareTitle>
    <ShareAmount>${amountText(amount)}</ShareAmount>
  </Share>
);

interface ChosenProps {
  selection: PaymentSelection;
  currentCard: number;
  amount: number;
  formRef: Ref<FormHandle<OneOfTwoCards>>;
}

const ChosenCard = ({ selection, currentCard, amount, formRef }: ChosenProps) => (
  <>
    <SelectedPaymentOption currentCard={currentCard} amount={amount} />
    {selection.name === paymentTypes.FIXED_INSTALLMENTS && <FixedInstallments currentCard={currentCard} />}
    {isComplete(selection) && <SimplifiedCreditCard currentCard={currentCard} formRef={formRef} />}
  </>
);

const CardHeader = ({ title, subtitle }: { title: TextKey; subtitle: TextKey }) => (
  <OptionHeader icon={IconNames.CreditCard} title={translate(title)} subtitle={translate(subtitle)} />
);

/** What the first card pays, as it is typed: the least that it can, until then and after a choice was taken back. */
function useFirstAmount(minimum: number, choices: number) {
  const [typed, setTyped] = useState<string>();
  const before = useRef(choices);
  useEffect(() => {
    if (choices < before.current) setTyped(undefined);
    before.current = choices;
  }, [choices]);
  return [typed ?? String(minimum), setTyped, typed !== undefined] as const;
}

/** Paying with two cards of the same person. */
export function MultiplePaymentOptions({
  onSubmit,
  scrollToTop,
  onRetry,
}: PaymentBlockProps<CardFormValues[]>) {
  const [first, second] = useSelector(getSelectedPaymentOptions);
  // The options for two cards outlive a request that failed: they are for another price.
  const offered = useSelector(normalizeMultiplePaymentOptions);
  const groups = useSelector(getPaymentOptions) && offered;
  const total = useSelector(getSplitTotal);
  const minAmount = useSelector(getSplitMinimum);
  const [, setDocument] = useContext(DocumentDataContext);

  const bounds = { minAmount, maxAmount: round(total - MIN_PAYMENT_CONSTRAINT, 2) };
  const [typed, setTyped, isTyped] = useFirstAmount(minAmount, [first, second].filter(Boolean).length);
  const problem = isTyped ? amountProblem(typed, bounds) : undefined;
  const firstAmount = readAmount(typed);
  const secondAmount = round(total - (firstAmount || 0), 2);

  const [isRefused, setRefused] = useState(false);
  const firstForm = useRef<FormHandle<OneOfTwoCards>>(null);
  const secondForm = useRef<FormHandle<OneOfTwoCards>>(null);
  const billingForm = useRef<FormHandle<BillingValues>>(null);

  const submit = async () => {
    const forms = [firstForm.current, secondForm.current, billingForm.current] as const;
    // All of them are asked: each shows what it lacks.
    const firstCard = forms[0]?.check();
    const secondCard = forms[1]?.check();
    const billing = forms[2]?.check();
    const isReady = firstCard && secondCard && billing && !problem && secondAmount > 0;
    setRefused(!isReady);
    if (!isReady) return;
    const { document } = firstCard;
    const paying = onSubmit([
      { ...getCleanValues(firstCard), ...billing, amount: firstAmount },
      { ...getCleanValues(secondCard), ...billing, document, amount: secondAmount },
    ]);
    setDocument(defaultDataContext);
    for (const form of forms) form?.reset();
    if (await wasUnsent(paying)) {
      const { cardCode } = firstCard.creditCard;
      forms[0]?.fill({ document, creditCard: { ...emptyCard, cardCode } });
      setDocument(document);
      forms[2]?.fill(billing);
    }
  };

  const grids = (currentCard: number) => (
    <OptionGrids
      groups={groups}
      headerOf={(kind) => <Kind>{translate(titleOfKind(kind))}</Kind>}
      currentCard={currentCard}
      scrollToTop={scrollToTop}
      onRetry={onRetry}
    />
  );

  return (
    <>
      <CardHeader
        title="multiple-payment.first-method"
        subtitle={
          first
            ? 'checkout.select-your-card-and-complete-the-payment-information'
            : 'multiple-payment.choose-amount'
        }
      />
      {first ? (
        <>
          <PaymentInput {...bounds} value={typed} onChange={setTyped} problem={problem} />
          <ChosenCard selection={first} currentCard={FIRST} amount={firstAmount || 0} formRef={firstForm} />
        </>
      ) : (
        grids(FIRST)
      )}

      <CardHeader
        title="multiple-payment.second-method"
        subtitle={second ? 'multiple-payment.same-payer-reminder' : 'multiple-payment.select-and-complete'}
      />
      {second ? (
        <ChosenCard selection={second} currentCard={SECOND} amount={secondAmount} formRef={secondForm} />
      ) : (
        <>
          {first && <PaymentBox amount={secondAmount} />}
          {/* One notice is enough where there is nothing to choose from. */}
          {(first || groups) && grids(SECOND)}
        </>
      )}

      {first && second && (
        <>
          <OptionHeader
            icon={IconNames.Receipt}
            title={translate('multiple-payment.billing')}
            subtitle={translate('multiple-payment.complete-billing-data')}
          />
          <BillingDataForm formRef={billingForm} />
        </>
      )}
      <Footer>
        <SubmitButton text={translate('label.finish-buying')} onPress={submit} isRefused={isRefused} />
      </Footer>
    </>
  );
}
