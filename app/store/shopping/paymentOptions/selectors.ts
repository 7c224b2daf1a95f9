/*
 * Reads the ways to pay out of the store, for one card and for two. Plain selectors hand out parts
 * of the stored answer, and the memoised ones build on them, so an answer is normalised again only
 * when a different one is stored. While there is no answer they fall back on null, an empty
 * string, an empty list or false.
 */
import { createSelector } from '@reduxjs/toolkit';
import { paymentTypes } from '@/config/payment';
import type { RootState } from '@/store/types';
import { monthsOf, normalise } from './normalise';

export const isFetchingPaymentOptions = (state: RootState) => state.paymentOptions.isFetching;
export const getPaymentOptions = (state: RootState) => state.paymentOptions.data;
const getMultiplePaymentOptions = (state: RootState) => state.paymentOptions.multiplePaymentOptions;

export const getPaymentData = (state: RootState) => getPaymentOptions(state)?.paymentData ?? null;
export const getCurrency = (state: RootState) => getPaymentData(state)?.currency ?? '';
export const getAmount = (state: RootState) => getPaymentData(state)?.amount ?? '';

export const getInterestFreeInstallmentsOptions = (state: RootState) =>
  getPaymentOptions(state)?.interestFreeInstallments ?? null;
export const getFixedInstallmentsOptions = (state: RootState) =>
  getPaymentOptions(state)?.fixedInstallments ?? null;

export const normalizePaymentOptions = createSelector(
  getPaymentOptions,
  (options) => options && normalise(options),
);
/**
 * The two-card options may be absent from the state altogether; the test turns that undefined into
 * null, so no answer looks the same here as for one card.
 */
export const normalizeMultiplePaymentOptions = createSelector(getMultiplePaymentOptions, (options) =>
  options ? normalise(options) : null,
);

/** The cards that pay without interest, by number of monthly payments. */
export const getInterestFreeBINS = createSelector(getInterestFreeInstallmentsOptions, (plans) =>
  monthsOf(plans ?? {}).flatMap((installment) =>
    (plans?.[installment] ?? []).flatMap(({ bins }) => (bins ? [{ installment, bins }] : [])),
  ),
);

/**
 * Each step of the path may be missing, and then the result is false instead of undefined.
 */
export const mercadoPagoIsEnabledAsPaymentOption = (state: RootState) =>
  getPaymentOptions(state)?.alternativeFormOfPayments?.[paymentTypes.EXTERNAL]?.includes('MP') ?? false;
