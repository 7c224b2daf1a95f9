import type { Ancillary, AncillaryGroup, AncillaryPassenger } from '@/api/types/ancillaries';
import { priceText } from '@/helpers/formattedAmount';
import { round } from '@/helpers/numbers';
import { ANCILLARY_NAMES } from './names';

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);
/** Sums of prices carry binary noise, which would be shown. */
const toCents = (amount: number) => round(amount, 2);

// Any list of an answer may be missing.
const passengersOf = (groups: readonly AncillaryGroup[]) =>
  groups.flatMap(({ ancillaryPassengers }) => ancillaryPassengers ?? []);
const extrasOf = (passengers: readonly AncillaryPassenger[] | null): Ancillary[] =>
  passengers
    ?.flatMap(({ ancillaryLegs }) => ancillaryLegs ?? [])
    .flatMap(({ ancillaries }) => ancillaries ?? []) ?? [];
const chosenOf = (groups: readonly AncillaryGroup[]): Ancillary[] =>
  extrasOf(passengersOf(groups)).filter(({ quantity }) => quantity);

/** Each chosen extra counts once, however many there are of it: 0 when there is nothing to pay. */
export const ancillariesSummary = (groups: readonly AncillaryGroup[]): number =>
  sum(chosenOf(groups).map(({ price }) => price));

/** What the chosen extras cost. */
export const ancillariesQuantitySummary = (groups: readonly AncillaryGroup[]): number =>
  sum(chosenOf(groups).map(({ price, quantity }) => price * quantity));

/** Whether the airline was last sent any. */
export const hasSentExtras = (groups: readonly AncillaryGroup[]): boolean =>
  extrasOf(passengersOf(groups)).some(({ originalQuantity }) => originalQuantity);

/** What the analytics of a purchase tell of its extras. */
export interface AncillaryNumber {
  additionalOrigin: number;
  additionalDestination: number;
  specialOrigin: number;
  specialDestination: number;
  price: number;
  /** "AEP-MDZ", or "AEP-MDZ/MDZ-AEP". */
  travel: string;
}

/** The airline names the group of additional bags so. */
const additionalBags = 'Equipaje adicional';

export function ancillariesNumber(groups: readonly AncillaryGroup[]): AncillaryNumber {
  const count = (isCounted: (group: AncillaryGroup) => boolean, position: number) =>
    sum(
      passengersOf(groups.filter(isCounted))
        .flatMap(({ ancillaryLegs }) => ancillaryLegs?.[position]?.ancillaries ?? [])
        .map(({ quantity }) => quantity || 0),
    );
  const isAdditional = ({ groupName }: AncillaryGroup) => groupName === additionalBags;
  const isSpecial = (group: AncillaryGroup) => !isAdditional(group);
  const [first, second] =
    passengersOf(groups).findLast((passenger) => extrasOf([passenger]).length > 0)?.ancillaryLegs ?? [];
  const { origin = '', destination = '' } = first?.leg ?? {};
  return {
    additionalOrigin: count(isAdditional, 0),
    additionalDestination: count(isAdditional, 1),
    specialOrigin: count(isSpecial, 0),
    specialDestination: count(isSpecial, 1),
    price: ancillariesSummary(groups),
    travel: `${origin}-${destination}${second ? `/${destination}-${origin}` : ''}`,
  };
}

/** Prices ready to be shown: those of the sections, and of what stands under each. */
export interface PriceBreakdown {
  details: { title: string; price: string; entries: { title: string; price: string }[]; total: number }[];
  total: number;
  currency: string | null;
}

interface Section {
  title: string;
  data: readonly AncillaryPassenger[];
}

const detailsBy =
  (priceOf: (extra: Ancillary) => number) =>
  (currency: string | null, sections: readonly Section[]): PriceBreakdown => {
    const details = sections.map(({ title, data }) => {
      const lines = new Map<string, { name: string; quantity: number; price: number }>();
      for (const extra of extrasOf(data)) {
        if (!extra.quantity) continue;
        const { ancillaryCode: code, ancillaryName, quantity } = extra;
        const line = lines.get(code);
        lines.set(code, {
          name: line?.name ?? (ancillaryName || (ANCILLARY_NAMES[code] ?? code)),
          quantity: (line?.quantity ?? 0) + quantity,
          price: toCents((line?.price ?? 0) + toCents(priceOf(extra))),
        });
      }
      const total = toCents(sum([...lines.values()].map(({ price }) => price)));
      const entries = [...lines.values()].map(({ name, quantity, price }) => ({
        title: `${name} x${quantity}`,
        price: priceText(price, currency),
      }));
      return { title, price: priceText(total, currency), entries, total };
    });
    const shown = details.filter(({ total }) => total !== 0);
    return { details: shown, total: toCents(sum(shown.map(({ total }) => total))), currency };
  };

/** Of extras that the airline has answered: it has multiplied their prices by now. */
export const getAncillariesDetails = detailsBy(({ price }) => price);
/** Of extras that are still being chosen. */
export const getAncillariesDetailsByQuantity = detailsBy(({ price, quantity }) => price * quantity);

export const getAncillariesTotal = (lists: readonly (readonly AncillaryPassenger[])[]): number =>
  getAncillariesDetails(
    '',
    lists.map((data) => ({ title: '', data })),
  ).total;
