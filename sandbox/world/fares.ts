// What a seat costs, and what comes with it.
//
// - `brands`, `findBrand(code)`, `brandsOf(cabin, award, market)`: the fare families, and those that a search finds.
// - `fareOf(leg, brand, passengerType)`: the price of a leg in money and in miles, part by part.
// - `seatsLeft(leg, brand)`: 0 when it is sold out; `isSoldOutDay(from, to, day)`.
// - `fareRulesOf(brandCodes)`: what each family includes, as searches, summaries and bookings answer it.
// - `charges`: the names of the taxes.

import type { Brand, Charge, PassengerTypeCode } from '../../app/api/types/catalogs';
import type { BrandConfiguration, FareRule, FlightLeg } from '../../app/api/types/offers';
import type { Market } from '../../app/config/markets';
import { distance, findAirport, marketOf } from './places';
import { flightsOn, journeys, luck } from './timetable';

type Leg = Pick<FlightLeg, 'segments'>;

export interface WorldBrand extends Brand {
  cabin: { code: string };
  bookingClass: string;
  /** Times the lowest fare. */
  factor: number;
  /** The places of `conditions` that it includes. */
  includes: string;
}

// Code, name, kind, cabin, colour, class, price, what it includes.
const brandTable = `
EE | Promo | REVENUE | Economy | #2A7F8C | O | 1 |
EB | Base | REVENUE | Economy | #1279BF | Q | 1.14 | hand miles
EP | Plus | REVENUE | Economy | #5B4B9E | M | 1.34 | hand bag seat miles
EF | Flex | REVENUE | Economy | #B5562B | Y | 1.7 | hand bag seat change refund miles
PE | Premium Economy | REVENUE | PremiumEconomy | #8A2F62 | W | 2.2 | hand bag seat change miles priority
CB | Business | REVENUE | Business | #34495E | J | 3.4 | hand bag seat change refund miles priority
MB | Millas Base | FIXED | Economy | #1F7A5C | X | 1.1 | hand
MP | Millas Plus | FIXED | Economy | #5E6B1F | X | 1.4 | hand bag seat
MW | Millas Premium | FIXED | PremiumEconomy | #8A2F62 | P | 2.2 | hand bag seat change
MC | Millas Business | FIXED | Business | #34495E | I | 3.4 | hand bag seat change priority
DB | Base | DYNAMIC | Economy | #8A5A00 | E | 1.2 | hand bag
DW | Premium Economy | DYNAMIC | PremiumEconomy | #7A3B12 | P | 2.3 | hand bag seat
DC | Business | DYNAMIC | Business | #4A4A4A | I | 3.5 | hand bag seat change priority
`;

const worldBrands: WorldBrand[] = brandTable
  .trim()
  .split('\n')
  .map((row) => row.split('|').map((cell) => cell.trim()))
  .map(
    ([
      code = '',
      name = '',
      brandType,
      cabin = '',
      color = '',
      bookingClass = '',
      factor,
      includes = '',
    ]) => ({
      code,
      name,
      color,
      brandType: brandType as Brand['brandType'],
      cabin: { code: cabin },
      bookingClass,
      factor: Number(factor),
      includes,
    }),
  );

export const brands: Brand[] = worldBrands.map(({ code, name, color, brandType, cabin }) => ({
  code,
  name,
  color,
  brandType,
  cabin,
}));

export const findBrand = (code: string): WorldBrand | undefined =>
  worldBrands.find((brand) => brand.code === code);

/** A search in miles finds the families sold for money as well: the app decides which ones it shows. */
export const brandsOf = (cabin: string, award: boolean, market: Market): WorldBrand[] =>
  worldBrands.filter(
    (brand) =>
      brand.cabin.code === cabin &&
      (award || brand.brandType === 'REVENUE') &&
      (cabin !== 'PremiumEconomy' || market === 'INTERNATIONAL'),
  );

export const charges: Charge[] = [
  { code: 'TAXES', description: 'Tasas e impuestos' },
  { code: 'AR', description: 'Impuesto al valor agregado' },
  { code: 'XR', description: 'Tasa de uso de aeroestación' },
  { code: 'TQ', description: 'Tasa de seguridad' },
  { code: 'Q1', description: 'Impuesto de turismo' },
  { code: 'YR', description: 'Cargo administrativo' },
];

export interface Fare {
  base: number;
  /** By the code of the charge. */
  taxes: { code: string; amount: number }[];
  surcharge: number;
  total: number;
  /** In place of the base fare. */
  miles: number;
}

const seasons = [1.35, 1.25, 1, 1, 0.85, 0.9, 1.4, 1, 0.95, 1, 0.95, 1.3];
const weekdays = [1.15, 1, 0.9, 0.9, 1, 1.2, 1];
const shares: Record<PassengerTypeCode, number> = { ADT: 1, CHD: 0.75, INF: 0.1 };

/** The ends of a leg, with the flights between them. */
const ends = ({ segments }: Leg) => {
  const [first, last] = [segments[0], segments.at(-1)];
  if (!first || !last) throw new Error('A leg without flights has no fare');
  return { first, origin: first.origin, destination: last.destination };
};

