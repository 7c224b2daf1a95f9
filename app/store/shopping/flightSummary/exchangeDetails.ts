import { createSelector } from '@reduxjs/toolkit';
import { formattedAmount } from '@/helpers/formattedAmount';
import { type TextKey, translate } from '@/i18n/translate';
import { amountIn } from './amounts';
import {
  getFlightSummaryChangeFeeTotal,
  getFlightSummaryTotal,
  getProductBreakdown,
  getSummaryMetadataCurrency,
} from './selectors';

/** What a flight change costs: the charge for it, and the difference between the fares. */
export const getExchangesDetails = createSelector(
  [getSummaryMetadataCurrency, getProductBreakdown, getFlightSummaryTotal, getFlightSummaryChangeFeeTotal],
  (currency, breakdown, total, changeFee) => {
    const line = (title: TextKey, amount: number | undefined) => ({
      title: translate(title),
      price: formattedAmount(amount, currency),
    });
    return [
      {
        ...line('exchange.flight-summary.total', total),
        entries: [
          line('exchange.flight-summary.fares.charge-penaltie', changeFee),
          line('exchange.flight-summary.fares.exchange-fee', amountIn(breakdown?.total, 'ARS')),
        ],
      },
    ];
  },
);
