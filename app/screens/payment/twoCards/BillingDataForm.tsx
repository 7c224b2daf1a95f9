import { type Ref, useImperativeHandle } from 'react';
import { useSelector, useStore } from 'react-redux';
import { object } from 'yup';
import { Container, Spacing } from '@/components/forms/Form.styles';
import { failuresOf } from '@/components/forms/failuresOf';
import type { PayerFormValues } from '@/store/shopping/payments/slice';
import { getBookingValidationDetails } from '@/store/shopping/purchaseGeneration/selectors';
import type { RootState } from '@/store/types';
import { BillingAdress } from '../payer/BillingAdress';
import { billingAddressRules, emptyPayer, payerContext, taxPayerRules } from '../payer/payerRules';
import { sectionOf } from '../payer/section';
import { TaxPayer } from '../payer/TaxPayer';
import { type FormHandle, useCheckedForm } from '../payer/useCheckedForm';
import { StaticDocument } from './StaticDocument';

export type BillingValues = Pick<PayerFormValues, 'taxPayer' | 'billingAddress'>;

const rules = object({ taxPayer: taxPayerRules, billingAddress: billingAddressRules });
const empty: BillingValues = { taxPayer: emptyPayer.taxPayer, billingAddress: emptyPayer.billingAddress };

/** To whom the purchase is billed that two cards pay. */
export function BillingDataForm({ formRef }: { formRef: Ref<FormHandle<BillingValues>> }) {
  const { getState } = useStore<RootState>();
  const validationDetails = useSelector(getBookingValidationDetails);
  const { form, ...handle } = useCheckedForm(empty, (values) =>
    failuresOf(rules, values, payerContext(getState(), values)),
  );
  useImperativeHandle(formRef, () => handle);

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
