import type { AncillaryLeg } from '@/api/types/ancillaries';
import { round } from '@/helpers/numbers';

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

/** What a passenger takes of one kind of bag on one leg. */
export function getLegChoice({ ancillaries: offered, maxOccurrenceGroup }: AncillaryLeg) {
  const ancillaries = offered ?? [];
  const quantity = sum(ancillaries.map((extra) => extra.quantity));
  const mostOfGroup = maxOccurrenceGroup ?? Number.POSITIVE_INFINITY;
  const most = Math.min(mostOfGroup, sum(ancillaries.map(({ maxOccurrence }) => maxOccurrence)));
  return {
    quantity,
    price: round(sum(ancillaries.map((extra) => extra.price * extra.quantity)), 2),
    isFull: quantity >= most,
  };
}

/**
 * The airline sells a first, a second and a third bag as different extras: a number of bags fills them from the
 * front. Only those whose number changes are told.
 */
export function distribute(
  { ancillaries }: AncillaryLeg,
  total: number,
): { ancillaryCode: string; newValue: number }[] {
  let left = total;
  return ancillaries.flatMap(({ ancillaryCode, quantity, maxOccurrence }) => {
    const newValue = Math.min(maxOccurrence, left);
    left -= newValue;
    return newValue === quantity ? [] : { ancillaryCode, newValue };
  });
}
