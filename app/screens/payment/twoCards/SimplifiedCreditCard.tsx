import type { Ref } from 'react';
import { useSelector, useStore } from 'react-redux';
import { Container, Spacing } from '@/components/forms/Form.styles';
import { failuresOf } from '@/components/forms/failuresOf';
import { getOnlyOneOptionOrEmpty } from '@/components/forms/fieldRules';
import { type FormHandle, useCheckedForm } from '@/components/forms/useCheckedForm';
import { CARDS_METHOD } from '@/config/payment';
import type { CardFormValues } from '@/store/shopping/payments/slice';
import { getBookingValidationDetails } from '@/store/shopping/purchaseGeneration/selectors';
import type { RootState } from '@/store/types';
import { CardNotices } from '../card/CardNotices';
import { CreditCard, useOfferedCards } from '../card/CreditCard';
import { getCleanValues } from '../card/cardNumber';
import { emptyCard, firstCardRules, secondCardRules } from '../card/cardRules';
import { cardContext } from '../card/paymentCard';
import { Documents } from '../payer/Documents';
import { emptyPayer, payerContext } from '../payer/payerRules';
import { sectionOf } from '../payer/section';
import { StaticDocument } from './StaticDocument';

/** The second card's form has an empty document: it belongs to the same person. */
export type OneOfTwoCards = Pick<CardFormValues, 'creditCard' | 'document'>;

interface Props {
  currentCard: number;
  formRef: Ref<FormHandle<OneOfTwoCards>>;
}

export function SimplifiedCreditCard({ currentCard, formRef }: Props) {
  const { getState } = useStore<RootState>();
  const validationDetails = useSelector(getBookingValidationDetails);
  const cardCode = getOnlyOneOptionOrEmpty(useOfferedCards(currentCard));
  const isFirst = currentCard === CARDS_METHOD.FIRST;
  const { form } = useCheckedForm<OneOfTwoCards>({
    initialValues: { creditCard: { ...emptyCard, cardCode }, document: emptyPayer.document },
    validate: (values) =>
      failuresOf(isFirst ? firstCardRules : secondCardRules, getCleanValues(values), {
        ...payerContext(getState(), values),
        ...cardContext(getState(), currentCard),
      }),
    ref: formRef,
  });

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
        testID="credit-card-form"
      />
      <Spacing />
      {isFirst ? <Documents {...sectionOf(form, 'document', validationDetails)} /> : <StaticDocument />}
    </Container>
  );
}
