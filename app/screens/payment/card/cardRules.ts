import { object } from 'yup';
import type { BinRule } from '@/api/types/payment';
import {
  alphabeticWithAccentsAndSpecialCharacters,
  creditCardExpirationDate,
  numeric,
} from '@/components/forms/patterns';
import { chosen, matching } from '@/components/forms/schemaRules';
import { translate } from '@/i18n/translate';
import type { CardFormValues } from '@/store/shopping/payments/slice';
import { holderDocumentRules, payerRules } from '../payer/payerRules';
import { binOf, matchesBins } from './cardNumber';

export const emptyCard: CardFormValues['creditCard'] = {
  cardCode: [],
  number: '',
  expirationDate: '',
  cvc: '',
  holderName: '',
};

/** What the chosen way to pay asks of a card. */
export interface CardContext {
  /** The lengths that its number and its security code may have. */
  creditCardDigitCount?: number[];
  creditCardSecurityCodeDigitCount?: number[];
  bins: readonly BinRule[];
  blockedBins: readonly BinRule[];
}

/** Months, counted on from the year 0. */
const monthNumber = (year: number, month: number) => year * 12 + month;

/** The first month in which a card may end, and the first in which it may not. */
export function getValidDateRange(cardCode?: string): { min: number; max: number } {
  const now = new Date();
  const thisMonth = monthNumber(now.getFullYear(), now.getMonth() + 1);
  // American Express prolonged the cards that ended while its offices were closed.
  return { min: cardCode === 'AX' ? monthNumber(2020, 3) : thisMonth, max: thisMonth + 240 };
}

function endsInTime(date: string, cardCode?: string): boolean {
  const [month, year] = date.split('/').map(Number);
  if (!month || !year || month > 12) return false;
  const { min, max } = getValidDateRange(cardCode);
  const end = monthNumber(year, month);
  return min <= end && end < max;
}

const hasLength = (text: string, lengths?: number[]) => !lengths?.length || lengths.includes(text.length);

/** Which message a field shows depends on the order: the first broken rule speaks. */
const cardRules = object({
  cardCode: chosen('form.card-code-required'),
  number: matching(numeric, 'form.card-number-pattern')
    .required(translate('form.card-number-required'))
    .test('creditCardDigitCountTest', translate('form.card-number-pattern'), (number = '', { options }) =>
      hasLength(number, options.context?.creditCardDigitCount),
    )
    .test('creditCardWrongBinTest', translate('form.card-number-wrong-bin'), (number = '', { options }) => {
      const { bins, blockedBins } = options.context as CardContext;
      const bin = binOf(number);
      return (bins.length === 0 || matchesBins(bin, bins)) && !matchesBins(bin, blockedBins);
    }),
  expirationDate: matching(creditCardExpirationDate, 'form.expiration-date-pattern')
    .required(translate('form.expiration-date-required'))
    .test('expirationDateTest', translate('form.expiration-date-pattern'), (date = '', { parent }) =>
      endsInTime(date, parent.cardCode?.[0]),
    ),
  cvc: matching(numeric, 'form.cvc-pattern')
    .required(translate('form.cvc-required'))
    .test('creditCardSecurityCodeDigitCountTest', translate('form.cvc-pattern'), (code = '', { options }) =>
      hasLength(code, options.context?.creditCardSecurityCodeDigitCount),
    ),
  holderName: matching(alphabeticWithAccentsAndSpecialCharacters, 'form.holder-name-pattern').required(
    translate('form.holder-name-required'),
  ),
});

/** One card, and who pays with it. */
export const ValidationSchema = payerRules.shape({ creditCard: cardRules });

/** Of two cards, the first is asked for its holder's document, and the second belongs to the same person. */
export const firstCardRules = object({ creditCard: cardRules, document: holderDocumentRules });
export const secondCardRules = object({ creditCard: cardRules });
