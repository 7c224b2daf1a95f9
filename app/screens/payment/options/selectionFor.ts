import type { PaymentMethod } from '@/api/types/catalogs';
import { paymentTypes } from '@/config/payment';
import type { PaymentOptionItem, PaymentOptionRow } from '@/store/shopping/paymentOptions/normalise';
import type { PaymentSelection } from '@/store/shopping/payments/slice';

/** The choice that a press on a card's logo makes. A row with several plans leaves the months open. */
export function selectionFor(
  { option, installments }: PaymentOptionRow,
  entry: PaymentOptionItem,
  payment: Pick<PaymentSelection, 'currency' | 'amount'>,
  catalog: readonly PaymentMethod[],
): PaymentSelection {
  const { method, issuer, bins, blockedBins, paymentMethods = [] } = entry;
  const { installmentAmount, interestRate, totalInterest } = entry;
  return {
    name: option,
    method,
    issuer,
    bins,
    blockedBins,
    paymentMethods,
    ...payment,
    cardIsoCode: catalog.find(({ code }) => code === method)?.cardIsoCode,
    installments: {
      months: installments.length === 1 ? (installments[0] ?? null) : null,
      installmentAmount,
      interestRate,
      totalInterest,
    },
  };
}

const { INTEREST_FREE_INSTALLMENTS, FIXED_INSTALLMENTS, DEBIT_CARDS } = paymentTypes;

export const isCredit = (kind?: string) => kind === INTEREST_FREE_INSTALLMENTS || kind === FIXED_INSTALLMENTS;
export const isCard = (kind?: string) => isCredit(kind) || kind === DEBIT_CARDS;

/** Whether the card can be asked for: a choice of fixed payments waits for its plan. */
export const isComplete = ({ name, installments }: PaymentSelection): boolean =>
  isCard(name) && (name !== FIXED_INSTALLMENTS || typeof installments?.interestRate === 'number');
