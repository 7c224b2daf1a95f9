import type { ComponentProps } from 'react';
import { useFeatures } from '@/components/FeatureFlags';
import { Input } from '@/components/forms/Input';
import { translate } from '@/i18n/translate';

/** The member's number or, on the platform that knows it, the e-mail address. */
export function UserNumberField(field: ComponentProps<typeof Input>) {
  const { login_comarch: isComarch } = useFeatures();
  return (
    <Input
      {...field}
      label={translate(isComarch ? 'form.loyalty-user' : 'form.loyalty-user-number')}
      maxLength={isComarch ? 50 : 10}
      keyboardType={isComarch ? 'email-address' : 'number-pad'}
      autoCapitalize="none"
      autoComplete="username"
      autoCorrect={false}
      returnKeyType="next"
      submitBehavior="submit"
      textContentType="username"
      testID="loyalty-user-number"
    />
  );
}

export const PasswordField = (field: ComponentProps<typeof Input>) => (
  <Input
    {...field}
    label={translate('form.loyalty-password')}
    maxLength={50}
    secureTextEntry
    autoCapitalize="none"
    autoComplete="current-password"
    autoCorrect={false}
    textContentType="password"
    returnKeyType="go"
    testID="loyalty-password"
  />
);
