import { array, object, string } from 'yup';
import { email, numeric } from '@/components/forms/patterns';
import { translate } from '@/i18n/translate';
import type { ContactFormValues } from '@/store/shopping/passengersData';

/** The country goes by its number of ISO 3166: Argentina. */
export const emptyContact = (): Required<ContactFormValues> => ({
  type: ['mobile'],
  number: '',
  countryCode: ['032'],
  areaCode: '',
  email: '',
  confirmationEmail: '',
});

const emailPattern = translate('form.email-pattern');

export const ValidationSchema = object({
  number: string()
    .matches(numeric, translate('form.number-pattern'))
    .required(translate('form.number-required')),
  countryCode: array().min(1, translate('form.country-code-required')),
  areaCode: string()
    .matches(numeric, translate('form.area-code-pattern'))
    .required(translate('form.area-code-required')),
  email: string().matches(email, emailPattern),
  confirmationEmail: string()
    .matches(email, emailPattern)
    // `oneOf` would have its say before the pattern.
    .test(
      'same',
      translate('form.confirmation-email-pattern'),
      (typed, { parent }) => typed === parent.email,
    ),
});
