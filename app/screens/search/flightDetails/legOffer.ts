import type { Brand, Cabin } from '@/api/types/catalogs';
import type { SelectedOffer } from '@/api/types/summary';

/** One offer may stand for the way out and the way back. */
export const getLegOffer = (offers: readonly SelectedOffer[] | undefined, legIndex: number) =>
  offers?.[legIndex] ?? offers?.[0];

const nameOf = (catalog: readonly { code: string; name: string }[], code = '') =>
  catalog.find((item) => item.code === code)?.name ?? code;

/** The names of the fare, its cabin and its class; a code where the catalog has no name. */
export function getFlightClass(
  offer: SelectedOffer | undefined,
  brands: readonly Brand[],
  cabins: readonly Cabin[],
): [brand: string, cabin: string, bookingClass: string] {
  const cabin = brands.find(({ code }) => code === offer?.brandId)?.cabin?.code ?? offer?.cabinClass;
  return [nameOf(brands, offer?.brandId), nameOf(cabins, cabin), offer?.bookingClass ?? ''];
}
