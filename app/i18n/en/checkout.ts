import type { checkoutTexts as spanish } from '../es/checkout';
import type { Translated } from '../types';

export const checkoutTexts = {
  CHECKOUT_cash: 'Single payment',
  CHECKOUT_installments: (plural: boolean) => (plural ? 'Installments' : 'Installment'),
  CHECKOUT_interestFreeInstallments: 'interest-free',
  CHECKOUT_fixedInstallments: 'fixed',
  booking: { 'passengers-data': 'Passenger details' },
  checkout: {
    'debit-payment-fee': 'Payment in one installment',
    'fixed-fees': 'fixed installments',
    'fixed-fees-of': (amount: string | number) => `Fixed fees of ${amount}`,
    'without-interest': 'interest-free',
    'see-more-options': (count: number, more: boolean) => `See ${count} ${more ? 'more' : 'less'} options`,
    'change-payment-method': 'Change payment method',
    'total-to-pay': (amount: string | number) => `Total to pay ${amount}`,
    'final-total-price': 'Final total price',
    'detail-of-your-flight': 'Details of your flight',
    'your-payment': 'Your payment',
    'pay-now': 'Pay now',
    'maintain-rate-for': (time: string) => `Maintain rate for ${time}`,
    'payment-with-cash': 'Cash payment',
    'pay-with-credit-card': 'Pay by credit card',
    'pay-with-debit-card': 'Pay by debit card',
    'pay-with-cash': 'Pay in cash',
    'select-your-card-and-complete-the-payment-information':
      'Select your card and fill in the payment details',
  },
} satisfies Translated<typeof spanish>;
