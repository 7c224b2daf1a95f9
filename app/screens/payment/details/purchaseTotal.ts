import { currencyTitles, isMiles } from '@/config/currencies';
import { round } from '@/helpers/numbers';
import { type FareBreakdown, totalInMiles } from '@/store/shopping/flightSummary/fareDetails';

const sumOf = (breakdowns: readonly FareBreakdown[]) =>
  round(
    breakdowns.reduce((sum, { total }) => sum + Number(total), 0),
    2,
  );

/** What is to be paid for all of them together. Miles and pesos don't mix: a fare in miles names both. */
export function purchaseTotal(breakdowns: readonly FareBreakdown[]): {
  amount: number | string;
  currency: string;
} {
  const fare = breakdowns.find(({ milesAndMoney }) => milesAndMoney);
  const currency = breakdowns.find((breakdown) => breakdown.currency)?.currency ?? currencyTitles.ARS;
  if (!fare?.milesAndMoney) return { amount: sumOf(breakdowns), currency };

  const others = breakdowns.filter((breakdown) => breakdown !== fare);
  const { miles, money } = fare.milesAndMoney;
  const inPesos = others.filter((other) => !isMiles(other.currency));
  const inMiles = others.filter((other) => isMiles(other.currency));
  return {
    amount: totalInMiles({ miles: miles + sumOf(inMiles), money: round(money + sumOf(inPesos), 2) }),
    currency: currencyTitles.MILES,
  };
}
