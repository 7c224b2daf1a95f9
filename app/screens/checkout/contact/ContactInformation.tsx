import { type Ref, type RefObject, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import styled from 'styled-components/native';
import { DropdownComponent } from '@/components/forms/DropdownComponent';
import { Container, Spacing } from '@/components/forms/Form.styles';
import { failuresOf } from '@/components/forms/failuresOf';
import { checkValidationErrorByKey } from '@/components/forms/fieldRules';
import { formField } from '@/components/forms/formField';
import { Input } from '@/components/forms/Input';
import { RadioGroup } from '@/components/forms/RadioGroup';
import { type FormHandle, useCheckedForm } from '@/components/forms/useCheckedForm';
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
  /** How far down the first part with a refused field begins. */
  refusedTop: RefObject<number>;
  ref?: Ref<FormHandle<ContactFormValues>>;
}

/** Where the airline writes and calls about the trip. */
export function ContactInformation({ validationDetails, refusedTop, ref }: Props) {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const countries = useSelector(getCountriesAreaCodesWithIsoCode);
  const [initialValues] = useState((): ContactFormValues => {
    const stored = getContactInformation(getState());
    return isSaved(stored) ? stored : emptyContact();
  });
  const { form } = useCheckedForm({
    initialValues,
    validate: (values) => ({
      // Without a dialling code nobody can be called.
      ...(!countries.some(({ code, areaCode }) => areaCode && code === values.countryCode[0]) && {
        countryCode: translate('form.country-code-required'),
      }),
      ...failuresOf(ValidationSchema, values),
    }),
    ref,
    store: (values) => dispatch(updateContactInformationFormValues(values)),
  });

  const phone = 'contactInformation.phones[0]';
  const email = formField(form, 'email');
  const confirmation = formField(form, 'confirmationEmail');
  const wasSent = useSelector(getContactInformation).email === form.values.email;
  const emailError =
    (wasSent && checkValidationErrorByKey(validationDetails, 'contactInformation.emails')) || email.error;
  const number = formField(form, 'number', { validationDetails, key: `${phone}.number` });

  const phoneTop = useRef(0);
  useEffect(() => {
    refusedTop.current = emailError || confirmation.error ? 0 : phoneTop.current;
  });

  return (
    <Container testID="contact-information-form">
      <Input
        {...email}
        error={emailError}
        label={translate('form.email')}
        autoCapitalize="none"
        autoComplete="email"
        autoCorrect={false}
        keyboardType="email-address"
        testID="reservation-email-input"
      />
      <Spacing />
      <Input
        {...confirmation}
        label={translate('form.confirmation-email')}
        autoCapitalize="none"
        autoComplete="email"
        autoCorrect={false}
        keyboardType="email-address"
        testID="reservation-confirmation-email-input"
      />
      <Spacing />
      <View onLayout={({ nativeEvent }) => (phoneTop.current = nativeEvent.layout.y)}>
        <LabelText $error={Boolean(form.touched.number && form.errors.number)}>
          {translate('form.phone-type')}
        </LabelText>
      </View>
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
