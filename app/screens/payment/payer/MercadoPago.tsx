import { useSelector, useStore } from 'react-redux';
import { Container, Spacing } from '@/components/forms/Form.styles';
import { failuresOf } from '@/components/forms/failuresOf';
import { useCheckedForm } from '@/components/forms/useCheckedForm';
import { translate } from '@/i18n/translate';
import type { PayerFormValues } from '@/store/shopping/payments/slice';
import { getBookingValidationDetails } from '@/store/shopping/purchaseGeneration/selectors';
import type { RootState } from '@/store/types';
import { type Pay, wasUnsent } from '../purchaseEnd';
import { BillingAdress } from './BillingAdress';
import { Documents } from './Documents';
import { emptyPayer, payerContext, payerRules } from './payerRules';
import { SubmitButton } from './SubmitButton';
import { sectionOf } from './section';
import { TaxPayer } from './TaxPayer';

/** Who pays, where the provider asks for the rest on its own page. */
export function MercadoPago({ onSubmit }: { onSubmit: Pay<PayerFormValues> }) {
  const { getState } = useStore<RootState>();
  const validationDetails = useSelector(getBookingValidationDetails);
  const { form, isRefused, check, reset } = useCheckedForm({
    initialValues: emptyPayer,
    validate: (values) => failuresOf(payerRules, values, payerContext(getState(), values)),
  });

  const submit = async () => {
    const values = check();
    if (!values) return;
    const paying = onSubmit(values);
    reset();
    if (await wasUnsent(paying)) form.setValues(values);
  };

  return (
    <Container>
      <Spacing />
      <Documents {...sectionOf(form, 'document', validationDetails)} />
      <Spacing />
      <BillingAdress {...sectionOf(form, 'billingAddress', validationDetails)} fillsInOnOpening />
      <Spacing />
      <TaxPayer {...sectionOf(form, 'taxPayer', validationDetails)} />
      <SubmitButton text={translate('label.next')} onPress={submit} isRefused={isRefused} />
    </Container>
  );
}
