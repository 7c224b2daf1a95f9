import { createSelector } from '@reduxjs/toolkit';
import type { Catalog, PaymentMethod } from '@/api/types/catalogs';
import { endpoints } from '@/config/endpoints';
import { requestSlice } from '@/store/requestSlice';
import type { RootState } from '@/store/types';
import { resources } from './resources';

export const paymentMethods = requestSlice<Catalog<PaymentMethod>>('FETCH_PAYMENT_METHODS');
export const {
  start: fetchPaymentMethodsStart,
  success: fetchPaymentMethodsSuccess,
  error: fetchPaymentMethodsError,
} = paymentMethods;

export const fetchPaymentMethods = () => paymentMethods.request((api) => api.get(endpoints.PAYMENT_METHODS));

export const isFetchingPaymentMethods = (state: RootState) => state.paymentMethods.isFetching;
export const getPaymentMethods = (state: RootState) => resources(state.paymentMethods);
export const getPaymentMethodUriLogoByCode = createSelector(
  [getPaymentMethods, (_: RootState, code: string) => code],
  (methods, code) => methods.find((method) => method.code === code)?.imageLogo,
);
