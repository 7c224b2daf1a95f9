import { mixed, object, string } from 'yup';
import {
  alphabeticWithAccentsAndSpecialCharacters,
  alphaNumeric,
  numeric,
} from '@/components/forms/patterns';
import { chosen, matching } from '@/components/forms/schemaRules';
import { isBornByNow, isExpiryDay, isTypedDay } from '@/components/forms/typedDays';
import { translate } from '@/i18n/translate';
import type { Identity } from './initialValues';

const lastNameLength = translate('form.booking-last-name-length');

/** Of each field the first rule that fails has the word. An empty day fails like one that doesn't exist. */
const identity = {
  name: matching(alphabeticWithAccentsAndSpecialCharacters, 'form.first-name-pattern').required(
    translate('form.contact-name-required'),
  ),
  lastName: matching(alphabeticWithAccentsAndSpecialCharacters, 'form.booking-last-name-pattern')
    .required(translate('form.booking-last-name-required'))
    .min(2, lastNameLength)
    .max(29, lastNameLength),
  birthDate: string()
    .test('day', translate('form.birth-date-pattern'), isTypedDay)
    .test('born', translate('form.birth-date-not-future'), (day) => !isTypedDay(day) || isBornByNow(day)),
  gender: mixed().test('chosen', translate('form.gender-required'), Boolean),
  documentType: string().required(translate('form.document-type-required')),
  documentNumber: matching(alphaNumeric, 'form.document-number-pattern').required(
    translate('form.document-number-required'),
  ),
  expirationDate: string().test('expiry', translate('form.document-expiration-date-pattern'), isExpiryDay),
  countryOfIssue: string().required(translate('form.country-code-required')),
  nationality: string().required(translate('form.nationality-required')),
} satisfies Record<keyof Identity, unknown>;

const frequentFlyer = object({
  airline: chosen('form.airline-required'),
  number: matching(numeric, 'form.frequent-flyer-number.pattern')
    .max(15, translate('form.frequent-flyer-number.max-length'))
    .required(translate('form.frequent-flyer-number.required')),
});

const emergencyContact = object({
  contactName: string()
    .max(50, translate('form.emergency-contact-name-lastname.max-length'))
    .matches(/^[A-Za-z\s]*$/, translate('form.emergency-contact-name-without-accents'))
    .required(translate('form.emergency-contact-name-required')),
  comment: string().required(translate('form.relationship-required')),
  countryCode: string().required(translate('form.country-code-required')),
  phoneNumber: matching(numeric, 'form.number-pattern')
    .max(15, translate('form.emergency-contact-phoneNumber.max-length'))
    .required(translate('form.number-required')),
});

/** What can't be changed has no rule: nobody could mend it. Infants need no contact. */
export const ValidationSchema = (initial: Identity, isInfant: boolean) =>
  object({
    ...Object.fromEntries(Object.entries(identity).filter(([field]) => !initial[field as keyof Identity])),
    frequentFlyer: object().when('showFrequentFlyer', ([shown], any) => (shown ? frequentFlyer : any)),
    emergencyContact: object().when(
      ['provideContactEmergency', 'isContactKnown'],
      ([provides, isKnown], any) => (provides && !isKnown && !isInfant ? emergencyContact : any),
    ),
  });
