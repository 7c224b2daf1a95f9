// How travellers can pay.
//
// - `paymentMethods`: the card brands and banks, as the app's catalog has them.
// - `paymentOptions(product, data)`: what they offer for an amount.
// - `planOf(card, options)`: the offer that a card is charged by, if there is one.

import type { PaymentMethod } from '../../app/api/types/catalogs';
import type {
  BinRule,
  PaymentData,
  PaymentOptionsResponse,
  PaymentPlan,
  PlansByMonths,
} from '../../app/api/types/payment';
import type { CardRequest } from '../../app/api/types/purchase';
import { paymentProducts } from '../../app/config/payment';
import { cents } from './money';

const method = (
  code: string,
  name: string,
  cardIsoCode = code,
  digits = 16,
  securityDigits = 3,
): PaymentMethod => ({
  code,
  name,
  imageLogo: `${process.env.EXPO_PUBLIC_API_BASE_URL ?? 'http://localhost:4010'}/pictures/cards/${code}.png`,
  cardIsoCode,
  digitCount: [digits],
  securityCodeDigitCount: [securityDigits],
});

export const paymentMethods: PaymentMethod[] = [
  method('VI', 'Visa'),
  method('MC', 'Mastercard', 'CA'),
  method('AX', 'American Express', 'AX', 15, 4),
  method('VD', 'Visa Débito', 'VI'),
  method('MD', 'Mastercard Débito', 'CA'),
  method('BAND', 'Banco Andino'),
  method('BSUR', 'Banco del Sur'),
  method('MP', 'Mercado Pago'),
];

/** The cards of each brand that take money from an account. */
const debit: Record<string, BinRule> = {
  VI: { start: 451700, end: 451799 },
  MC: { start: 527500, end: 527599 },
};

/** The cards that each bank gives out. */
const banks: Record<string, Record<string, number>> = {
  BAND: { VI: 450102, MC: 510102 },
  BSUR: { VI: 450103, MC: 510103 },
};

const ofBrand = (paymentMethod: string): PaymentPlan => ({
  paymentMethod,
  bins: [],
  blockedBins: debit[paymentMethod] ? [debit[paymentMethod]] : [],
});

const ofBank = (issuer: string): PaymentPlan[] =>
  Object.entries(banks[issuer] ?? {}).map(([paymentMethod, bin]) => ({
    paymentMethod,
    issuer,
    bins: [{ values: [bin] }],
    blockedBins: [],
  }));

const brands = ['VI', 'MC', 'AX'].map(ofBrand);
const interestFree: PlansByMonths = {
  '1': brands,
  '3': [ofBrand('AX'), ...ofBank('BAND'), ...ofBank('BSUR')],
  '6': ofBank('BAND'),
};
const debitDetails: PaymentPlan[] = [
  { paymentMethod: 'VD', bins: debit.VI ? [debit.VI] : [], blockedBins: [] },
  { paymentMethod: 'MD', bins: debit.MC ? [debit.MC] : [], blockedBins: [] },
];
/** What is added to the price, in percent, by number of monthly payments. */
const interest: Record<string, number> = { '3': 9.5, '6': 19, '9': 29.5, '12': 41 };

/** Nothing for a card that pays without interest. */
export const interestRateOf = ({ installment }: CardRequest): number | undefined =>
  installment?.interestAmount ? interest[String(installment.months)] : undefined;

/** Every month is paid to the cent, and the price is what the months add up to. */
function priced(plan: PaymentPlan, months: string, amount: number, interestRate = 0): PaymentPlan {
  const installmentAmount = cents((amount * (1 + interestRate / 100)) / Number(months));
  if (interestRate === 0) return { ...plan, installmentAmount, interestRate, totalInterest: 0 };
  const totalAmount = cents(installmentAmount * Number(months));
  return {
    ...plan,
    installmentAmount,
    interestRate,
    totalInterest: cents(totalAmount - amount),
    totalAmount,
  };
}

const pricedPlans = (plans: PlansByMonths, amount: number): PlansByMonths =>
  Object.fromEntries(
    Object.entries(plans).map(([months, offers]) => [
      months,
      offers.map((offer) => priced(offer, months, amount)),
    ]),
  );

/** Two cards, and the money part of a fare in miles, are paid without interest. */
const withoutInterest: string[] = [paymentProducts.MULTIPLE_PAYMENT, paymentProducts.MILES];

export function paymentOptions(product: string, { currency, amount }: PaymentData): PaymentOptionsResponse {
  const options: PaymentOptionsResponse = {
    interestFreeInstallments: pricedPlans(interestFree, amount),
    debitCards: debitDetails.map(({ paymentMethod }) => paymentMethod),
    debitCardDetails: pricedPlans({ '1': debitDetails }, amount),
    alternativeFormOfPayments: { EXTERNAL: product === paymentProducts.TICKET ? ['MP'] : [] },
    paymentData: { currency, amount },
  };
  if (withoutInterest.includes(product)) return options;
  const fixedInstallments = Object.fromEntries(
    Object.entries(interest).map(([months, rate]) => [
      months,
      brands
        .filter(({ paymentMethod }) => paymentMethod !== 'AX' || Number(months) <= 6)
        .map((brand) => priced(brand, months, amount, rate)),
    ]),
  );
  return { ...options, fixedInstallments };
}

const admits = ({ bins = [], blockedBins = [] }: PaymentPlan, number: string) => {
  const bin = Number(number.slice(0, 6));
  const has = (rules: BinRule[]) =>
    rules.some((rule) =>
      'values' in rule ? rule.values.includes(bin) : rule.start <= bin && bin <= rule.end,
    );
  return (bins.length === 0 || has(bins)) && !has(blockedBins);
};

export function planOf(card: CardRequest, options: PaymentOptionsResponse): PaymentPlan | undefined {
  const months = String(card.installment?.months ?? 1);
  const interestAmount = Number(card.installment?.interestAmount ?? 0);
  return [options.interestFreeInstallments, options.debitCardDetails, options.fixedInstallments]
    .flatMap((plans) => plans?.[months] ?? [])
    .find(
      (plan) =>
        plan.paymentMethod === card.cardCode &&
        (plan.totalInterest ?? 0) === interestAmount &&
        admits(plan, card.number),
    );
}
