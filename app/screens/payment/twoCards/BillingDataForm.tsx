import type { Ref } from 'react';
import { useSelector, useStore } from 'react-redux';
import { object } from 'yup';
import { Container, Spacing } from '@/components/forms/Form.styles';
import { failuresOf } from '@/components/forms/failuresOf';
import { type FormHandle, useCheckedForm } from '@/components/forms/useCheckedForm';
import type { PayerFormValues } from '@/store/shopping/payments/slice';
import { getBookingValidationDetails } from '@/store/shopping/purchaseGeneration/selectors';
import type { RootState } from '@/store/types';
import { BillingAdress } from '../payer/BillingAdress';
import { billingAddressRules, emptyPayer, payerContext, taxPayerRules } from '../payer/payerRules';
import { sectionOf } from '../payer/section';
import { TaxPayer } from '../payer/TaxPayer';
import { StaticDocument } from './StaticDocument';

export type BillingValues = Pick<PayerFormValues, 'taxPayer' | 'billingAddress'>;

const rules = object({ taxPayer: taxPayerRules, billingAddress: billingAddressRules });
const empty: BillingValues = { taxPayer: emptyPayer.taxPayer, billingAddress: emptyPayer.billingAddress };

/** To whom the purchase is billed that two cards pay. */
export function BillingDataForm({ formRef }: { formRef: Ref<FormHandle<BillingValues>> }) {
  const { getState } = useStore<RootState>();
  const validationDetails = useSelector(getBookingValidationDetails);
  const { form } = useCheckedForm({
    initialValues: empty,
    validate: (values) => failuresOf(rules, values, payerContext(getState(), values)),
    ref: formRef,
  });

  return (
    <Container>
      <StaticDocument />
      <Spacing />
      <TaxPayer {...sectionOf(form, 'taxPayer', validationDetails)} />
      <Spacing />
      <BillingAdress {...sectionOf(form, 'billingAddress', validationDetails)} />
    </Container>
  );
}
