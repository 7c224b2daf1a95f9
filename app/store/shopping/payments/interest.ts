import { createSelector } from '@reduxjs/toolkit';
import { currencyTitles } from '@/config/currencies';
import { formattedAmount } from '@/helpers/formattedAmount';
import { translate } from '@/i18n/translate';
import type { PriceBreakdown } from '../ancillaries/sums';
import { getSelectedInstallmentsTotalInterest } from './selectors';

/** What paying in months adds: always pesos, also beside a fare in miles. Nothing where it adds nothing. */
export const getInterestDetailsData = createSelector(
  getSelectedInstallmentsTotalInterest,
  (interest): PriceBreakdown | null => {
    if (!interest) return null;
    const currency = currencyTitles.ARS;
    const line = {
      title: translate('fare-breakdown.financial-cost'),
      price: formattedAmount(interest, currency),
    };
    return { details: [{ ...line, entries: [line], total: interest }], total: interest, currency };
  },
);
