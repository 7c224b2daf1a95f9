import type { PaymentOptionsResponse, PaymentPlan, PlansByMonths } from '@/api/types/payment';
import { paymentTypes } from '@/config/payment';
import { uniqueBy } from '@/helpers/lists';

/** A plan of the answer, its card brand called `method`. */
interface PaymentOptionEntry extends Omit<PaymentPlan, 'paymentMethod'> {
  method: string;
}

/** One logo to press: a card brand, or a bank with all its brands. */
export interface PaymentOptionItem extends PaymentOptionEntry {
  /** The plans behind the logo. */
  paymentMethods?: PaymentOptionEntry[];
}

export interface PaymentOptionRow {
  option: string;
  /** The numbers of monthly payments, as the answer writes them. */
  installments: string[];
  options: PaymentOptionItem[];
}

export interface PaymentOptionGroup {
  rows: PaymentOptionRow[] | null;
}

/** The numbers of monthly payments, the smallest first. */
export const monthsOf = (plans?: PlansByMonths): string[] =>
  Object.keys(plans ?? {}).sort((a, b) => Number(a) - Number(b));

type Belongs = (entry: PaymentOptionEntry, item: PaymentOptionItem) => boolean;

const sameMethod: Belongs = (entry, item) => entry.method === item.method;
const sameBankOrBrand: Belongs = (entry, item) =>
  entry.issuer || item.issuer ? entry.issuer === item.issuer : sameMethod(entry, item);

/** Behind several cards stand several lists of numbers: the one that counts comes with the chosen card. */
function withCards(item: PaymentOptionItem, paymentMethods: PaymentOptionEntry[]): PaymentOptionItem {
  if (paymentMethods.length === 0) return item;
  if (paymentMethods.length > 1) return { ...item, paymentMethods, bins: [], blockedBins: [] };
  return { ...item, paymentMethods, bins: item.bins ?? [], blockedBins: item.blockedBins ?? [] };
}

/** One row for each number of monthly payments. */
function planRows(option: string, plans: PlansByMonths | undefined, belongs: Belongs): PaymentOptionRow[] {
  return monthsOf(plans).map((months) => {
    const entries = (plans?.[months] ?? []).map(({ paymentMethod, ...plan }) => ({
      ...plan,
      method: paymentMethod,
    }));
    const items: PaymentOptionItem[] = [
      ...uniqueBy(
        entries.filter(({ issuer }) => !issuer),
        'method',
      ),
      ...uniqueBy(
        entries.filter(({ issuer }) => issuer),
        'issuer',
      ),
    ];
    const homes = entries.map((entry) => items.find((item) => belongs(entry, item)));
    const options = items.map((item) =>
      withCards(
        item,
        entries.filter((_, index) => homes[index] === item),
      ),
    );
    return { option, installments: [months], options };
  });
}

const brandItems = (methods: string[]) => [...new Set(methods)].map((method) => ({ method }));

function fixedRows(plans?: PlansByMonths): PaymentOptionRow[] {
  const installments = monthsOf(plans);
  if (installments.length === 0) return [];
  const methods = installments.flatMap((months) =>
    (plans?.[months] ?? []).map(({ paymentMethod }) => paymentMethod),
  );
  return [{ option: paymentTypes.FIXED_INSTALLMENTS, installments, options: brandItems(methods) }];
}

function debitRows({ debitCards, debitCardDetails }: PaymentOptionsResponse): PaymentOptionRow[] {
  if (!debitCards?.length) return [];
  const rows = planRows(paymentTypes.DEBIT_CARDS, debitCardDetails, sameMethod);
  return rows.length > 0
    ? rows
    : [{ option: paymentTypes.DEBIT_CARDS, installments: ['1'], options: brandItems(debitCards) }];
}

const group = (rows: PaymentOptionRow[]): PaymentOptionGroup => ({ rows: rows.length > 0 ? rows : null });

/** The credit cards and the debit cards of an answer, as the payment screen draws them. */
export const normalise = (options: PaymentOptionsResponse): PaymentOptionGroup[] => [
  group([
    ...planRows(paymentTypes.INTEREST_FREE_INSTALLMENTS, options.interestFreeInstallments, sameBankOrBrand),
    ...fixedRows(options.fixedInstallments),
  ]),
  group(debitRows(options)),
];
