import { createSelector } from '@reduxjs/toolkit';
import type { Charge } from '@/api/types/catalogs';
import type { FarePart, Money } from '@/api/types/summary';
import { currencyTypes, isMiles } from '@/config/currencies';
import { FeatureFlagsProviderForFunctions } from '@/config/featureFlags';
import { inMilesTitle, inPesos } from '@/helpers/formattedAmount';
import { isEmpty } from '@/helpers/isEmpty';
import { round } from '@/helpers/numbers';
import { type TextKey, translate } from '@/i18n/translate';
import { getAncillariesDetailsData } from '../ancillaries/details';
import type { PriceBreakdown } from '../ancillaries/sums';
import { getCharges } from '../catalogs/charges';
import { getMilesAndCurrencySelectData } from '../milesAndCurrency';
import { amountIn } from './amounts';
import { getProductBreakdown, getSummaryMetadataCurrency } from './selectors';

type FareGroup = PriceBreakdown['details'][number];

/** What a fare in miles costs: its taxes are paid in money. */
interface MilesAndMoney {
  miles: number;
  money: number;
}

export interface FareBreakdown extends Omit<PriceBreakdown, 'total'> {
  /** A fare in miles says it in two lines, one for the miles and one for the money. */
  total: number | string;
  /** The fare in miles alone, to count with. */
  milesAndMoney?: MilesAndMoney;
}

const { ARS, FFCURRENCY } = currencyTypes;

const pricesOf = ({ price }: Pick<FarePart, 'price'>): Money[] => (Array.isArray(price) ? price : []);

const written = ({ amount, currency }: Money) => (isMiles(currency) ? inMilesTitle(amount) : inPesos(amount));

/** A fare in miles counts in the currency that its first detail begins with. */
export function summaryByFare(
  currency: string | null,
  title: string,
  fare: FarePart,
  charges: readonly Charge[],
): FareGroup {
  const { price } = fare;
  const details = fare.details ?? [];
  const titleOf = (code: string) => charges.find((charge) => charge.code === code)?.description ?? code;
  const inMiles = isMiles(currency);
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

export const totalInMiles = ({ miles, money }: MilesAndMoney): string =>
  `${miles} ${translate('label.award')}\n+ ${written({ amount: money, currency: ARS })}`;

/** The fare of the chosen flights, part by part. One in miles has the extras that are being chosen in its total. */
export const getFareDetailsData = createSelector(
  [
    getSummaryMetadataCurrency,
    getProductBreakdown,
    getCharges,
    getMilesAndCurrencySelectData,
    getAncillariesDetailsData,
  ],
  (currency, breakdown, charges, combination, extras): FareBreakdown => {
    const air = breakdown?.airBreakdown;
    const baseFare =
      air?.baseFare && isMiles(currency) ? addFFCURRENCYToINFifNotExists(air.baseFare) : air?.baseFare;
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
    if (!isMiles(currency)) {
      const total = details.reduce((sum, group) => round(sum + round(group.total, 2), 2), 0);
      return { details, total, currency };
    }
    const areExtrasInMiles = isMiles(extras.currency);
    // Without a total in pesos, the taxes are what is known of them: they stand right after the miles.
    const money = amountIn(air?.total, ARS) ?? (isSplit ? 0 : (amountIn(air?.taxes?.price, ARS) ?? 0));
    const milesAndMoney = { miles: amountIn(baseFare?.price, FFCURRENCY) ?? 0, money };
    const total = totalInMiles({
      miles: milesAndMoney.miles + (areExtrasInMiles ? extras.total : 0),
      money: money + (areExtrasInMiles ? 0 : extras.total),
    });
    return { details, total, currency, milesAndMoney };
  },
);
