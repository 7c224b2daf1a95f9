import type { PaymentSegment } from '@/api/types/payment';
import type { FlightSummaryResponse } from '@/api/types/summary';
import { getLoyaltyLoginMilesShoppingId } from '@/store/postbooking/loyalty/login';
import * as flightSummary from '@/store/shopping/flightSummary/selectors';
import { fetchLoyaltyPaymentOptions } from '@/store/shopping/loyaltyPaymentOptions';
import {
  createPassengersInitialStructure,
  getPassengersInitialStructure,
} from '@/store/shopping/passengersData';
import { isFetchingPaymentOptions } from '@/store/shopping/paymentOptions/selectors';
import { fetchPaymentOptions } from '@/store/shopping/paymentOptions/slice';
import { fetchDocuments, isFetchingDocumentTypesRules } from '@/store/shopping/rules/documentTypesRules';
import {
  fetchPassengerDataRules,
  isFetchingPassengerDataRules,
} from '@/store/shopping/rules/passengerDataRules';
import {
  fetchSpecialPreferences,
  isFetchingSpecialPreferencesRules,
} from '@/store/shopping/rules/specialPreferencesRules';
import type { AppThunk, RootState } from '@/store/types';
import { getPaymentOptionsRequest } from './checkoutData';

export const isFetchingCheckoutData = (state: RootState) =>
  isFetchingPaymentOptions(state) ||
  isFetchingDocumentTypesRules(state) ||
  isFetchingSpecialPreferencesRules(state) ||
  isFetchingPassengerDataRules(state);

/** Everything that the checkout needs, at once. What fails is missing in the step that reads it. */
export const loadCheckout =
  (
    summary: FlightSummaryResponse,
    segments: PaymentSegment[],
    milesExchange: boolean,
  ): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const request = getPaymentOptionsRequest(summary, segments, milesExchange);
    const routes = flightSummary.mapFlightRoutes(getState());
    dispatch(createPassengersInitialStructure(getPassengersInitialStructure(summary.passengers)));
    // The checkout opens without waiting for the loyalty programme's answer.
    if (milesExchange) {
      dispatch(fetchLoyaltyPaymentOptions(getLoyaltyLoginMilesShoppingId(getState()) ?? ''));
    }
    return Promise.all([
      // The earlier options stay until the new ones are there.
      dispatch(fetchPaymentOptions(request, request.product, true)),
      dispatch(fetchDocuments(routes)),
      dispatch(fetchSpecialPreferences(routes)),
      dispatch(fetchPassengerDataRules(routes)),
    ]);
  };
