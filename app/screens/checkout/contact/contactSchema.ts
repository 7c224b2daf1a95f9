import { object, string } from 'yup';
import { email, numeric } from '@/components/forms/patterns';
import { chosen, matching } from '@/components/forms/schemaRules';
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
  number: matching(numeric, 'form.number-pattern').required(translate('form.number-required')),
  countryCode: chosen('form.country-code-required'),
  areaCode: matching(numeric, 'form.area-code-pattern').required(translate('form.area-code-required')),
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
