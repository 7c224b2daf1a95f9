import { useFormik } from 'formik';
import { useRef } from 'react';
import { useSelector, useStore } from 'react-redux';
import { Button } from '@/components/Button';
import { ButtonWrapper, Container, Spacing } from '@/components/forms/Form.styles';
import { getOnlyOneOptionOrEmpty } from '@/components/forms/fieldRules';
import { formErrors } from '@/components/forms/formErrors';
import { CARDS_METHOD } from '@/config/payment';
import { translate } from '@/i18n/translate';
import type { CardFormValues } from '@/store/shopping/payments/slice';
import { getBookingValidationDetails } from '@/store/shopping/purchaseGeneration/selectors';
import type { RootState } from '@/store/types';
import { BillingAdress } from '../payer/BillingAdress';
import { Documents } from '../payer/Documents';
import { emptyPayer, payerContext } from '../payer/payerRules';
import { sectionOf } from '../payer/section';
import { TaxPayer } from '../payer/TaxPayer';
import { CardNotices } from './CardNotices';
import { CreditCard, useOfferedCards } from './CreditCard';
import { getCleanValues } from './cardNumber';
import { emptyCard, ValidationSchema } from './cardRules';
import { cardContext } from './paymentCard';

interface Props {
  currentCard?: number;
  onSubmit: (values: CardFormValues) => void;
}

/** One card, and who pays with it. */
export function CreditCardForm({ currentCard = CARDS_METHOD.FIRST, onSubmit }: Props) {
  const { getState } = useStore<RootState>();
  const validationDetails = useSelector(getBookingValidationDetails);
  const cards = useOfferedCards(currentCard);
  const form = useFormik<CardFormValues>({
    initialValues: { ...emptyPayer, creditCard: { ...emptyCard, cardCode: getOnlyOneOptionOrEmpty(cards) } },
    enableReinitialize: true,
    // What the rules need to know comes from the store: a press may have changed it a moment ago.
    validate: (values) =>
      formErrors(ValidationSchema, getCleanValues(values), {
        ...cardContext(getState(), currentCard),
        ...payerContext(getState(), values),
      }),
    onSubmit: (values, { resetForm }) => {
      onSubmit(getCleanValues(values));
      resetForm();
    },
  });

  const isChecking = useRef(false);
  const submit = async () => {
    if (isChecking.current) return;
    isChecking.current = true;
    await form.submitForm();
    isChecking.current = false;
  };

  return (
    <Container>
      <CardNotices
        currentCard={currentCard}
        number={form.values.creditCard.number}
        numberError={form.errors.creditCard?.number}
      />
      <CreditCard
        {...sectionOf(form, 'creditCard', validationDetails)}
        currentCard={currentCard}
        testID="credit-card"
      />
      <Spacing />
      <Documents {...sectionOf(form, 'document', validationDetails)} />
      <Spacing />
      <TaxPayer {...sectionOf(form, 'taxPayer', validationDetails)} />
      <Spacing />
      <BillingAdress {...sectionOf(form, 'billingAddress', validationDetails)} />
      <ButtonWrapper>
        <Button primary text={translate('label.finish-buying')} onPress={submit} testID="submit-button" />
      </ButtonWrapper>
    </Container>
  );
}
