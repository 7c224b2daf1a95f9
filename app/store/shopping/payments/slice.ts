import { createAction, createReducer } from '@reduxjs/toolkit';
import type { BinRule, PaymentPlan } from '@/api/types/payment';
import { CARDS_METHOD } from '@/config/payment';

/** The way to pay that was chosen for one card. */
export interface PaymentSelection {
  /** The kind of option: "FIXED_INSTALLMENTS" and the like. */
  name: string;
  method: string;
  issuer?: string | null;
  /** The card brands behind a bank's logo. */
  paymentMethods?: (Omit<PaymentPlan, 'paymentMethod'> & { method: string; cardIsoCode?: string })[];
  bins?: BinRule[];
  blockedBins?: BinRule[];
  currency: string;
  amount: number;
  cardIsoCode?: string;
  installments?: {
    /** Nothing until a plan is chosen from a row that has several. */
    months: number | string | null;
    installmentAmount?: number;
    interestRate?: number;
    totalInterest?: number;
  };
}

/** Who pays: a picker keeps its choice as a list of one code. */
export interface PayerFormValues {
  billingAddress: {
    country: string[];
    province: string[];
    city: string;
    street: string;
    number: string;
    zipCode: string;
    floor?: string;
    apartment?: string;
  };
  document: { type: string[]; number: string };
  taxPayer: { category: string[]; number: string };
}

export interface CardFormValues extends PayerFormValues {
  creditCard: {
    cardCode: string[];
    number: string;
    /** "MM/YYYY". */
    expirationDate: string;
    cvc: string;
    holderName: string;
  };
  /** The card's part of the price, where two cards pay. */
  amount?: number;
}

export interface Payments {
  /** By card; nothing for a card without a choice. */
  selectedOptions: (PaymentSelection | null | undefined)[];
  isMultiplePaymentsAvailable: boolean;
  /** By card, like the options. */
  creditCardFormValues: CardFormValues[];
  isMercadoPagoPayment: boolean;
}

type Card = number | string;

export const updateSelectedPaymentOptions = createAction(
  'UPDATE_SELECTED_PAYMENT_OPTIONS',
  ({ option }: { option?: PaymentSelection | null }, currentCard: Card = CARDS_METHOD.FIRST) => ({
    payload: { option, currentCard },
  }),
);
export const resetOption = createAction('RESET_OPTION', (currentCard: Card = CARDS_METHOD.FIRST) => ({
  payload: { currentCard },
}));
/** Whether two cards pay; said before the card forms are stored. */
export const updateMultipleOptions = createAction<boolean>('UPDATE_MULTIPLE_OPTIONS');
export const updateCreditCardValues = createAction<CardFormValues | CardFormValues[]>(
  'UPDATE_CREDIT_CARD_VALUES',
);
export const updateMercadoPagoOption = createAction<boolean>('UPDATE_MERCADO_PAGO_OPTION');
export const resetCreditCardValues = createAction('RESET_CREDIT_CARD_VALUES');
export const resetPayments = createAction('RESET_PAYMENTS');

const initial: Payments = {
  selectedOptions: [],
  isMultiplePaymentsAvailable: false,
  creditCardFormValues: [],
  isMercadoPagoPayment: false,
};

/** How the traveller wants to pay. Card data lives here only until the payment is over. */
export const payments = createReducer(initial, (builder) =>
  builder
    .addCase(updateSelectedPaymentOptions, (state, { payload: { option, currentCard } }) => {
      const selectedOptions = [...state.selectedOptions];
      selectedOptions[Number(currentCard)] = option;
      // A first card without a choice is an empty entry, not a hole that a list function would skip.
      return { ...state, selectedOptions: Array.from(selectedOptions) };
    })
    .addCase(resetOption, (state, { payload }) => {
      const card = Number(payload.currentCard);
      if (card < state.selectedOptions.length) state.selectedOptions[card] = null;
    })
    .addCase(updateMultipleOptions, (state, { payload }) => ({
      ...state,
      isMultiplePaymentsAvailable: payload,
    }))
    .addCase(updateCreditCardValues, (state, { payload }) => ({
      ...state,
      creditCardFormValues: (state.isMultiplePaymentsAvailable ? payload : [payload]) as CardFormValues[],
    }))
    .addCase(updateMercadoPagoOption, (state, { payload }) => ({ ...state, isMercadoPagoPayment: payload }))
    .addCase(resetCreditCardValues, (state) => ({ ...state, creditCardFormValues: [] }))
    .addCase(resetPayments, () => initial),
);
