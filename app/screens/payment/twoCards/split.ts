import { round } from '@/helpers/numbers';
import {
  getAncillariesSummaryTotal,
  getMinimumFirstCardAncillariesPayment,
} from '@/store/shopping/ancillaries/generationSelectors';
import { getFlightSummaryMinimum, getFlightSummaryTotal } from '@/store/shopping/flightSummary/selectors';
import type { RootState } from '@/store/types';

/** The least that a card pays. */
export const MIN_PAYMENT_CONSTRAINT = 100;

/** What both cards pay together; once extras were sent, their total has the fare in it. */
export const getSplitTotal = (state: RootState): number =>
  getAncillariesSummaryTotal(state) || getFlightSummaryTotal(state) || 0;

/** The first card pays at least the taxes and the extras. */
export const getSplitMinimum = (state: RootState): number =>
  round(getMinimumFirstCardAncillariesPayment(state) || getFlightSummaryMinimum(state), 2) ||
  MIN_PAYMENT_CONSTRAINT;

/** An amount as people type it: to the cent at most. */
export const readAmount = (typed: string): number =>
  /^\d+([.,]\d{1,2})?$/.test(typed) ? Number(typed.replace(',', '.')) : Number.NaN;

export interface Bounds {
  minAmount: number;
  maxAmount: number;
}

export function amountProblem(typed: string, { minAmount, maxAmount }: Bounds) {
  const amount = readAmount(typed || '0');
  if (Number.isNaN(amount)) return 'unreadable';
  if (amount > maxAmount) return 'above';
  return amount < minAmount ? 'below' : undefined;
}
