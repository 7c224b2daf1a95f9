import type { PaymentMethod } from '@/api/types/catalogs';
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
