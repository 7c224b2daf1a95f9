/*
 * Fetches the rules for the order of the payment options and reads them back, with empty values
 * where nothing was loaded. The actions and the request both come from one requestSlice.
 */
import type { Catalog } from '@/api/types/catalogs';
import type { PaymentOptionOrderRule } from '@/api/types/payment';
import { endpoints } from '@/config/endpoints';
import { requestSlice } from '../requestSlice';
import type { RootState } from '../types';

/** In which order the airline wants its ways to pay shown: one card, two cards, MercadoPago. */
export const paymentOptionsOrder = requestSlice<Catalog<PaymentOptionOrderRule>>(
  'FETCH_PAYMENT_OPTIONS_ORDER_RULES',
);
export const {
  start: fetchPaymentOptionsOrderRulesStart,
  success: fetchPaymentOptionsOrderRulesSuccess,
  error: fetchPaymentOptionsOrderRulesError,
} = paymentOptionsOrder;

export const fetchPaymentOptionsOrderRules = () =>
  paymentOptionsOrder.request((api) => api.get(endpoints.PAYMENT_OPTIONS_ORDER));

/**
 * Shared constants, because a literal inside the selectors would be a new reference at each call
 * and look like a change to whoever compares results.
 */
const noOrder: Partial<Catalog<PaymentOptionOrderRule>> = {};
const noRules: PaymentOptionOrderRule[] = [];

export const getPaymentOptionsOrderRulesData = (state: RootState) =>
  state.paymentOptionsOrder.data ?? noOrder;
/**
 * Without an answer this falls through noOrder, which has no resources, to noRules.
 */
export const getPaymentOptionsOrderRules = (state: RootState) =>
  getPaymentOptionsOrderRulesData(state).resources ?? noRules;
export const isFetchingPaymentOptionsOrderRules = (state: RootState) => state.paymentOptionsOrder.isFetching;
