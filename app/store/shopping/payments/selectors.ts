import { createSelector } from '@reduxjs/toolkit';
import type { PaymentMethod } from '@/api/types/catalogs';
import type { BinRule } from '@/api/types/payment';
import { CARDS_METHOD, paymentTypes } from '@/config/payment';
import type { RootState } from '@/store/types';
import { getPaymentMethods } from '../catalogs/paymentMethods';
import { monthsOf } from '../paymentOptions/normalise';
import { getFixedInstallmentsOptions, getPaymentOptions } from '../paymentOptions/selectors';
import type { PaymentSelection } from './slice';

const noSelections: PaymentSelection[] = [];
const noBins: BinRule[] = [];
const noMethods: PaymentMethod[] = [];

export const getSelectedPaymentOptions = (state: RootState) => state.payments.selectedOptions ?? noSelections;
export const getMultipleOptions = (state: RootState) => state.payments.isMultiplePaymentsAvailable;
export const getCreditCardFormValues = (state: RootState) => state.payments.creditCardFormValues;
export const isMercadoPagoPayment = (state: RootState) => state.payments.isMercadoPagoPayment;

const selectionOf = (card: number) => (state: RootState) => getSelectedPaymentOptions(state)[card];
const getFirstSelection = selectionOf(CARDS_METHOD.FIRST);

/** The first card's choice with the name of its brand. */
export const mapSelectedPaymentOption = createSelector(
  getFirstSelection,
  getPaymentMethods,
  (selection, methods) => {
    const method = selection && methods.find(({ code }) => code === selection.method);
    return method && { ...selection, methodName: method.name };
  },
);

/** What paying in months adds to the price; nothing where it adds nothing. */
export const getSelectedInstallmentsTotalInterest = createSelector(getFirstSelection, (selection) =>
  selection?.name === paymentTypes.FIXED_INSTALLMENTS ? selection.installments?.totalInterest : null,
);

/** For each number of monthly payments: itself where the first card's brand offers it, else nothing. */
export const getFixedInstallmentsBySelectedMethod = createSelector(
  getFirstSelection,
  getPaymentOptions,
  (selection, options) =>
    selection && options
      ? monthsOf(options.fixedInstallments).map((months) =>
          options.fixedInstallments?.[months]?.some(({ paymentMethod }) => paymentMethod === selection.method)
            ? months
            : null,
        )
      : undefined,
);

// Each of these makes a selector for one card; it remembers its result for as long as the caller keeps it.

export const getPaymentMethodByIndex = (card: number) =>
  createSelector(selectionOf(card), (selection) => selection?.method ?? '');

export const getSelectedPaymentOptionBinsByIndex = (card: number) =>
  createSelector(selectionOf(card), (selection) => selection?.bins ?? noBins);

export const getSelectedPaymentOptionBlockedBinsByIndex = (card: number) =>
  createSelector(selectionOf(card), (selection) => selection?.blockedBins ?? noBins);

/** The plans with interest of the card's brand. */
export const mapFixedInstallmentsByIndex = (card: number) =>
  createSelector(selectionOf(card), getFixedInstallmentsOptions, (selection, plans) =>
    selection && plans
      ? monthsOf(plans).flatMap((months) =>
          (plans[months] ?? [])
            .filter(({ paymentMethod }) => paymentMethod === selection.method)
            .map((plan) => ({ ...plan, months })),
        )
      : [],
  );

/** The card brands that fit what was chosen: a bank's offer may hold for several. */
export const getCreditCardOptionsByIndex = (card: number) =>
  createSelector(selectionOf(card), getPaymentOptions, getPaymentMethods, (selection, options, catalog) => {
    if (!selection || !options) return noMethods;
    const { issuer, method, name, installments } = selection;
    if (!issuer) return catalog.filter(({ code }) => code === method).slice(0, 1);
    if (name !== paymentTypes.INTEREST_FREE_INSTALLMENTS) return noMethods;
    const plans = options.interestFreeInstallments?.[String(installments?.months)] ?? [];
    const brands = plans.filter((plan) => plan.issuer === issuer).map((plan) => plan.paymentMethod);
    return catalog.filter(({ code }) => brands.includes(code));
  });
