// The flights, the same every week.
//
// - `findFlight(number)`: a flight number's route, days and times.
// - `flightsOn(origin, destination, day)`: the flights between two airports on a day such as "2024-03-05".
// - `segmentOn(flight, day)`: a flight on its day, as the app's answers carry it.
// - `journeys(from, to, day)`: every way from one place to another, direct or with one change of plane.
// - `journeyOf(parts)`: the leg made of "1402-20240305" and so on.
// - `luck(text)`: a number from 0 to 1 that is always the same for the same text.

import type { FlightLeg, FlightSegment } from '../../app/api/types/offers';
import { airportsOf, clockDifference, distance, findAirport, type WorldAirport } from './places';

export const ownAirline = 'QY';

interface Flight {
  number: string;
  /** Who flies it; the number is always ours. */
  operator: string;
  origin: WorldAirport;
  destination: WorldAirport;
  /** Minutes after midnight, by the clock at the origin. */
  departure: number;
  /** Sunday is 0. */
  weekdays: number[];
  /** Minutes in the air. */
  duration: number;
  aircraft: string;
}

export function luck(text: string): number {
  let hash = 2_166_136_261;
  for (const letter of text) hash = Math.imul(hash ^ letter.charCodeAt(0), 16_777_619);
  hash = Math.imul(hash ^ (hash >>> 15), 2_246_822_519);
  return ((hash ^ (hash >>> 13)) >>> 0) / 2 ** 32;
}

// From each airport: where to, and how many flights a week.
const network: Record<string, string> = {
  AEP: `COR 98, MDZ 70, BRC 63, IGR 56, SLA 49, TUC 42, NQN 42, USH 35, FTE 28, CRD 28, ROS 21, JUJ 21, PSS 21, RES 21,
    CNQ 14, MDQ 14, BHI 14, UAQ 14, SDE 7, SFN 7, LUQ 7, IRJ 7, CTC 7, FMA 7, REL 14, RGL 14, RGA 7, VDM 4, PMY 7, EQS 5,
    RSA 4, AFA 4, CPC 7, PRA 3, RHD 3, GPO 3, VLG 2, MVD 35, PDP 7, SCL 14, ASU 14, GRU 14`,
  EZE: `COR 14, MDZ 14, BRC 14, IGR 7, SLA 7, USH 7, FTE 7, MVD 7, SCL 21, GRU 21, GIG 21, BSB 4, FLN 7, SSA 5, POA 7,
    CWB 4, ASU 7, VVI 7, LIM 14, BOG 7, PUJ 5, CUN 4, MIA 14, JFK 7, MAD 12, FCO 4`,
  COR: 'MDZ 7, SLA 7, IGR 7, BRC 7, NQN 7, TUC 7, SCL 5, GRU 4',
  MDZ: 'SCL 7',
};

// Sold by us, flown by a partner.
const partners: Record<string, { operator: string; flights: string }> = {
  MAD: { operator: 'IW', flights: 'BCN 35, CDG 28, LHR 28' },
  MIA: { operator: 'NZ', flights: 'MCO 28, LAX 21' },
};

function aircraftFor(kilometres: number): string {
  if (kilometres > 5000) return 'Airbus A350-900';
  return kilometres > 600 ? 'Airbus A320neo' : 'ATR 72-600';
}

const toFive = (minutes: number) => Math.round(minutes / 5) * 5;

let lastNumber = 1099;
const flights: Flight[] = [];

/** Spreads the week's flights over the day; what doesn't fill a week flies on some of its days. */
function schedule(from: string, to: string, aWeek: number, operator: string) {
  const origin = findAirport(from);
  const destination = findAirport(to);
  if (!origin || !destination) throw new Error(`No airport ${from} or ${to}`);
  const kilometres = distance(origin, destination);
  const long = kilometres > 5000;
  const [first, last] = long ? [11 * 60, 23 * 60 + 50] : [5 * 60 + 40, 22 * 60];
  const daily = Math.ceil(aWeek / 7);
  for (let index = 0; index < daily; index += 1) {
    lastNumber += 1;
    const place = (index + 0.2 + 0.6 * luck(`${from}${to}${index}`)) / daily;
    const days = Math.min(7, aWeek - index * 7);
    flights.push({
      number: String(lastNumber),
      operator,
      origin,
      destination,
      departure: toFive(first + place * (last - first)),
      weekdays: Array.from({ length: days }, (_, day) => Math.floor(((day + 0.5) * 7) / days)),
      duration: toFive(30 + kilometres / (kilometres > 600 ? 13.8 : 9)),
      aircraft: aircraftFor(kilometres),
    });
  }
}

function scheduleBothWays(from: string, table: string, operator: string) {
  for (const row of table.split(',')) {
    const [to = '', aWeek] = row.trim().split(' ');
    schedule(from, to, Number(aWeek), operator);
    schedule(to, from, Number(aWeek), operator);
  }
}

for (const [from, table] of Object.entries(network)) scheduleBothWays(from, table, ownAirline);
for (const [from, { operator, flights: table }] of Object.entries(partners)) {
  scheduleBothWays(from, table, operator);
}

const byNumber = new Map(flights.map((flight) => [flight.number, flight]));
const byRoute = new Map<string, Flight[]>();
for (const flight of flights) {
  const route = `${flight.origin.code}-${flight.destination.code}`;
  byRoute.set(route, [...(byRoute.get(route) ?? []), flight]);
}

