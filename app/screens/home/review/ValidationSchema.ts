import { object, string } from 'yup';
import { alphabeticWithAccentsAndSpecialCharacters } from '@/components/forms/patterns';
import { matching } from '@/components/forms/schemaRules';
import { translate } from '@/i18n/translate';

const address = /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/;

/** A field shows the first rule that it breaks. */
export const ValidationSchema = object({
  firstName: matching(
    alphabeticWithAccentsAndSpecialCharacters,
    'form.emergency-contact-name-pattern',
  ).required(translate('form.contact-name-required')),
  lastName: matching(alphabeticWithAccentsAndSpecialCharacters, 'form.booking-last-name-pattern')
    .min(2, translate('form.booking-last-name-length'))
    .max(29, translate('form.booking-last-name-length'))
    .required(translate('form.booking-last-name-required')),
  email: matching(address, 'form.email-pattern').required(translate('form.email-required')),
  comment: string().max(500).required(translate('form.comment-required')),
});
