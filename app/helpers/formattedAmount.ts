import { currencyTitles, currencyTypes } from '@/config/currencies';
import { numberWithDot, round } from './numbers';
import { capitalize } from './texts';

type Amount = number | string | null | undefined;

/** ARS 12.345,67. Miles come without their unit, as they are. */
export const formattedAmount = (amount: Amount, currency?: string | null) =>
  currency === currencyTitles.MILES || currency === currencyTypes.FFCURRENCY
    ? String(amount)
    : `${currency} ${numberWithDot(round(amount, 2))}`;

/** ARS 12.345,67 */
export const inPesos = (amount: Amount) => formattedAmount(amount, currencyTypes.ARS);

/** 12.345 millas */
export const inMiles = (amount: Amount) => `${numberWithDot(amount)} ${currencyTitles.MILES}`;

/** 12.345 Millas */
export const inMilesTitle = (amount: Amount) =>
  `${numberWithDot(amount)} ${capitalize(currencyTitles.MILES)}`;