export const findFlight = (number: string): Flight | undefined => byNumber.get(number);

const minute = 60_000;
const atMidnight = (day: string) => Date.parse(`${day}T00:00:00Z`);
const dayOf = (time: number) => new Date(time).toISOString().slice(0, 10);

/** A day some days after another, as a text. */
export const daysAfter = (day: string, days: number): string => dayOf(atMidnight(day) + days * 1440 * minute);

export const flightsOn = (origin: string, destination: string, day: string): Flight[] =>
  (byRoute.get(`${origin}-${destination}`) ?? []).filter(({ weekdays }) =>
    weekdays.includes(new Date(atMidnight(day)).getUTCDay()),
  );

// Times are the airports' own, written without an offset. They are counted here as if they were UTC.
const clock = (text: string) => Date.parse(`${text}Z`);
const clockText = (time: number) => new Date(time).toISOString().slice(0, 19);

export function segmentOn(flight: Flight, day: string): FlightSegment {
  const { number, operator, origin, destination, duration, aircraft } = flight;
  const departure = atMidnight(day) + flight.departure * minute;
  return {
    origin: origin.code,
    destination: destination.code,
    departure: clockText(departure),
    arrival: clockText(departure + (duration + clockDifference(origin, destination, day)) * minute),
    airline: ownAirline,
    airlineCode: ownAirline,
    operatingAirline: operator,
    flightNumber: number,
    aircraft,
    duration,
    layoverDuration: 0,
  };
}

/** Minutes on the ground between two flights. */
const wait = (before: FlightSegment, after: FlightSegment) =>
  (clock(after.departure) - clock(before.arrival)) / minute;

function legOf(segments: FlightSegment[]): FlightLeg {
  const connected = segments.map((segment, index) => {
    const before = segments[index - 1];
    return before ? { ...segment, layoverDuration: wait(before, segment) } : segment;
  });
  return {
    segments: connected,
    stops: segments.length - 1,
    totalDuration: connected.reduce((sum, segment) => sum + segment.duration + segment.layoverDuration, 0),
  };
}

const hubs = [...Object.keys(network), ...Object.keys(partners)];

/** The first flight on from each arriving one, when it leaves neither too soon nor too late. */
function withChange(from: WorldAirport, hub: string, to: WorldAirport, day: string): FlightLeg[] {
  const [least, most] = from.country === to.country ? [45, 240] : [90, 480];
  return flightsOn(from.code, hub, day).flatMap((flight) => {
    const first = segmentOn(flight, day);
    const arrivalDay = first.arrival.slice(0, 10);
    const next = [arrivalDay, daysAfter(arrivalDay, 1)]
      .flatMap((onwardDay) =>
        flightsOn(hub, to.code, onwardDay).map((onward) => segmentOn(onward, onwardDay)),
      )
      .filter((onward) => wait(first, onward) >= least && wait(first, onward) <= most)
      .sort((a, b) => clock(a.departure) - clock(b.departure))[0];
    return next ? [legOf([first, next])] : [];
  });
}

/** Between two airports, or any of two cities'. A change of plane is for days with few direct flights. */
export function journeys(from: string, to: string, day: string): FlightLeg[] {
  const pairs = airportsOf(from).flatMap((origin) =>
    airportsOf(to).map((destination) => ({ origin, destination })),
  );
  const found = pairs.flatMap(({ origin, destination }) =>
    flightsOn(origin.code, destination.code, day).map((flight) => legOf([segmentOn(flight, day)])),
  );
  if (found.length < 4) {
    found.push(
      ...pairs.flatMap(({ origin, destination }) =>
        hubs
          .filter((code) => isOnTheWay(findAirport(code), origin, destination))
          .flatMap((hub) => withChange(origin, hub, destination, day)),
      ),
    );
  }
  return found.sort((a, b) => departureOf(a).localeCompare(departureOf(b)));
}

function isOnTheWay(hub: WorldAirport | undefined, origin: WorldAirport, destination: WorldAirport): boolean {
  if (!hub || hub.city.code === origin.city.code || hub.city.code === destination.city.code) return false;
  return distance(origin, hub) + distance(hub, destination) < 2.2 * distance(origin, destination) + 600;
}

export const departureOf = ({ segments }: FlightLeg): string => segments[0]?.departure ?? '';
export const arrivalOf = ({ segments }: FlightLeg): string => segments.at(-1)?.arrival ?? '';

/** A leg as a text, from which `journeyOf` makes it again. */
export const journeyText = ({ segments }: FlightLeg): string =>
  segments
    .map(({ flightNumber, departure }) => `${flightNumber}.${departure.slice(0, 10).replaceAll('-', '')}`)
    .join('+');

export function journeyOf(text: string): FlightLeg | undefined {
  const segments: FlightSegment[] = [];
  for (const part of text.split('+')) {
    const [, number = '', year, month, date] = /^(\d{4})\.(\d{4})(\d\d)(\d\d)$/.exec(part) ?? [];
    const flight = findFlight(number);
    if (!flight) return undefined;
    segments.push(segmentOn(flight, `${year}-${month}-${date}`));
  }
  return legOf(segments);
}
