import type { ServerError } from '@/api/types/errors';
import type { MilesAndCurrencyCombinations } from '@/api/types/offers';
import { endpoints } from '@/config/endpoints';
import { encodePathPart } from '@/helpers/encodePathPart';
import { type Answer, answerOfFailure } from '../answer';
import { requestSlice } from '../requestSlice';
import type { RootState } from '../types';

/** What a fare in miles leaves to be paid in money. */
export const loyaltyPaymentOptions = requestSlice<
  MilesAndCurrencyCombinations,
  MilesAndCurrencyCombinations,
  Answer<ServerError>
>('FETCH_LOYALTY_PAYMENT_OPTIONS', {
  error: answerOfFailure<ServerError>,
  reset: 'RESET_LOYALTY_PAYMENT_OPTIONS',
});
export const {
  start: fetchLoyaltyPaymentOptionsStart,
  success: fetchLoyaltyPaymentOptionsSuccess,
  error: fetchLoyaltyPaymentOptionsError,
  reset: resetLoyaltyPaymentOptions,
} = loyaltyPaymentOptions;

/** The trip can be bought without it. */
export const fetchLoyaltyPaymentOptions = (shoppingId: string) =>
  loyaltyPaymentOptions.request((api) =>
    api.get(endpoints.LOYALTY_PAYMENT_OPTIONS(encodePathPart(shoppingId)), { isQuiet: true }),
  );

export const getLoyaltyCashTotal = (state: RootState) => state.loyaltyPaymentOptions.data?.cashTotal ?? null;
/** What the card pays with where miles pay the rest. */
export const getLoyaltyPaymentCurrency = (state: RootState) => getLoyaltyCashTotal(state)?.currency ?? null;
