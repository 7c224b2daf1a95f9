import { useFormik } from 'formik';
import { object, string } from 'yup';
import { Button } from '@/components/Button';
import { ButtonWrapper, Spacing } from '@/components/forms/Form.styles';
import { formField } from '@/components/forms/formField';
import { Input } from '@/components/forms/Input';
import { translate } from '@/i18n/translate';

export const InitialValues = { email: '' };

export const ValidationSchema = object({
  email: string().email(translate('form.email-pattern')).required(translate('form.email-required')),
});

interface Props {
  onHandleSubmit: (email: string) => void;
  disabled?: boolean;
}

/** One more address for the news of a booking. */
export function BookingEmailForm({ onHandleSubmit, disabled = false }: Props) {
  const form = useFormik({
    initialValues: InitialValues,
    validationSchema: ValidationSchema,
    onSubmit: ({ email }) => onHandleSubmit(email),
  });
  return (
    <>
      <Input
        {...formField(form, 'email')}
        label={translate('form.booking-email-email')}
        disabled={disabled}
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
        textContentType="emailAddress"
        testID="email-input"
      />
      <Spacing />
      <ButtonWrapper>
        <Button
          primary
          text={translate('form.booking-email-button-label')}
          disabled={disabled}
          padding="10px 30px"
          onPress={() => form.submitForm()}
          testID="submit-button"
        />
      </ButtonWrapper>
    </>
  );
}
