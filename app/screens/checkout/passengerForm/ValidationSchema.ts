import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';
import { array, object, string } from 'yup';
import type { DocumentType, PassengerType } from '@/api/types/catalogs';
import {
  alphabeticWithAccentsAndSpecialCharacters,
  alphabeticWithAccentsAndSpecialCharactersAndDots,
  alphaNumericWithAccentsAndSpecialCharacters,
  billingAddressZipCode,
  birthDate,
  redressNumber,
} from '@/components/forms/patterns';
import { bornAt, isBornByNow, isExpiryDay, isTypedDay } from '@/components/forms/typedDays';
import { type TextKey, translate } from '@/i18n/translate';

dayjs.extend(utc);

interface Context {
  /** Nothing for an age that the catalog doesn't know. */
  passengerTypeObject?: PassengerType;
  documentTypesCatalog: readonly DocumentType[];
  /** The route asks for addresses. */
  doca: boolean;
  isFrequentFlyerChecked: boolean;
}

/** A text that may also be empty: whether it has to be there is a rule of its own. */
const matching = (pattern: RegExp, key: TextKey) =>
  string().matches(pattern, { message: translate(key), excludeEmptyString: true });

const choice = (key: TextKey) => array().min(1, translate(key));

/** With both ends known, the days of the ends themselves don't belong to the age. */
function isOfAge(text: string, { earliestBirthdate, latestBirthdate }: PassengerType): boolean {
  const born = bornAt(text);
  const earliest = earliestBirthdate ? dayjs.utc(earliestBirthdate).valueOf() : Number.NEGATIVE_INFINITY;
  const latest = latestBirthdate ? dayjs.utc(latestBirthdate).valueOf() : Number.POSITIVE_INFINITY;
  return earliestBirthdate && latestBirthdate
    ? earliest < born && born < latest
    : earliest <= born && born <= latest;
}

/** The catalog comes from outside: an expression that can't be read is no rule. */
function readPattern(expression?: string): RegExp {
  try {
    return new RegExp(expression ?? '');
  } catch {
    return /(?:)/;
  }
}

function isNumberOf(type: DocumentType, text: string): boolean {
  const { validationExpression, minDigits, maxDigits } = type;
  return (
    readPattern(validationExpression).test(text) &&
    text.length >= (minDigits ?? 0) &&
    text.length <= (maxDigits ?? Number.POSITIVE_INFINITY)
  );
}

const address = () =>
  object({
    country: choice('form.country-code-required'),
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
      documentType: choice('form.document-type-required'),
      documentNumber: string()
        .required(translate('form.document-number-required'))
        .test('number', translate('form.document-number-pattern'), (text = '', { parent }) => {
          const type = typeOf(parent.documentType);
          return !type || isNumberOf(type, text);
        }),
      issuingCountry: choice('form.issuing-country-required'),
      nationality: choice('form.nationality-required'),
      expirationDate: string().test('day', day, (text, { parent }) =>
        typeOf(parent.documentType)?.expires ? isExpiryDay(text) : !text || isTypedDay(text),
      ),
    }),
    redressNumber: matching(redressNumber, 'form.redress-number-pattern'),
    ...(isFrequentFlyerChecked && {
      frequentFlyerInformation: object({
        airline: choice('form.airline-required'),
        number: string().required(translate('form.frequent-flyer-information-number-required')),
      }),
    }),
    ...(hasAddresses && { residentialAddress: address(), destinationAddress: address() }),
  });
}
