import { resetBookings } from '@/store/postbooking/booking/slice';
import { endMemberSession } from '@/store/postbooking/loyalty/session';
import { isFareInMiles } from '@/store/shopping/flightSummary/selectors';
import { resetLoyaltyPaymentOptions } from '@/store/shopping/loyaltyPaymentOptions';
import { resetPassengers } from '@/store/shopping/passengers/slice';
import { resetPassengersData } from '@/store/shopping/passengersData';
import { resetPaymentOptions } from '@/store/shopping/paymentOptions/slice';
import { resetPayments } from '@/store/shopping/payments/slice';
import { resetPurchaseGeneration } from '@/store/shopping/purchaseGeneration/slice';
import { resetPurchaseMercadoPago } from '@/store/shopping/purchaseMercadoPago';
import { resetSelectedOffers } from '@/store/shopping/searchResults';
import type { AppThunk } from '@/store/types';

/** A checkout that is given up leaves nothing to the next one, nor a member signed in who wanted to pay in miles. */
export const clearCheckout = (): AppThunk => (dispatch, getState) => {
  dispatch(resetPurchaseGeneration());
  dispatch(resetPurchaseMercadoPago());
  dispatch(resetPayments());
  dispatch(resetPaymentOptions());
  dispatch(resetLoyaltyPaymentOptions());
  dispatch(resetPassengers());
  dispatch(resetSelectedOffers());
  dispatch(resetPassengersData());
  dispatch(resetBookings());
  if (isFareInMiles(getState())) dispatch(endMemberSession());
};
