// The promotions of the home screen, as the airline's editors keep them.

import type { PromotionEntry } from '../../app/api/types/promotions';
import { numberWithDotAndTwoDecimals } from '../../app/helpers/numbers';
import { lowestFare, type Search } from './offers';
import { marketOf, places, today } from './places';
import { daysAfter } from './timetable';

// From, to, days until it leaves, nights there (none: one way), cabin, flexible dates.
// What leaves from Buenos Aires is shown to everybody, the rest to whoever chooses its origin.
const table = `
BUE BRC 24 7 Economy
BUE MDZ 17 4 Economy flex
BUE IGR 31 5 Economy
BUE FTE 45 6 Economy flex
BUE RIO 38 8 Economy flex
BUE MVD 12 3 Economy
BUE SCL 26 5 Economy
BUE MAD 60 14 Economy flex
BUE PUJ 47 9 Economy
BUE MIA 33 8 Business
COR SLA 20 5 Economy
COR BRC 27 7 Economy flex
COR BUE 10 0 Economy
COR SCL 34 4 Economy
MDZ BUE 15 3 Economy
MDZ IGR 29 6 Economy
MDZ SCL 22 3 Economy flex
SLA BUE 18 0 Economy
SLA USH 40 8 Economy
`;

/**
 * Keyed by destination, with the file name lacking its folder and extension. Each destination in
 * the table needs an entry here, or its image path would end in "undefined.png" and its text would
 * be missing.
 */
const pictures: Record<string, [file: string, text: string]> = {
  BRC: ['bariloche', 'Un lago entre montañas nevadas'],
  BUE: ['buenos-aires', 'El obelisco y la ciudad al atardecer'],
  FTE: ['calafate', 'El frente de un glaciar'],
  IGR: ['iguazu', 'Cataratas con un arcoíris'],
  MAD: ['madrid', 'Una puerta monumental entre árboles'],
  MDZ: ['mendoza', 'Un viñedo al pie de los Andes'],
  MIA: ['miami', 'Edificios de colores frente al mar'],
  MVD: ['montevideo', 'La rambla y unos veleros'],
  PUJ: ['punta-cana', 'Una playa con palmeras'],
  RIO: ['rio-de-janeiro', 'Un morro sobre la bahía'],
  SCL: ['santiago', 'Torres delante de la cordillera'],
  SLA: ['salta', 'Cerros de colores y cardones'],
  USH: ['ushuaia', 'Un faro en el canal'],
};

const markets = { CABOTAGE: '0', INTERNATIONAL: '1', REGIONAL: '2' };
/** "2027-03-05" as searches have it: "20270305". */
export const digits = (day: string) => day.replaceAll('-', '');
/**
 * A city that isn't among the places is shown by its code.
 */
const nameOf = (code: string) => places.find(({ cityCode }) => cityCode === code)?.cityName ?? code;

/** The first day from this one on with a seat, and its price: the one that a search finds too. */
export function findSeat(
  from: string,
  to: string,
  day: string,
  cabinClass: string,
): { day: string; price: number } {
  // One adult, one way, no award: the price found is for a single traveller and a single
  // direction, so a round trip takes two searches.
  const search: Search = {
    legs: [{ from, to, day }],
    flightType: 'ONE_WAY',
    passengers: { ADT: 1, CHD: 0, INF: 0 },
    cabinClass,
    award: false,
  };
  const offer = lowestFare(search, { from, to }, day);
  // Without an offer it tries the following day, and so on. No last day is set, so a route in the
  // table must have an offer at some point.
  return offer ? { day, price: offer.fare.total } : findSeat(from, to, daysAfter(day, 1), cabinClass);
}

function entryOf(row: string): PromotionEntry {
  // Fields are split at single spaces, so a second space would shift those after it. A row without
  // the sixth field leaves flex undefined, which gives false below.
  const [from = '', to = '', ahead, nights, cabin = '', flex] = row.split(' ');
  const out = findSeat(from, to, daysAfter(today(), Number(ahead)), cabin);
  // The nights count from the day found, not the day asked for. For "BUE BRC 24 7", if the first
  // seat out is 26 days ahead, the search for the way back starts at day 33. With 0 nights there
  // is no way back: the arrival date stays undefined and the fare is the outbound price alone.
  const back = Number(nights) > 0 ? findSeat(to, from, daysAfter(out.day, Number(nights)), cabin) : null;
  const [file, text] = pictures[to] ?? [];
  return {
    popular_market: markets[marketOf([from, to])],
    popular_default_offer: from === 'BUE',
    popular_iata_origin: from,
    popular_iata_destinaton: to,
    popular_origin_text: nameOf(from),
    popular_destination_text: nameOf(to),
    popular_departure_date: digits(out.day),
    popular_arrival_date: back ? digits(back.day) : undefined,
    popular_cabin_class: `${cabin}-${cabin}`,
    popular_currency: 'ARS',
    popular_fare: numberWithDotAndTwoDecimals(out.price + (back?.price ?? 0)),
    popular_image: `/pictures/destinations/${file}.png`,
    popular_alt_text: text,
    popular_adt: '1',
    popular_chd: '0',
    popular_inf: '0',
    popular_flex_dates: flex === 'flex',
  };
}

/**
 * Entries by day, so that the searches for all rows run once per day and not on each call.
 */
const known = new Map<string, PromotionEntry[]>();

/** The same all day. */
export function promotionsOf(): PromotionEntry[] {
  const day = today();
  // The trim drops the line breaks at both ends of the table, which would otherwise become rows
  // with no route.
  const entries = known.get(day) ?? table.trim().split('\n').map(entryOf);
  known.set(day, entries);
  return entries;
}
