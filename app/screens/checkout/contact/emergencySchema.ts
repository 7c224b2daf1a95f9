import { object } from 'yup';
import { alphabeticWithAccentsAndSpecialCharacters, numeric } from '@/components/forms/patterns';
import { chosen, matching } from '@/components/forms/schemaRules';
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
  name: matching(alphabeticWithAccentsAndSpecialCharacters, 'form.emergency-contact-name-pattern').required(
    translate('form.emergency-contact-name-required'),
  ),
  relationship: matching(alphabeticWithAccentsAndSpecialCharacters, 'form.relationship-pattern').required(
    translate('form.relationship-required'),
  ),
  country: chosen('form.country-code-required'),
  areaCode: matching(numeric, 'form.area-code-pattern').required(translate('form.area-code-required')),
  phone: matching(numeric, 'form.number-pattern').required(translate('form.number-required')),
});
