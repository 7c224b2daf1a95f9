import { createSelector } from '@reduxjs/toolkit';
import type { Charge } from '@/api/types/catalogs';
import type { FarePart, Money } from '@/api/types/summary';
import { currencyTitles, currencyTypes } from '@/config/currencies';
import { FeatureFlagsProviderForFunctions } from '@/config/featureFlags';
import { isEmpty } from '@/helpers/isEmpty';
import { numberWithDot, round } from '@/helpers/numbers';
import { capitalize } from '@/helpers/texts';
import { type TextKey, translate } from '@/i18n/translate';
import { getCharges } from '../catalogs/charges';
import { getMilesAndCurrencySelectData } from '../milesAndCurrency';
import { amountIn } from './amounts';
import { getProductBreakdown, getSummaryMetadataCurrency } from './selectors';

/** A part of the fare with what it is made of, ready to be shown. */
interface FareGroup {
  title: string;
  price: string;
  /** A title may be a passenger type. */
  entries: { title: string; price: string }[];
  total: number;
}

const { ARS, FFCURRENCY } = currencyTypes;

const pricesOf = ({ price }: Pick<FarePart, 'price'>): Money[] => (Array.isArray(price) ? price : []);

const written = ({ amount, currency }: Money) =>
  currency === FFCURRENCY
    ? `${numberWithDot(amount)} ${capitalize(currencyTitles.MILES)}`
    : `${ARS} ${numberWithDot(round(amount, 2))}`;

/** A fare in miles counts in the currency that its first detail begins with. */
export function summaryByFare(
  currency: string | null,
  title: string,
  fare: FarePart,
  charges: readonly Charge[],
): FareGroup {
  const { price, details = [] } = fare;
  const titleOf = (code: string) => charges.find((charge) => charge.code === code)?.description ?? code;
  const inMiles = currency === currencyTitles.MILES;
  const first = details[0] ? pricesOf(details[0])[0] : pricesOf(fare)[0];
  const unit = inMiles && first?.currency === FFCURRENCY ? FFCURRENCY : ARS;
  const total = amountIn(price, unit) ?? 0;
  return {
    title,
    price: written({ amount: total, currency: unit }),
    entries: details.map((detail) => {
      const amount = inMiles
        ? pricesOf(detail)[0]
        : { amount: amountIn(detail.price, ARS) ?? 0, currency: ARS };
      return {
        title: titleOf(detail.detailLabel),
        price: written(amount ?? { amount: 0, currency: unit }),
      };
    }),
    total,
  };
}

const withPrices = (fare: FarePart, change: (prices: Money[], label: string) => Money[]): FarePart => ({
  ...fare,
  details: fare.details?.map((detail) => ({
    ...detail,
    price: change(pricesOf(detail), detail.detailLabel),
  })),
});

/** Infants pay no miles: their line says so. */
export const addFFCURRENCYToINFifNotExists = (fare: FarePart): FarePart =>
  withPrices(fare, (prices, label) =>
    label === 'INF' && !prices.some(({ currency }) => currency === FFCURRENCY)
      ? [{ amount: 0, currency: FFCURRENCY }, ...prices]
      : prices,
  );

/** The part of a fare that is paid in money. */
export const getArsFareDetails = (fare: FarePart): FarePart =>
  withPrices(fare, (prices) => {
    const money = prices.filter(({ currency }) => currency === ARS);
    return money.length > 0 ? money : [{ amount: 0, currency: ARS }];
  });

/** The fare of the chosen flights, part by part. */
export const getFareDetailsData = createSelector(
  [getSummaryMetadataCurrency, getProductBreakdown, getCharges, getMilesAndCurrencySelectData],
  (currency, breakdown, charges, combination) => {
    const air = breakdown?.airBreakdown;
    const baseFare =
      air?.baseFare && currency === currencyTitles.MILES
        ? addFFCURRENCYToINFifNotExists(air.baseFare)
        : air?.baseFare;
    const isSplit = FeatureFlagsProviderForFunctions.miles_and_currency && Boolean(combination);
    const base: [TextKey, FarePart | undefined][] = isSplit
      ? [
          ['fare-breakdown.miles-and-currency.miles', baseFare],
          ['fare-breakdown.miles-and-currency.ars', baseFare && getArsFareDetails(baseFare)],
        ]
      : [['fare-breakdown.base-fare', baseFare]];
    const parts: [TextKey, FarePart | undefined][] = [
      ...base,
      ['fare-breakdown.taxes', air?.taxes],
      ['fare-breakdown.surcharges', air?.surcharges],
      ['fare-breakdown.discount', air?.discount],
    ];
    const details = parts
      .flatMap(([key, fare]) =>
        fare && !isEmpty(fare) ? [summaryByFare(currency, translate(key), fare, charges)] : [],
      )
      .filter(({ total }) => total !== 0);
    return { details, currency };
  },
);
