import type { FlightSummaryResponse } from '@/api/types/summary';
import { paymentProducts } from '@/config/payment';
import { getPaymentOptionsRequest, getSegments } from '@/screens/search/summary/checkoutData';
import { getAirports } from '@/store/shopping/catalogs/airports';
import { fetchDocumentTypes } from '@/store/shopping/catalogs/documentTypes';
import { fetchPaymentMethods } from '@/store/shopping/catalogs/paymentMethods';
import * as flightSummary from '@/store/shopping/flightSummary/selectors';
import { getFlightSummaryData } from '@/store/shopping/flightSummary/selectors';
import { normalizePaymentOptions } from '@/store/shopping/paymentOptions/selectors';
import { fetchPaymentOptions, resetPaymentOptions } from '@/store/shopping/paymentOptions/slice';
import { fetchDocuments } from '@/store/shopping/rules/documentTypesRules';
import type { AppThunk } from '@/store/types';

const { EXCHANGE } = paymentProducts;

/** The ways to pay what the change costs. */
export const askForPaymentOptions = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const state = getState();
  const summary = getFlightSummaryData(state) as FlightSummaryResponse | null;
  if (!summary?.flightInformation?.legs) {
    // Those of another purchase are none for this one.
    dispatch(resetPaymentOptions());
    return;
  }
  const segments = getSegments(summary.flightInformation.legs, getAirports(state));
  const request = { ...getPaymentOptionsRequest(summary, segments, false), product: EXCHANGE };
  // The earlier options stay until the new ones are there.
  await dispatch(fetchPaymentOptions(request, EXCHANGE, EXCHANGE));
};

/** Everything that the checkout needs. False without a way to pay. */
export const loadCheckout = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  await Promise.all([
    dispatch(askForPaymentOptions()),
    dispatch(fetchDocuments(flightSummary.mapFlightRoutes(getState()))),
    dispatch(fetchDocumentTypes()),
    dispatch(fetchPaymentMethods()),
  ]);
  return Boolean(normalizePaymentOptions(getState())?.some(({ rows }) => rows?.length));
};
