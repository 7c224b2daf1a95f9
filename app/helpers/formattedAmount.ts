import { currencyTitles, currencyTypes } from '@/config/currencies';
import { numberWithDot, round } from './numbers';

/** ARS 12.345,67. Miles come without their unit, as they are. */
export const formattedAmount = (amount: number | string | null | undefined, currency?: string | null) =>
  currency === currencyTitles.MILES || currency === currencyTypes.FFCURRENCY
    ? String(amount)
    : `${currency} ${numberWithDot(round(amount, 2))}`;
