/** Why the travel assistance partner gives no plans, or no page to pay one. */
export const AssistCardErrors = {
  alreadyPurchaseAC: 'travel-assistance.payment-link.voucher-issued-error',
  reservationMissingDataAC: 'travel-assistance.reservation-response.missing-data',
} as const;
