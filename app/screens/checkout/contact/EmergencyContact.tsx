import { type Ref, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { Container, Spacing } from '@/components/forms/Form.styles';
import { failuresOf } from '@/components/forms/failuresOf';
import { formField } from '@/components/forms/formField';
import { Input } from '@/components/forms/Input';
import { type FormHandle, useCheckedForm } from '@/components/forms/useCheckedForm';
import { translate } from '@/i18n/translate';
import { getCountriesAreaCodes } from '@/store/shopping/catalogs/countries';
import {
  type EmergencyContactFormValues,
  getEmergencyContact,
  isSaved,
  updateEmergencyContactFormValues,
} from '@/store/shopping/passengersData';
import type { ValidationErrors } from '@/store/shopping/serverValidationErrors';
import type { RootState } from '@/store/types';
import { emptyEmergencyContact, ValidationSchema } from './emergencySchema';
import { SelectableCountryCodeList } from './SelectableCountryCodeList';

interface Props {
  validationDetails: ValidationErrors;
  ref?: Ref<FormHandle<EmergencyContactFormValues>>;
}

/** Somebody who doesn't travel along. */
export function EmergencyContact({ validationDetails, ref }: Props) {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const [initialValues] = useState((): EmergencyContactFormValues => {
    const stored = getEmergencyContact(getState());
    return isSaved(stored) ? stored : emptyEmergencyContact();
  });
  const { form } = useCheckedForm({
    initialValues,
    validate: (values) => failuresOf(ValidationSchema, values),
    ref,
    store: (values) => dispatch(updateEmergencyContactFormValues(values)),
  });

  const field = (name: keyof EmergencyContactFormValues) => ({
    ...formField(form, name, { validationDetails, key: `emergencyContact.${name}` }),
    testID: `emergency-contact-${name}`,
  });

  return (
    <Container testID="emergency-contact-form">
      <Input {...field('name')} label={translate('form.emergency-contact-name')} />
      <Spacing />
      <Input {...field('relationship')} label={translate('form.relationship')} />
      <Spacing />
      <SelectableCountryCodeList
        value={form.values.country}
        options={useSelector(getCountriesAreaCodes)}
        onOptionSelected={(codes) => form.setFieldValue('country', codes)}
        testID="emergency-contact-country"
      />
      <Spacing />
      <Input {...field('areaCode')} label={translate('form.area-code')} keyboardType="number-pad" />
      <Spacing />
      <Input {...field('phone')} label={translate('form.number')} keyboardType="number-pad" />
    </Container>
  );
}
