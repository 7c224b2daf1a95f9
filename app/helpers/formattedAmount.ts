import { currencyTitles, currencyTypes, isMiles } from '@/config/currencies';
import { numberWithDot, round } from './numbers';
import { capitalize } from './texts';

type Amount = number | string | null | undefined;

/** The number of a price alone: 12.345,67 in money, 12.345 in miles. */
export const amountText = (amount: Amount, currency?: string | null) =>
  numberWithDot(isMiles(currency) ? amount : round(amount, 2));

/** ARS 12.345,67, millas 12.345. A price that names no currency is in pesos. */
export const priceText = (amount: Amount, currency?: string | null) =>
  `${currency ?? currencyTitles.ARS} ${amountText(amount, currency)}`;

/** ARS 12.345,67. Miles come without their unit, as they are. */
export const formattedAmount = (amount: Amount, currency?: string | null) =>
  isMiles(currency) ? String(amount) : priceText(amount, currency);

/** ARS 12.345,67 */
export const inPesos = (amount: Amount) => formattedAmount(amount, currencyTypes.ARS);

/** 12.345 millas */
export const inMiles = (amount: Amount) => `${numberWithDot(amount)} ${currencyTitles.MILES}`;

/** 12.345 Millas */
export const inMilesTitle = (amount: Amount) =>
  `${numberWithDot(amount)} ${capitalize(currencyTitles.MILES)}`;
