import type { PassengerCounts, PassengerTypeCode } from '@/api/types/catalogs';

/** In the order of the rules' lists. */
export const passengerTypes: readonly PassengerTypeCode[] = ['ADT', 'CHD', 'INF'];

interface PassengerRules {
  minimums: readonly number[];
  maximums: readonly number[];
  maxPassengers: number;
  maxInfPerAdt: number;
}

const limitOf = (type: PassengerTypeCode, limits: readonly number[]) => limits[passengerTypes.indexOf(type)];

export const totalOf = ({ ADT, CHD, INF }: PassengerCounts) => ADT + CHD + INF;

/** Each infant keeps its adult. */
export const isMinusButtonDisabled = (
  type: PassengerTypeCode,
  counts: PassengerCounts,
  { minimums, maxInfPerAdt }: PassengerRules,
): boolean =>
  counts[type] === limitOf(type, minimums) ||
  (type === 'ADT' && counts.ADT <= Math.ceil(counts.INF / maxInfPerAdt));

export const isAddButtonDisabled = (
  type: PassengerTypeCode,
  counts: PassengerCounts,
  { maximums, maxPassengers, maxInfPerAdt }: PassengerRules,
): boolean =>
  totalOf(counts) === maxPassengers ||
  counts[type] === limitOf(type, maximums) ||
  (type === 'INF' && counts.INF >= counts.ADT * maxInfPerAdt);
