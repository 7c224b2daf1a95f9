import { useFormik } from 'formik';
import { type Ref, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import styled from 'styled-components/native';
import { DropdownComponent } from '@/components/forms/DropdownComponent';
import { Container, Spacing } from '@/components/forms/Form.styles';
import { failuresOf } from '@/components/forms/failuresOf';
import { checkValidationErrorByKey } from '@/components/forms/fieldRules';
import { formField } from '@/components/forms/formField';
import { Input } from '@/components/forms/Input';
import { RadioGroup } from '@/components/forms/RadioGroup';
import { translate } from '@/i18n/translate';
import { getCountriesAreaCodesWithIsoCode } from '@/store/shopping/catalogs/countries';
import {
  type ContactFormValues,
  getContactInformation,
  isSaved,
  updateContactInformationFormValues,
} from '@/store/shopping/passengersData';
import type { ValidationErrors } from '@/store/shopping/serverValidationErrors';
import type { RootState } from '@/store/types';
import { type FormHandle, useFormHandle } from '../useFormHandle';
import { emptyContact, ValidationSchema } from './contactSchema';

export const LabelText = styled.Text<{ $error: boolean }>`
  ${({ theme }) => theme.fonts.regular()}
  font-size: ${({ theme }) => theme.size(12)};
  margin-bottom: ${({ theme }) => theme.size(20)};
  text-align: left;
  color: ${({ theme, $error }) => ($error ? theme.colors.monza : theme.colors.blue)};
`;

const phoneTypes = [
  { label: translate('form.phones.mobile'), value: 'mobile' },
  { label: translate('form.phones.home'), value: 'home' },
];

interface Props {
  validationDetails: ValidationErrors;
  ref?: Ref<FormHandle>;
}

/** Where the airline writes and calls about the trip. */
export function ContactInformation({ validationDetails, ref }: Props) {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const countries = useSelector(getCountriesAreaCodesWithIsoCode);
  const [initialValues] = useState((): ContactFormValues => {
    const stored = getContactInformation(getState());
    return isSaved(stored) ? stored : emptyContact();
  });
  const form = useFormik({
    initialValues,
    validate: (values) => ({
      // Without a dialling code nobody can be called.
      ...(!countries.some(({ code, areaCode }) => areaCode && code === values.countryCode[0]) && {
        countryCode: translate('form.country-code-required'),
      }),
      ...failuresOf(ValidationSchema, values),
    }),
    onSubmit: (values) => {
      dispatch(updateContactInformationFormValues(values));
    },
  });
  useFormHandle(ref, form);

  const phone = 'contactInformation.phones[0]';
  const email = formField(form, 'email');
  const number = formField(form, 'number', { validationDetails, key: `${phone}.number` });

  return (
    <Container testID="contact-information-form">
      <Input
        {...email}
        error={checkValidationErrorByKey(validationDetails, 'contactInformation.emails') || email.error}
        label={translate('form.email')}
        autoCapitalize="none"
        autoComplete="email"
        autoCorrect={false}
        keyboardType="email-address"
        testID="reservation-email-input"
      />
      <Spacing />
      <Input
        {...formField(form, 'confirmationEmail')}
        label={translate('form.confirmation-email')}
        autoCapitalize="none"
        autoComplete="email"
        autoCorrect={false}
        keyboardType="email-address"
        testID="reservation-confirmation-email-input"
      />
      <Spacing />
      <LabelText $error={Boolean(form.touched.number && form.errors.number)}>
        {translate('form.phone-type')}
      </LabelText>
      <RadioGroup
        options={phoneTypes}
        selected={{ value: form.values.type[0] }}
        onOptionSelected={({ value }) => form.setFieldValue('type', [value])}
      />
      <Spacing />
      <DropdownComponent
        label={translate('form.country-code')}
        placeholder={translate('form.country-code')}
        isSearchable
        searchPlaceholder={translate('form.country-code-placeholder')}
        options={countries}
        value={form.values.countryCode}
        onOptionSelected={(codes) => form.setFieldValue('countryCode', codes)}
        error={formField(form, 'countryCode').error}
        testID="reservation-country-code"
      />
      <Spacing />
      <Input
        {...formField(form, 'areaCode', { validationDetails, key: `${phone}.areaCode` })}
        label={translate('form.area-code')}
        keyboardType="number-pad"
        testID="reservation-area-code-input"
      />
      <Spacing />
      <Input
        {...number}
        label={translate('form.number')}
        keyboardType="number-pad"
        testID="reservation-phone-number-input"
      />
    </Container>
  );
}
