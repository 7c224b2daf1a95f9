import type { FareAmount } from '@/api/types/summary';
import { currencyTypes } from '@/config/currencies';
import { round } from '@/helpers/numbers';

type Currency = typeof currencyTypes.ARS | typeof currencyTypes.FFCURRENCY;

/**
 * The pesos or the miles of a price, to the cent: nothing when it has none of them. A price that is a number
 * is in pesos.
 */
export function amountIn(price: FareAmount | null | undefined, currency: Currency): number | undefined {
  if (typeof price === 'number') return currency === currencyTypes.ARS ? round(price, 2) : undefined;
  const amounts = price?.filter((entry) => entry.currency === currency) ?? [];
  return amounts.length > 0
    ? round(
        amounts.reduce((sum, { amount }) => sum + amount, 0),
        2,
      )
    : undefined;
}
