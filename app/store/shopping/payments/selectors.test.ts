/*
 * Checks the selectors of the chosen payment on small states built by hand, without a store. Each
 * state holds the selections in card order, the first card at 0, beside the same plans and a
 * catalog of three brands.
 */
import type { PlansByMonths } from '@/api/types/payment';
import type { RootState } from '@/store/types';
import {
  getCreditCardOptionsByIndex,
  getFixedInstallmentsBySelectedMethod,
  getPaymentMethodByIndex,
  getSelectedInstallmentsTotalInterest,
  getSelectedPaymentOptionBinsByIndex,
  mapFixedInstallmentsByIndex,
} from './selectors';
import type { PaymentSelection } from './slice';

const ofBank = (paymentMethod: string) => ({ paymentMethod, issuer: 'BAND' });
/**
 * For 3 months the bank lists MC before VI, the reverse of the catalog, so the result shows which
 * of the two orders was followed.
 */
const interestFreeInstallments: PlansByMonths = {
  '3': [ofBank('MC'), ofBank('VI'), { paymentMethod: 'AX' }],
  '6': [ofBank('MC')],
};
const fixedInstallments: PlansByMonths = {
  '12': [{ paymentMethod: 'VI', totalAmount: 140 }],
  '3': [{ paymentMethod: 'VI', totalAmount: 110 }],
  '6': [{ paymentMethod: 'MC' }],
};

/**
 * Holds just the parts that these selectors read, hence the cast through unknown.
 */
const choosing = (...selectedOptions: (Partial<PaymentSelection> | null)[]) =>
  ({
    payments: { selectedOptions },
    paymentOptions: { data: { interestFreeInstallments, fixedInstallments } },
    paymentMethods: { data: { resources: ['VI', 'MC', 'AX'].map((code) => ({ code, name: code })) } },
  }) as unknown as RootState;

const interestFree = { name: 'INTEREST_FREE_INSTALLMENTS', installments: { months: '3' } };

// The debit row stays empty because the brands of a bank are looked up among the interest-free
// plans alone.
test.each<[string, Partial<PaymentSelection>, string[]]>([
  ['a brand', { ...interestFree, method: 'AX' }, ['AX']],
  ['a brand that the catalog lacks', { ...interestFree, method: 'XX' }, []],
  ['a bank, in the order of the catalog', { ...interestFree, method: 'MC', issuer: 'BAND' }, ['VI', 'MC']],
  ['a bank’s debit cards', { name: 'DEBIT_CARDS', method: 'VI', issuer: 'BAND' }, []],
])('the cards that fit %s', (_, selection, codes) => {
  // The null fills the place of the first card, so index 1 reads the selection under test.
  const cards = getCreditCardOptionsByIndex(1)(choosing(null, selection));
  expect(cards.map(({ code }) => code)).toEqual(codes);
});

test('the plans with interest of the chosen brand', () => {
  const state = choosing({
    name: 'FIXED_INSTALLMENTS',
    method: 'VI',
    installments: { months: '3', totalInterest: 10 },
  });
  // The plan for 6 months is an MC plan and drops out.
  expect(mapFixedInstallmentsByIndex(0)(state)).toEqual([
    { paymentMethod: 'VI', totalAmount: 110, months: '3' },
    { paymentMethod: 'VI', totalAmount: 140, months: '12' },
  ]);
  // Here each number of months keeps its place, so 6 becomes null instead of vanishing.
  expect(getFixedInstallmentsBySelectedMethod(state)).toEqual(['3', null, '12']);
  expect(getSelectedInstallmentsTotalInterest(state)).toBe(10);
});

test('a choice that was taken back leaves nothing', () => {
  const state = choosing({ method: 'VI' }, null);
  expect(getPaymentMethodByIndex(1)(state)).toBe('');
  expect(getSelectedPaymentOptionBinsByIndex(1)(state)).toEqual([]);
  expect(getCreditCardOptionsByIndex(1)(state)).toEqual([]);
  // The first card is still chosen, but not with the name of the plans with interest, so there is
  // no interest to report.
  expect(getSelectedInstallmentsTotalInterest(state)).toBeNull();
});
