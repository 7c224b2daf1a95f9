import { useFormik } from 'formik';
import { useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Alert, AlertTypes } from '@/components/Alert';
import { Button } from '@/components/Button';
import { useFeatures } from '@/components/FeatureFlags';
import { CheckBox } from '@/components/forms/CheckBox';
import { Container } from '@/components/forms/Form.styles';
import { formField } from '@/components/forms/formField';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';
import {
  getSuccessValidateIdentityOtp,
  resetValidateIdentityOtp,
} from '@/store/postbooking/loyalty/identity';
import type { Credentials } from './credentials';
import { PasswordField, UserNumberField } from './MemberFields';
import { ValidationSchema } from './ValidationSchema';

interface Props {
  initialData: Credentials;
  onSubmit: (credentials: Credentials) => void;
}

export function LoyaltyLogin({ initialData, onSubmit }: Props) {
  const dispatch = useDispatch();
  const { login_comarch: isComarch, show_alert_login_maintenance_upcoming: notice } = useFeatures();
  const isConfirmed = useSelector(getSuccessValidateIdentityOtp);
  const password = useRef<TextInput>(null);
  const form = useFormik({
    initialValues: initialData,
    validationSchema: ValidationSchema(isComarch),
    onSubmit,
  });
  const { submitForm } = form;

  // Once a member has proved who they are, the sign-in goes on by itself: once, or it would undo a sign-out.
  useEffect(() => {
    if (!isConfirmed) return;
    submitForm();
    dispatch(resetValidateIdentityOtp());
  }, [isConfirmed, submitForm, dispatch]);

  return (
    <Container>
      {notice.enabled && (
        <Alert type={AlertTypes.Warning} iconName={IconNames.Alert} label={notice.description} />
      )}
      <UserNumberField {...formField(form, 'userNumber')} onSubmitEditing={() => password.current?.focus()} />
      <PasswordField ref={password} {...formField(form, 'password')} onSubmitEditing={() => submitForm()} />
      <CheckBox
        value={form.values.rememberCredentials}
        label={translate('label.remember-me')}
        onChecked={() => form.setFieldValue('rememberCredentials', !form.values.rememberCredentials)}
        testID="remember-credentials"
      />
      <Button
        primary
        text={translate('loyvex.login')}
        onPress={() => submitForm()}
        testID="loyalty-login-submit"
      />
    </Container>
  );
}
