import type { FareAmount, FarePart } from '@/api/types/summary';
import { currencyTypes } from '@/config/currencies';
import { inMiles, inPesos } from '@/helpers/formattedAmount';
import { isEmpty } from '@/helpers/isEmpty';
import type { TextKey } from '@/i18n/translate';
import { amountIn } from '@/store/shopping/flightSummary/amounts';

const { ARS, FFCURRENCY } = currencyTypes;

interface BaseFareRow {
  currency: 'miles' | 'ars';
  label: TextKey;
  amount: string;
}

/** One row, or the two parts of a fare that the traveller has chosen to pay in miles and money. */
export function getBaseFareRows(
  baseFare: FarePart | undefined,
  flightWithMiles: boolean,
  isSplit: boolean,
): BaseFareRow[] {
  if (!baseFare || isEmpty(baseFare)) return [];
  const miles = amountIn(baseFare.price, FFCURRENCY);
  const pesos = amountIn(baseFare.price, ARS);
  if (!isSplit) {
    const label = 'flight-summary.base-fare';
    return flightWithMiles
      ? [{ currency: 'miles', label, amount: inMiles(miles) }]
      : [{ currency: 'ars', label, amount: inPesos(pesos) }];
  }
  const rows: BaseFareRow[] = [];
  if (miles) {
    const label = 'flight-summary.miles-and-currency.base-fare-miles';
    rows.push({ currency: 'miles', label, amount: inMiles(miles) });
  }
  if (pesos) {
    const label = 'flight-summary.miles-and-currency.base-fare-ars';
    rows.push({ currency: 'ars', label, amount: inPesos(pesos) });
  }
  return rows;
}

/** Taxes and charges are paid in money, also those of a fare in miles; nothing when it isn't known how much. */
const chargeText = (price?: FareAmount): string | null => {
  const amount = amountIn(price, ARS);
  return amount === undefined ? null : inPesos(amount);
};

/** A fare in miles tells them as one of its details. */
export const getTaxes = (taxes: FarePart | undefined, flightWithMiles: boolean) =>
  chargeText(
    flightWithMiles
      ? taxes?.details?.find(({ detailLabel }) => detailLabel === 'TAXES')?.price
      : taxes?.price,
  );

export const getSurcharges = (surcharges: FarePart | undefined) => chargeText(surcharges?.price);

/** What is paid in miles, and what in money. */
export function getTotal(total: FareAmount): { miles: string | null; ars: string | null } {
  const miles = amountIn(total, FFCURRENCY);
  return { miles: miles === undefined ? null : inMiles(miles), ars: chargeText(total) };
}
