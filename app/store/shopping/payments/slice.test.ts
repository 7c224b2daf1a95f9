/*
 * Runs the payments reducer without a store, to check which slot a card number reaches and how
 * many card forms are kept.
 */
import type { PaymentSelection } from './slice';
import {
  type CardFormValues,
  payments,
  resetOption,
  updateCreditCardValues,
  updateMultipleOptions,
  updateSelectedPaymentOptions,
} from './slice';

const initial = payments(undefined, { type: '' });
const option = { method: 'VI' } as PaymentSelection;
const [first, second] = [{ amount: 1 }, { amount: 2 }] as [CardFormValues, CardFormValues];

test('each card keeps its own choice', () => {
  const chosen = payments(initial, updateSelectedPaymentOptions({ option }, 1));
  // Card 1 is the second slot. Slot 0 must be a real undefined entry for map to reach it and give
  // 'none'.
  expect(chosen.selectedOptions.map((entry) => entry ?? 'none')).toEqual(['none', option]);
  expect(payments(chosen, resetOption('1')).selectedOptions[1]).toBeNull();
  expect(payments(chosen, resetOption()).selectedOptions[1]).toBe(option);
  // Slot 1 lies past the end of the empty list, so nothing is written and the same state object
  // comes back.
  expect(payments(initial, resetOption(1))).toBe(initial);
});

test('one card keeps one form, two cards keep both', () => {
  expect(payments(initial, updateCreditCardValues(first)).creditCardFormValues).toEqual([first]);
  const two = payments(initial, updateMultipleOptions(true));
  // With two cards on, the list is stored as it is instead of being wrapped again.
  expect(payments(two, updateCreditCardValues([first, second])).creditCardFormValues).toEqual([
    first,
    second,
  ]);
});
