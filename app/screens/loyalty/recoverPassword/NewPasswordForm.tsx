import { useFormik } from 'formik';
import { View } from 'react-native';
import { object, ref, string } from 'yup';
import { Button } from '@/components/Button';
import { formField } from '@/components/forms/formField';
import { Input } from '@/components/forms/Input';
import { alphaNumeric, numeric } from '@/components/forms/patterns';
import { translate } from '@/i18n/translate';

interface Values {
  /** The code that came by e-mail. */
  userNumber: string;
  password: string;
  confirmPassword: string;
}

const text = 'new-password.form';

const schema = object({
  userNumber: string()
    .required(translate(`${text}.code-required`))
    .matches(numeric, translate('form.loyalty-user-number-pattern')),
  password: string()
    .required(translate(`${text}.required`))
    .matches(alphaNumeric, translate(`${text}.password-pattern`))
    .min(8, translate('form.loyalty-password-pattern')),
  confirmPassword: string()
    .required(translate(`${text}.confirm-required`))
    .matches(alphaNumeric, translate(`${text}.password-pattern`))
    .oneOf([ref('password')], translate(`${text}.passwords-match`)),
});

const hidden = {
  maxLength: 15,
  secureTextEntry: true,
  autoCapitalize: 'none',
  autoComplete: 'new-password',
  textContentType: 'newPassword',
} as const;

export function NewPasswordForm({ onSubmit }: { onSubmit: (values: Values) => void }) {
  const form = useFormik<Values>({
    initialValues: { userNumber: '', password: '', confirmPassword: '' },
    validationSchema: schema,
    onSubmit,
  });
  return (
    <>
      <View testID="wrapper">
        <Input
          {...formField(form, 'userNumber')}
          label={translate(`${text}.code`)}
          maxLength={10}
          keyboardType="number-pad"
          autoComplete="one-time-code"
          textContentType="oneTimeCode"
          testID="loyalty-user-number"
        />
        <Input
          {...formField(form, 'password')}
          {...hidden}
          label={translate(`${text}.password`)}
          testID="new-password"
        />
        <Input
          {...formField(form, 'confirmPassword')}
          {...hidden}
          label={translate(`${text}.confirm`)}
          testID="confirm-password"
        />
      </View>
      <Button primary text={translate(`${text}.accept`)} onPress={() => form.submitForm()} />
    </>
  );
}
