import { object, string } from 'yup';
import { alphabeticWithAccentsAndSpecialCharacters } from '@/components/forms/patterns';
import { translate } from '@/i18n/translate';

const address = /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/;

/** A field shows the first rule that it breaks. */
export const ValidationSchema = object({
  firstName: string()
    .matches(alphabeticWithAccentsAndSpecialCharacters, translate('form.emergency-contact-name-pattern'))
    .required(translate('form.contact-name-required')),
  lastName: string()
    .matches(alphabeticWithAccentsAndSpecialCharacters, translate('form.booking-last-name-pattern'))
    .min(2, translate('form.booking-last-name-length'))
    .max(29, translate('form.booking-last-name-length'))
    .required(translate('form.booking-last-name-required')),
  email: string()
    .matches(address, { message: translate('form.email-pattern'), excludeEmptyString: true })
    .required(translate('form.email-required')),
  comment: string().max(500).required(translate('form.comment-required')),
});
