import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';
import { object, string } from 'yup';
import type { DocumentType, PassengerType } from '@/api/types/catalogs';
import {
  alphabeticWithAccentsAndSpecialCharacters,
  alphabeticWithAccentsAndSpecialCharactersAndDots,
  alphaNumericWithAccentsAndSpecialCharacters,
  billingAddressZipCode,
  birthDate,
  redressNumber,
} from '@/components/forms/patterns';
import { chosen, documentNumber, matching } from '@/components/forms/schemaRules';
import { bornAt, isBornByNow, isExpiryDay, isTypedDay } from '@/components/forms/typedDays';
import { translate } from '@/i18n/translate';

dayjs.extend(utc);

interface Context {
  /** Nothing for an age that the catalog doesn't know. */
  passengerTypeObject?: PassengerType;
  documentTypesCatalog: readonly DocumentType[];
  /** The route asks for addresses. */
  doca: boolean;
  isFrequentFlyerChecked: boolean;
}

/** With both ends known, the days of the ends themselves don't belong to the age. */
function isOfAge(text: string, { earliestBirthdate, latestBirthdate }: PassengerType): boolean {
  const born = bornAt(text);
  const earliest = earliestBirthdate ? dayjs.utc(earliestBirthdate).valueOf() : Number.NEGATIVE_INFINITY;
  const latest = latestBirthdate ? dayjs.utc(latestBirthdate).valueOf() : Number.POSITIVE_INFINITY;
  return earliestBirthdate && latestBirthdate
    ? earliest < born && born < latest
    : earliest <= born && born <= latest;
}

const address = () =>
  object({
    country: chosen('form.country-code-required'),
    state: matching(alphabeticWithAccentsAndSpecialCharactersAndDots, 'form.province-pattern').required(
      translate('form.province-required'),
    ),
    city: matching(alphaNumericWithAccentsAndSpecialCharacters, 'form.city-pattern').required(
      translate('form.city-required'),
    ),
    street: matching(alphaNumericWithAccentsAndSpecialCharacters, 'form.address-pattern').required(
      translate('form.address-required'),
    ),
    zipCode: matching(billingAddressZipCode, 'form.zip-code-pattern').required(
      translate('form.zip-code-required'),
    ),
  });

/**
 * What the airline wants to know of a passenger. A field shows the first rule that it breaks; one that is hidden
 * keeps its rules.
 */
export function ValidationSchema({
  passengerTypeObject,
  documentTypesCatalog,
  doca,
  isFrequentFlyerChecked,
}: Context) {
  const typeOf = ([code]: readonly string[] = []) => documentTypesCatalog.find((type) => type.code === code);
  const hasAddresses = doca && passengerTypeObject && passengerTypeObject.code !== 'INF';
  const day = translate('form.document-expiration-date-pattern');
  const lastNameLength = translate('form.last-name-length');

  return object({
    firstName: matching(alphabeticWithAccentsAndSpecialCharacters, 'form.first-name-pattern')
      .max(30, translate('form.first-name-max-length'))
      .required(translate('form.first-name-required')),
    lastName: matching(alphabeticWithAccentsAndSpecialCharacters, 'form.last-name-pattern')
      .min(2, lastNameLength)
      .max(29, lastNameLength),
    birthDate: matching(birthDate, 'form.birth-date-pattern')
      .test('not-future', translate('form.birth-date-not-future'), (text) => !text || isBornByNow(text))
      .required(translate('form.birth-date-required'))
      .test('day', translate('form.birth-date-pattern'), isTypedDay)
      .test(
        'age',
        translate('form.birth-date-range'),
        (text = '') => !passengerTypeObject || isOfAge(text, passengerTypeObject),
      ),
    gender: string().required(translate('form.gender-required')),
    document: object({
      documentType: chosen('form.document-type-required'),
      documentNumber: documentNumber(({ parent }) => typeOf(parent.documentType)),
      issuingCountry: chosen('form.issuing-country-required'),
      nationality: chosen('form.nationality-required'),
      expirationDate: string().test('day', day, (text, { parent }) =>
        typeOf(parent.documentType)?.expires ? isExpiryDay(text) : !text || isTypedDay(text),
      ),
    }),
    redressNumber: matching(redressNumber, 'form.redress-number-pattern'),
    ...(isFrequentFlyerChecked && {
      frequentFlyerInformation: object({
        airline: chosen('form.airline-required'),
        number: string().required(translate('form.frequent-flyer-information-number-required')),
      }),
    }),
    ...(hasAddresses && { residentialAddress: address(), destinationAddress: address() }),
  });
}