const name = ({ segments }: Leg) =>
  segments.map(({ flightNumber, departure }) => `${flightNumber} ${departure}`).join();

/** The lowest fare of the leg: by distance, season, weekday and demand. */
function lowestBase(leg: Leg): number {
  const { first, origin, destination } = ends(leg);
  const [from, to] = [findAirport(origin), findAirport(destination)];
  const kilometres = from && to ? distance(from, to) : 0;
  const day = new Date(`${first.departure}Z`);
  const season = (seasons[day.getUTCMonth()] ?? 1) * (weekdays[day.getUTCDay()] ?? 1);
  return (38_000 + 52 * kilometres) * season * (0.8 + 0.5 * luck(name(leg)));
}

export function fareOf(leg: Leg, brand: WorldBrand, passengerType: PassengerTypeCode = 'ADT'): Fare {
  const { origin, destination } = ends(leg);
  const abroad = marketOf([origin, destination]) !== 'CABOTAGE';
  const base = Math.round(lowestBase(leg) * brand.factor * shares[passengerType]);
  const amounts: Record<string, number> = abroad
    ? { XR: 61_500, TQ: 8_900, Q1: Math.round(base * 0.07) }
    : { XR: 9_100, TQ: 3_900, AR: Math.round(base * 0.105) };
  // An infant has no seat, and pays for no airport.
  const taxes = Object.entries(amounts)
    .filter(([code]) => passengerType !== 'INF' || code === 'AR' || code === 'Q1')
    .map(([code, amount]) => ({ code, amount }));
  const surcharge = passengerType === 'INF' ? 0 : 2_500;
  return {
    base,
    taxes,
    surcharge,
    total: taxes.reduce((sum, { amount }) => sum + amount, base + surcharge),
    miles: Math.round(base / 1_400) * 100,
  };
}

/** Bariloche has no seat left on the 7th, 14th, 21st and 28th. Everywhere else there always is one. */
export const isSoldOutDay = (from: string, to: string, day: string): boolean =>
  [from, to].includes('BRC') && Number(day.slice(8)) % 7 === 0 && journeys(from, to, day).length > 0;

/** Never more than 9: what the airline tells. A day's only flight has a seat left at every fare. */
export function seatsLeft(leg: Leg, { code }: Brand): number {
  const { first, origin, destination } = ends(leg);
  const isOnlyFlight = flightsOn(origin, destination, first.departure.slice(0, 10)).length === 1;
  const seats = Math.floor(luck(`${name(leg)} ${code}`) * 20);
  return Math.min(9, Math.max(isOnlyFlight ? 1 : 0, seats));
}

// Priority, icon, and the texts of those who have it and those who don't.
const conditions = {
  hand: ['Work', 'Equipaje de mano de hasta 10 kg.', 'Un bolso de mano de hasta 3 kg.'],
  bag: ['Briefcases', 'Una valija de hasta 23 kg en bodega.', 'Sin equipaje en bodega.'],
  seat: ['PassengerSeated', 'Elegís tu asiento sin cargo.', 'La elección de asiento tiene cargo.'],
  change: ['Change', 'Cambios sin cargo, más la diferencia de tarifa.', 'Los cambios tienen cargo.'],
  refund: ['AttachMoney', 'Devolución sin cargo antes del vuelo.', 'No permite devolución.'],
  miles: ['StarShape', 'Sumás millas con este vuelo.', 'No suma millas.'],
} as const;

const priority = 'Check-in, embarque y equipaje con prioridad.';

function configurationOf(brand: WorldBrand): BrandConfiguration {
  const has = (condition: string) => brand.includes.split(' ').includes(condition);
  return {
    fareOptionConfiguration: Object.fromEntries(
      Object.entries(conditions).map(
        ([condition, [icon, includedDefaultText, nonIncludedDefaultText]], index) => [
          condition.toUpperCase(),
          {
            icon,
            enabled: has(condition),
            includedDefaultText,
            nonIncludedDefaultText,
            fareName: brand.name,
            priority: String(index + 1),
          },
        ],
      ),
    ),
    carryOnBaggageEnabled: has('hand'),
    checkedBaggageEnabled: has('bag'),
    skyPriority: has('priority'),
    brandConfigurationDetail: has('priority') ? { skyPriorityDetails: priority } : {},
  };
}

export const fareRulesOf = (brandCodes: string[]): FareRule[] => [
  {
    brandConfigurations: Object.fromEntries(
      brandCodes.flatMap((code) => {
        const brand = findBrand(code);
        return brand ? [[code, configurationOf(brand)]] : [];
      }),
    ),
    comments:
      '<p><strong>Cambios y devoluciones.</strong> Se piden antes de la salida del vuelo. Al cambiar se paga la diferencia de tarifa, si la hay.</p><p><strong>Equipaje.</strong> Lo que no incluye tu tarifa se puede comprar hasta el día del vuelo.</p>',
  },
];
