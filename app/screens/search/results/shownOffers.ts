import type { BrandType } from '@/api/types/catalogs';
import { isMiles } from '@/config/currencies';
import { flightTypes } from '@/config/flightTypes';
import type { FareOffer } from '@/store/shopping/searchResults';
import type { OfferGroup } from './offerGroups';

/** How a fare family is sold. */
export const BrandTypes = {
  REVENUE: 'REVENUE',
  /** For miles, with the taxes in money. */
  FIXED: 'FIXED',
  /** For as many miles as the traveller chooses, the rest in money. */
  DYNAMIC: 'DYNAMIC',
} as const;

/** No more itineraries than these are looked at. */
const mostGroups = 300;

/** What decides which fares of a direction can be taken. */
export interface FareSearch {
  currency?: string | null;
  flightType: string;
  /** Paid with miles, or with miles and money. */
  mixesMiles: boolean;
  inbound: boolean;
  outboundFare: FareOffer | null;
  typesByBrand: Record<string, BrandType>;
}

const typeOf = ({ brand = '' }: FareOffer, { typesByBrand }: FareSearch): BrandType | undefined =>
  typesByBrand[brand];

/** A round trip that mixes miles comes back the way it went: with miles alone, or with miles and money. */
function typeOfWayBack(search: FareSearch): BrandType | undefined {
  const { mixesMiles, flightType, inbound, outboundFare } = search;
  const isBound = mixesMiles && flightType === flightTypes.ROUND_TRIP && inbound;
  return isBound && outboundFare ? typeOf(outboundFare, search) : undefined;
}

export function hasValidOffers({ offers }: OfferGroup, search: FareSearch): boolean {
  const { currency, flightType } = search;
  const type = typeOfWayBack(search);
  if (!type && (isMiles(currency) || flightType === flightTypes.MULTIDESTINY)) return true;
  return offers.some((fare) => typeOf(fare, search) === (type ?? BrandTypes.REVENUE));
}

export const getValidGroups = (groups: readonly OfferGroup[], search: FareSearch): OfferGroup[] =>
  groups.slice(0, mostGroups).filter((group) => hasValidOffers(group, search));

interface FareLists {
  defaultOffers?: FareOffer[];
  milesOffers?: FareOffer[];
  /** For as many miles as the traveller chooses. */
  milesAndCurrencyOffers?: FareOffer[];
}

/** The fares of a group as its card lists them. */
export function splitOffers(offers: readonly FareOffer[], search: FareSearch): FareLists {
  const ofType = (type: BrandType) => offers.filter((fare) => typeOf(fare, search) === type);
  if (!search.mixesMiles) return { defaultOffers: ofType(BrandTypes.REVENUE) };
  const wayBack = typeOfWayBack(search);
  const unlessBound = (type: BrandType) => (wayBack && wayBack !== type ? [] : ofType(type));
  return {
    milesOffers: unlessBound(BrandTypes.FIXED),
    milesAndCurrencyOffers: unlessBound(BrandTypes.DYNAMIC),
  };
}

/** What a group costs at least, for one passenger. Fares that don't say how many miles they need don't count. */
export function amountToShow({ offers, lowestOfferFare = 0 }: OfferGroup, inLeastMiles: boolean): number {
  const miles = inLeastMiles ? offers.flatMap(({ requiredMinMiles }) => requiredMinMiles ?? []) : [];
  return miles.length > 0 ? Math.min(...miles) : lowestOfferFare;
}

/** How many flights a press brings. */
const step = 15;

/** The first pages of a list, and how many flights the next one has. */
export function getPages<Item>(items: readonly Item[], pages: number) {
  const shown = items.slice(0, step * pages);
  return { shown, remaining: Math.min(step, items.length - shown.length) };
}
