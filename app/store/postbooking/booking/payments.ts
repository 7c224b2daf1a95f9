import type { BookingPayment } from '@/api/types/booking';
import { currencyTypes } from '@/config/currencies';
import { paymentTypes } from '@/config/payment';
import { round } from '@/helpers/numbers';
import { type TextKey, translate } from '@/i18n/translate';
import { getPaymentMethods } from '@/store/shopping/catalogs/paymentMethods';
import type { RootState } from '@/store/types';
import { getAFOPNameByCode } from './options';
import { getBookingData } from './selectors';

const none: BookingPayment[] = [];

export const getBookingPayment = (state: RootState) => getBookingData(state)?.payments ?? none;

/** What all payments come to; nothing for a booking that lists none. */
export const getBookingTotalPrice = (state: RootState) => {
  const data = getBookingData(state);
  if (data && !data.payments) return null;
  return round(
    getBookingPayment(state).reduce((total, { price }) => total + price, 0),
    2,
  );
};

export const getBookingRevenueData = (state: RootState) => getBookingData(state)?.revenueData ?? null;
export const getBookingPaymentTotal = (state: RootState) => getBookingRevenueData(state)?.total ?? 0;
export const getBookingPaymentCurrency = (state: RootState) =>
  getBookingRevenueData(state)?.currency || currencyTypes.ARS;

const payment = (state: RootState, index: number) => getBookingPayment(state)[index];

export const getBookingPaymentStatus = (state: RootState, index: number) =>
  payment(state, index)?.afopInformation?.status ?? null;
export const getBookingPaymentTransactionId = (state: RootState, index: number) =>
  payment(state, index)?.afopInformation?.transactionId ?? null;
export const getBookingPaymentType = (state: RootState, index: number) =>
  payment(state, index)?.paymentType ?? null;
export const getBookingPaymentCode = (state: RootState, index: number) =>
  payment(state, index)?.paymentCode ?? null;
export const getPaymentType = (state: RootState, index: number) => payment(state, index)?.paymentType ?? '';

const typeNames: Partial<Record<string, TextKey>> = {
  [paymentTypes.ALTERNATIVE_FORM_OF_PAYMENTS]: 'label.cash',
  [paymentTypes.CREDIT_CARD]: 'label.credit-card',
  [paymentTypes.EXTERNAL]: 'label.mercado-pago',
};

export const getPaymentTypeName = (state: RootState, index: number) => {
  const paid = payment(state, index);
  return paid ? translate(typeNames[paid.paymentType] ?? 'label.debit-card') : '';
};

/** The card's brand, or the network where it is paid in cash. */
export const getPaymentCodeName = (state: RootState, index: number) => {
  const paid = payment(state, index);
  if (!paid) return '';
  return paid.paymentType === paymentTypes.ALTERNATIVE_FORM_OF_PAYMENTS
    ? getAFOPNameByCode(paid.paymentCode)
    : (getPaymentMethods(state).find(({ code }) => code === paid.paymentCode)?.name ?? '');
};

export const getPaymentCardMaskByIndex = (state: RootState, index: number) =>
  payment(state, index)?.cardMask ?? '';
export const getBookingPaymentTotalByIndex = (state: RootState, index: number) =>
  payment(state, index)?.price ?? 0;
export const getBookingPaymentCurrencyByIndex = (state: RootState, index: number) =>
  payment(state, index)?.currency || currencyTypes.ARS;

export const getBookingPaymentsAuthorizationCode = (state: RootState, index: number) =>
  payment(state, index)?.authorizationCode ?? null;
export const getBookingPaymentsPrice = (state: RootState, index: number) =>
  payment(state, index)?.price ?? null;
export const getBookingPaymentsCurrency = (state: RootState, index: number) =>
  payment(state, index)?.currency ?? null;
export const getBookingPaymentsPaymentCode = getBookingPaymentCode;
