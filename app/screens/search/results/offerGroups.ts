import type { Brand } from '@/api/types/catalogs';
import type { FlightLeg, FlightOffer, FlightOfferGroup, FlightSegment } from '@/api/types/offers';
import type { FareOffer } from '@/store/shopping/searchResults';

export const resultTypes = {
  BRANDED: 'BRANDED',
  /** A partner flies a part of the way. */
  INTERLINE: 'INTERLINE',
  MULTIDESTINY: 'MULTIDESTINY',
} as const;

export interface OfferLeg {
  from: string;
  to: string;
  departure: string;
  arrival: string;
  segments: FlightSegment[];
  stops: number;
  totalDuration: number;
}

/** One itinerary with the fares that can be chosen for it. */
export interface OfferGroup {
  /** Stays the same when fares are left out. */
  id: string;
  bestOffer: boolean;
  legs: OfferLeg[];
  offers: FareOffer[];
  /** Of all its fares, also of those that are not shown. */
  lowestOfferFare?: number;
}

function mapLeg({ segments, stops, totalDuration }: FlightLeg): OfferLeg {
  const [first, last] = [segments[0], segments.at(-1)];
  return {
    from: first?.origin ?? '',
    to: last?.destination ?? '',
    departure: first?.departure ?? '',
    arrival: last?.arrival ?? '',
    segments,
    stops,
    totalDuration,
  };
}

const mapCommonFare = ({ offerId, combinableOffers, fare, seatAvailability }: FlightOffer): FareOffer => ({
  id: offerId,
  combinableOffers: combinableOffers ?? [],
  total: fare.total,
  lowAvailability: seatAvailability?.lowAvailability ?? false,
  seats: seatAvailability?.seats ?? null,
});

/** A flight without its times can't be shown, nor a fare without its price sold. */
const isWhole = ({ legs, offers }: FlightOfferGroup) =>
  legs?.every(({ segments }) => segments) && offers?.every(({ fare }) => fare);

/** Written out, not spread: an answer has thousands of fares, and the cards wait for them. */
const mapBrandedFare = (offer: FlightOffer): FareOffer => ({
  id: offer.offerId,
  combinableOffers: offer.combinableOffers ?? [],
  total: offer.fare.total,
  lowAvailability: offer.seatAvailability?.lowAvailability ?? false,
  seats: offer.seatAvailability?.lowAvailability ? offer.seatAvailability.seats : null,
  brand: offer.brand.id,
  requiredMinMiles: offer.requiredMinMiles?.amount ?? null,
  taxes: offer.fare.taxes ?? null,
});

function mapBrandedGroup(group: FlightOfferGroup, known: ReadonlySet<string>): OfferGroup {
  const families: string[] = [];
  const offers: FareOffer[] = [];
  let lowestOfferFare = Number.POSITIVE_INFINITY;
  for (const offer of group.offers) {
    const family = offer.brand?.id;
    if (offer.fare.total < lowestOfferFare) lowestOfferFare = offer.fare.total;
    if (!known.has(family) || families.includes(family)) continue;
    families.push(family);
    offers.push(mapBrandedFare(offer));
  }
  const id = group.offers[0]?.offerId ?? '';
  return { id, bestOffer: group.bestOffer, legs: group.legs.map(mapLeg), offers, lowestOfferFare };
}

/** One fare a family, the first of each; only families that the catalog knows. */
export function mapBrandedOffers(
  groups: readonly FlightOfferGroup[] | null | undefined,
  brands: readonly Pick<Brand, 'code'>[],
): OfferGroup[] {
  const known = new Set(brands.map(({ code }) => code));
  return (groups ?? [])
    .filter(isWhole)
    .map((group) => mapBrandedGroup(group, known))
    .filter(({ offers }) => offers.length > 0);
}

/** A trip with several destinations is sold whole: its fares have no family. */
export const mapCommonOffer = (groups?: readonly FlightOfferGroup[] | null): OfferGroup[] =>
  (groups ?? []).filter(isWhole).map(({ bestOffer, legs, offers }) => ({
    id: offers[0]?.offerId ?? '',
    bestOffer,
    legs: legs.map(mapLeg),
    offers: offers.map(mapCommonFare),
  }));

/**
 * The fares that go with the one chosen for the other direction; without one, those that go with any.
 * A group that keeps all its fares stays the same record: its card is not drawn again.
 */
export function keepCombinable(groups: readonly OfferGroup[], other: FareOffer | null): OfferGroup[] {
  const partners = other && new Set(other.combinableOffers);
  return groups.flatMap((group) => {
    const offers = group.offers.filter(({ id, combinableOffers }) =>
      partners ? partners.has(id) : combinableOffers.length > 0,
    );
    if (offers.length === 0) return [];
    return offers.length === group.offers.length ? group : { ...group, offers };
  });
}
