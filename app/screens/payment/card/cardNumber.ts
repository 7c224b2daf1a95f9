import type { BinRule } from '@/api/types/payment';
import type { CardFormValues } from '@/store/shopping/payments/slice';

/** The first digits of a card number name its bank and its kind. */
export const BIN_LENGTH = 6;

const digitsOf = (number: string) => number.replaceAll('-', '');

export const binOf = (number: string): number | undefined => {
  const bin = digitsOf(number).slice(0, BIN_LENGTH);
  return bin.length === BIN_LENGTH ? Number(bin) : undefined;
};

/** Lists may come with their numbers as texts, and with a range that the list makes superfluous. */
export const matchesBins = (bin: number | undefined, rules: readonly BinRule[]): boolean =>
  bin !== undefined &&
  rules.some((rule) => {
    if ('values' in rule && rule.values) return rule.values.some((value) => Number(value) === bin);
    if (!('start' in rule && rule.start && rule.end)) return false;
    return Number(rule.start) <= bin && bin <= Number(rule.end);
  });

/** XXXX-XXXX-XXXX-XXX for 15 digits. */
export const getCreditCardMaskPlaceHolder = (count: number): string =>
  'X'
    .repeat(count)
    .match(/.{1,4}/g)
    ?.join('-') ?? '';

/** A form as it is handed on: the card number without what only helps to read it. */
export const getCleanValues = <Values extends Pick<CardFormValues, 'creditCard'>>(
  values: Values,
): Values => ({
  ...values,
  creditCard: { ...values.creditCard, number: digitsOf(values.creditCard.number) },
});
