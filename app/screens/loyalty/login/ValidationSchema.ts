import { object, string } from 'yup';
import { emailOrNumeric, numeric } from '@/components/forms/patterns';
import { translate } from '@/i18n/translate';

/** What a member signs in with: one platform knows the number, the other the e-mail address too. */
export const ValidationSchema = (isComarch: boolean) =>
  object({
    userNumber: isComarch
      ? string()
          .required(translate('form.loyalty-user-required'))
          .matches(emailOrNumeric, translate('form.loyalty-user-pattern'))
      : string()
          .required(translate('form.loyalty-user-number-required'))
          .matches(numeric, translate('form.loyalty-user-number-pattern')),
    password: string()
      .required(translate('form.loyalty-password-required'))
      .min(8, translate('form.loyalty-password-pattern'))
      .max(50, translate('form.loyalty-password-pattern')),
  });
