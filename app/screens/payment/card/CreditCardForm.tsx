import { useSelector, useStore } from 'react-redux';
import { Container, Spacing } from '@/components/forms/Form.styles';
import { failuresOf } from '@/components/forms/failuresOf';
import { getOnlyOneOptionOrEmpty } from '@/components/forms/fieldRules';
import { useCheckedForm } from '@/components/forms/useCheckedForm';
import { CARDS_METHOD } from '@/config/payment';
import { translate } from '@/i18n/translate';
import type { CardFormValues } from '@/store/shopping/payments/slice';
import { getBookingValidationDetails } from '@/store/shopping/purchaseGeneration/selectors';
import type { RootState } from '@/store/types';
import { BillingAdress } from '../payer/BillingAdress';
import { Documents } from '../payer/Documents';
import { emptyPayer, payerContext } from '../payer/payerRules';
import { SubmitButton } from '../payer/SubmitButton';
import { sectionOf } from '../payer/section';
import { TaxPayer } from '../payer/TaxPayer';
import { type Pay, wasUnsent } from '../purchaseEnd';
import { CardNotices } from './CardNotices';
import { CreditCard, useOfferedCards } from './CreditCard';
import { getCleanValues } from './cardNumber';
import { emptyCard, ValidationSchema } from './cardRules';
import { cardContext } from './paymentCard';

const card = CARDS_METHOD.FIRST;

/** One card, and who pays with it. */
export function CreditCardForm({ onSubmit }: { onSubmit: Pay<CardFormValues> }) {
  const { getState } = useStore<RootState>();
  const validationDetails = useSelector(getBookingValidationDetails);
  const cardCode = getOnlyOneOptionOrEmpty(useOfferedCards(card));
  const { form, isRefused, check, reset } = useCheckedForm<CardFormValues>({
    initialValues: { ...emptyPayer, creditCard: { ...emptyCard, cardCode } },
    // What the rules need to know comes from the store: a press may have changed it a moment ago.
    validate: (values) =>
      failuresOf(ValidationSchema, getCleanValues(values), {
        ...cardContext(getState(), card),
        ...payerContext(getState(), values),
      }),
  });

  const submit = async () => {
    const values = check();
    if (!values) return;
    const paying = onSubmit(getCleanValues(values));
    reset();
    // Who pays is still there after a purchase that was not sent. A card is not kept.
    if (await wasUnsent(paying)) form.setValues({ ...values, creditCard: { ...emptyCard, cardCode } });
  };

  return (
    <Container>
      <CardNotices
        currentCard={card}
        number={form.values.creditCard.number}
        numberError={form.errors.creditCard?.number}
      />
      <CreditCard
        {...sectionOf(form, 'creditCard', validationDetails)}
        currentCard={card}
        testID="credit-card"
      />
      <Spacing />
      <Documents {...sectionOf(form, 'document', validationDetails)} />
      <Spacing />
      <TaxPayer {...sectionOf(form, 'taxPayer', validationDetails)} />
      <Spacing />
      <BillingAdress {...sectionOf(form, 'billingAddress', validationDetails)} />
      <SubmitButton text={translate('label.finish-buying')} onPress={submit} isRefused={isRefused} />
    </Container>
  );
}
