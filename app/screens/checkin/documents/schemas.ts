import { object, string } from 'yup';
import { alphaNumeric, billingAddressZipCode } from '@/components/forms/patterns';
import { matching } from '@/components/forms/schemaRules';
import { isExpiryDay, isTodayOrBefore, isTypedDay } from '@/components/forms/typedDays';
import { translate } from '@/i18n/translate';

/** The first rule that fails has the word. */
const plainLetters = /^[A-Za-z\s]*$/;

export const DestinationAddressSchema = object({
  state: matching(plainLetters, 'form.without-accents').required(translate('form.required-state')),
  city: matching(plainLetters, 'form.without-accents').required(translate('form.city-required')),
  zipCode: matching(billingAddressZipCode, 'form.zip-code-pattern').required(
    translate('form.zip-code-required'),
  ),
  streetAddress: matching(/^[A-Za-z0-9\s]+$/, 'form.address-pattern').required(
    translate('form.address-required'),
  ),
});

const country = string().required(translate('form.country-code-required'));

export const ResidenceAddressSchema = DestinationAddressSchema.shape({ countryCode: country });

/** An empty day fails like one that doesn't exist. */
const expirationDate = string().test(
  'expiry',
  translate('form.document-expiration-date-pattern'),
  isExpiryDay,
);

export const VisaSchema = object({
  documentNumber: matching(alphaNumeric, 'form.document-number-pattern').required(
    translate('form.visa-number-type'),
  ),
  nationality: country,
  issueCity: country,
  issueDate: matching(/^\d{2}\/\d{2}\/\d{4}/, 'form.document-expiration-date-pattern')
    .test(
      'issued',
      translate('form.expiration-date-pattern'),
      (day) => !day || (isTypedDay(day) && isTodayOrBefore(day)),
    )
    .required(translate('form.date-of-issue-required')),
  expirationDate,
});

export const PassportDocumentationSchema = object({
  documentNumber: matching(alphaNumeric, 'form.document-number-pattern').required(
    translate('form.document-number-required'),
  ),
  expirationDate,
  countryOfIssue: country,
  nationality: string().required(translate('form.nationality-required')),
});
