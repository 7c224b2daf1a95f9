import { useFormik } from 'formik';
import { useRef } from 'react';
import type { TextInput } from 'react-native';
import styled from 'styled-components/native';
import * as yup from 'yup';
import { Button } from '@/components/Button';
import { formField } from '@/components/forms/formField';
import { Input } from '@/components/forms/Input';
import { alphabeticWithAccentsAndSpecialCharacters, pnr as pnrPattern } from '@/components/forms/patterns';
import { translate } from '@/i18n/translate';
import type { BookingParams } from '../routes';

const Form = styled.View`
  padding: 16px 20px 24px;
`;

const ButtonWrapper = styled.View`
  margin-top: 16px;
`;

const InitialValues: BookingParams = { pnr: '', lastName: '' };

const ValidationSchema = yup.object({
  pnr: yup
    .string()
    .required(translate('form.pnr-required'))
    .matches(pnrPattern, translate('form.pnr-pattern')),
  lastName: yup
    .string()
    .required(translate('form.booking-last-name-required'))
    .matches(alphabeticWithAccentsAndSpecialCharacters, translate('form.booking-last-name-pattern'))
    .min(2, translate('form.booking-last-name-length'))
    .max(29, translate('form.booking-last-name-length')),
});

interface Props {
  onSubmit: (values: BookingParams) => unknown;
  buttonText?: string;
}

/** Which booking it is: its code, and the last name of anybody who travels. */
export function Booking({ onSubmit, buttonText = translate('my-bookings.add-booking.submit') }: Props) {
  const lastName = useRef<TextInput>(null);
  const form = useFormik({
    initialValues: InitialValues,
    validationSchema: ValidationSchema,
    onSubmit: (values) => {
      onSubmit(values);
    },
  });
  const submit = () => form.handleSubmit();
  return (
    <Form>
      <Input
        {...formField(form, 'pnr')}
        label={translate('form.pnr')}
        maxLength={6}
        autoCapitalize="characters"
        autoCorrect={false}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => lastName.current?.focus()}
        testID="pnr-input"
      />
      <Input
        {...formField(form, 'lastName')}
        ref={lastName}
        label={translate('form.booking-last-name')}
        maxLength={30}
        autoCapitalize="words"
        autoCorrect={false}
        returnKeyType="done"
        onSubmitEditing={submit}
        testID="pnr-lastname-input"
      />
      <ButtonWrapper testID="booking-submit-button-wrapper">
        <Button primary text={buttonText} onPress={submit} testID="booking-submit-button" />
      </ButtonWrapper>
    </Form>
  );
}
