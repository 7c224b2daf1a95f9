/** What is paid for, as the payment options are asked for it. */
export const paymentProducts = {
  ANCILLARIES: 'ANCILLARIES',
  TICKET: 'TICKET',
  MILES: 'MILES',
  MULTIPLE_PAYMENT: 'TICKET_2CARDS',
  EXCHANGE: 'EXCHANGE',
  PAID_SEATS: 'PAID_SEATS',
} as const;

/** The kinds of payment: of an option to choose, of a purchase, or of a booking's payment. */
export const paymentTypes = {
  ALTERNATIVE_FORM_OF_PAYMENTS: 'AFOP',
  DEBIT_CARDS: 'DEBIT_CARDS',
  CREDIT_CARD: 'CREDIT_CARD',
  INTEREST_FREE_INSTALLMENTS: 'INTEREST_FREE_INSTALLMENTS',
  FIXED_INSTALLMENTS: 'FIXED_INSTALLMENTS',
  EXTERNAL: 'EXTERNAL',
  AWARD: 'AWARD',
} as const;

/** Where a card stands in the lists of a payment with one or two cards. */
export const CARDS_METHOD = { FIRST: 0, SECOND: 1 } as const;
