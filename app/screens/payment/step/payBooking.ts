import { currencyTypes } from '@/config/currencies';
import * as documentTypes from '@/store/shopping/catalogs/documentTypes';
import { getSummaryMetadataShoppingId, isFareInMiles } from '@/store/shopping/flightSummary/selectors';
import { getLoyaltyPaymentCurrency } from '@/store/shopping/loyaltyPaymentOptions';
import { isSaved } from '@/store/shopping/passengersData';
import { getCreditCardFormValues, getSelectedPaymentOptions } from '@/store/shopping/payments/selectors';
import { type CardFormValues, updateCreditCardValues } from '@/store/shopping/payments/slice';
import { getReservedCode } from '@/store/shopping/purchaseGeneration/selectors';
import { sendBookingPurchase, sendIssuePurchase } from '@/store/shopping/purchaseGeneration/slice';
import type { AppThunk, RootState } from '@/store/types';
import { getParsedPassengerData, replacePaymentDocumentTypeWithCodeGds } from '../documentTypes';

/** Miles pay a fare in miles; what the card adds has the currency that the loyalty programme says, or pesos. */
function getSelections(state: RootState) {
  const selections = getSelectedPaymentOptions(state);
  if (!isFareInMiles(state)) return selections;
  const currency = getLoyaltyPaymentCurrency(state) ?? currencyTypes.ARS;
  return selections.map((selection) => selection && { ...selection, currency });
}

/** Pays the trip. With `multiplePayment`, a reservation that an earlier attempt has left is paid, not made again. */
export const payBooking =
  (values: CardFormValues | CardFormValues[], multiplePayment: boolean): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    dispatch(updateCreditCardValues(values));
    const state = getState();
    const types = documentTypes.getDocumentTypes(state);
    const passengers = getParsedPassengerData(state.passengersData, types);
    const cards = getCreditCardFormValues(state).map((card) => ({
      ...card,
      document: replacePaymentDocumentTypeWithCodeGds(card.document, types),
    }));
    const purchase = [
      getSummaryMetadataShoppingId(state) ?? '',
      cards,
      passengers,
      getSelections(state),
    ] as const;
    const reservationCode = multiplePayment && getReservedCode(state);
    if (!reservationCode) return dispatch(sendBookingPurchase(...purchase));
    const first = passengers.passengers[0]?.passengerFormValues;
    const lastName = first && isSaved(first) ? first.lastName : '';
    return dispatch(sendIssuePurchase(...purchase, reservationCode, lastName));
  };
