import type { PaymentMethod } from '@/api/types/catalogs';
import { paymentTypes } from '@/config/payment';
import { getPaymentMethods } from '@/store/shopping/catalogs/paymentMethods';
import type { getInterestFreeBINS } from '@/store/shopping/paymentOptions/selectors';
import { getSelectedPaymentOptions } from '@/store/shopping/payments/selectors';
import { type PaymentSelection, updateSelectedPaymentOptions } from '@/store/shopping/payments/slice';
import type { AppThunk, RootState } from '@/store/types';
import { binOf, matchesBins } from './cardNumber';
import type { CardContext } from './cardRules';

const selectionOf = (state: RootState, card: number) => getSelectedPaymentOptions(state)[card];

export const chosenMethod = (state: RootState, card: number): PaymentMethod | undefined =>
  getPaymentMethods(state).find(({ code }) => code === selectionOf(state, card)?.method);

export function cardContext(state: RootState, card: number): CardContext {
  const selection = selectionOf(state, card);
  const method = chosenMethod(state, card);
  return {
    creditCardDigitCount: method?.digitCount,
    creditCardSecurityCodeDigitCount: method?.securityCodeDigitCount,
    bins: selection?.bins ?? [],
    blockedBins: selection?.blockedBins ?? [],
  };
}

/** Where nobody says which cards fit an offer, it is those that the offer itself names. */
export function offeredCards(
  fitting: readonly PaymentMethod[],
  selection: PaymentSelection | null | undefined,
  catalog: readonly PaymentMethod[],
): readonly PaymentMethod[] {
  if (fitting.length > 0 || !selection) return fitting;
  const named = selection.paymentMethods?.map(({ method }) => method) ?? [];
  const codes = named.length > 0 ? named : [selection.method];
  return catalog.filter(({ code }) => codes.includes(code));
}

/** A bank's offer holds for several brands: the one that was picked brings its own card numbers. */
export const chooseBrand =
  (card: number, brand?: string): AppThunk =>
  (dispatch, getState) => {
    const selection = selectionOf(getState(), card);
    if (!selection || (selection.method === brand && selection.bins?.length)) return;
    const entry = selection.paymentMethods?.find(({ method }) => method === brand);
    if (!entry) return;
    const { method, bins, blockedBins } = entry;
    const known = getPaymentMethods(getState()).find(({ code }) => code === method);
    const cardIsoCode = entry.cardIsoCode ?? known?.cardIsoCode;
    dispatch(
      updateSelectedPaymentOptions(
        { option: { ...selection, method, bins, blockedBins, cardIsoCode } },
        card,
      ),
    );
  };

/** In how many months a card would pay without interest, whose number was typed under an offer with it. */
export function betterFinancing(
  plans: ReturnType<typeof getInterestFreeBINS>,
  selection: PaymentSelection | null | undefined,
  number: string,
): string | undefined {
  if (selection?.name !== paymentTypes.FIXED_INSTALLMENTS) return undefined;
  const bin = binOf(number);
  return plans.find(({ bins: [first] }) => first && 'values' in first && matchesBins(bin, [first]))
    ?.installment;
}
