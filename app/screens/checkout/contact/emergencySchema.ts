import { array, object, string } from 'yup';
import { alphabeticWithAccentsAndSpecialCharacters, numeric } from '@/components/forms/patterns';
import { translate } from '@/i18n/translate';
import type { EmergencyContactFormValues } from '@/store/shopping/passengersData';

/** Here the country goes by its letters. */
export const emptyEmergencyContact = (): EmergencyContactFormValues => ({
  name: '',
  relationship: '',
  country: ['AR'],
  areaCode: '',
  phone: '',
});

export const ValidationSchema = object({
  name: string()
    .matches(alphabeticWithAccentsAndSpecialCharacters, translate('form.emergency-contact-name-pattern'))
    .required(translate('form.emergency-contact-name-required')),
  relationship: string()
    .matches(alphabeticWithAccentsAndSpecialCharacters, translate('form.relationship-pattern'))
    .required(translate('form.relationship-required')),
  country: array().min(1, translate('form.country-code-required')),
  areaCode: string()
    .matches(numeric, translate('form.area-code-pattern'))
    .required(translate('form.area-code-required')),
  phone: string()
    .matches(numeric, translate('form.number-pattern'))
    .required(translate('form.number-required')),
});
