// What a traveller finds and chooses.
//
// - `startShopping(search)`, `findShopping(shoppingId)`: a search in progress; nothing once it has expired.
// - `offersFor(search, directionOrders)`: the itineraries with their fares, direction by direction.
// - `findOffer(offerId)`: the legs and the brand of a fare. The same flight and fare has the same id in every search.
// - `priceOf(offer, passengerType)`: what one passenger pays for it, part by part.
// - `lowestFare(search, place, day)`, `daysAround(day, before, after)`: for calendars.

import type { PassengerCounts, PassengerTypeCode } from '../../app/api/types/catalogs';
import type { FlightLeg, FlightOffer, FlightOfferGroup } from '../../app/api/types/offers';
import type { FlightType } from '../../app/config/flightTypes';
import { brandsOf, type Fare, fareOf, findBrand, isSoldOutDay, seatsLeft, type WorldBrand } from './fares';
import { airportsOf, localNow, marketOf } from './places';
import { arrivalOf, daysAfter, departureOf, journeyOf, journeys, journeyText } from './timetable';

export interface Search {
  /** Every flown leg, the way back of a round trip too. Places are cities or airports. */
  legs: { from: string; to: string; day: string }[];
  flightType: FlightType;
  passengers: PassengerCounts;
  cabinClass: string;
  /** Paid in miles. */
  award: boolean;
}

export interface Shopping {
  id: string;
  search: Search;
  startedAt: number;
  /** The offers of the last summary. */
  selectedFlights: string[];
  /** The miles that the traveller gives, when the rest is paid in money. */
  chosenMiles: number | null;
}

const sessions = new Map<string, Shopping>();
const halfAnHour = 30 * 60_000;

/** A member's search in miles goes on under the identifier of the sign-in. */
export function startShopping(search: Search, memberId?: string | null): Shopping {
  const id = memberId || `shop-${sessions.size + 1}-${Date.now().toString(36)}`;
  const shopping = { id, search, startedAt: Date.now(), selectedFlights: [], chosenMiles: null };
  sessions.set(id, shopping);
  return shopping;
}

export function findShopping(id?: string | null): Shopping | undefined {
  const shopping = sessions.get(id ?? '');
  return shopping && Date.now() - shopping.startedAt < halfAnHour ? shopping : undefined;
}

export const marketOfSearch = ({ legs }: Search) => marketOf(legs.flatMap(({ from, to }) => [from, to]));

export interface Offer {
  id: string;
  legs: FlightLeg[];
  brand: WorldBrand;
}

const offerOf = (legs: FlightLeg[], brand: WorldBrand): Offer => ({
  id: `${legs.map(journeyText).join('~')}_${brand.code}`,
  legs,
  brand,
});

export function findOffer(offerId: string): Offer | undefined {
  const [flights = '', brandCode = ''] = offerId.split('_');
  const legs = flights.split('~').map(journeyOf);
  const brand = findBrand(brandCode);
  return brand && legs.every((leg) => leg !== undefined) ? offerOf(legs, brand) : undefined;
}

export function priceOf({ legs, brand }: Offer, passengerType: PassengerTypeCode = 'ADT'): Fare {
  const fares = legs.map((leg) => fareOf(leg, brand, passengerType));
  const sum = (part: (fare: Fare) => number) => fares.reduce((total, fare) => total + part(fare), 0);
  const codes = [...new Set(fares.flatMap(({ taxes }) => taxes.map(({ code }) => code)))];
  return {
    base: sum(({ base }) => base),
    taxes: codes.map((code) => ({
      code,
      amount: sum(({ taxes }) => taxes.find((tax) => tax.code === code)?.amount ?? 0),
    })),
    surcharge: sum(({ surcharge }) => surcharge),
    total: sum(({ total }) => total),
    miles: sum(({ miles }) => miles),
  };
}

/** Who has a seat, and pays miles for it. An infant has neither. */
const payingPassengers = ({ ADT, CHD }: PassengerCounts) => ADT + CHD;

/** The least miles for everybody. Fixed fares are paid in miles whole; the others from a third on. */
export function requiredMiles({ brand }: Offer, { miles }: Fare, passengers: PassengerCounts): number {
  const least = brand.brandType === 'DYNAMIC' ? Math.ceil(miles / 300) * 100 : miles;
  return least * payingPassengers(passengers);
}

function answerOffer(offer: Offer, { award, passengers }: Search): FlightOffer {
  const fare = priceOf(offer);
  const seats = Math.min(...offer.legs.map((leg) => seatsLeft(leg, offer.brand)));
  return {
    offerId: offer.id,
    brand: { id: offer.brand.code },
    combinableOffers: [],
    fare: award ? { total: fare.miles, taxes: fare.total - fare.base } : { total: fare.total },
    seatAvailability: { lowAvailability: seats < 5, seats },
    ...(award && { requiredMinMiles: { amount: requiredMiles(offer, fare, passengers) } }),
  };
}

/** The itineraries of one direction, with the fares that still have a seat for everybody. */
function groupsOf(search: Search, legs: FlightLeg[][], brands: WorldBrand[]): FlightOfferGroup[] {
  const needed = Math.max(1, payingPassengers(search.passengers));
  return legs
    .map((itinerary) => ({
      bestOffer: false,
      legs: itinerary,
      offers: brands
        .filter((brand) => itinerary.every((leg) => seatsLeft(leg, brand) >= needed))
        .map((brand) => answerOffer(offerOf(itinerary, brand), search)),
    }))
    .filter(({ offers }) => offers.length > 0);
}

/** The legs of a day, without those that have left or leave within the hour. */
function legsOn({ from, to, day }: Search['legs'][number]): FlightLeg[] {
  const origin = airportsOf(from)[0];
  if (!origin || isSoldOutDay(from, to, day)) return [];
  const now = localNow(origin);
  if (day < now.day) return [];
  const soonest = now.minutes + 60;
  return journeys(from, to, day).filter((leg) => {
    const departure = departureOf(leg);
    return day > now.day || Number(departure.slice(11, 13)) * 60 + Number(departure.slice(14, 16)) > soonest;
  });
}

const lowestOf = ({ offers }: FlightOfferGroup) => Math.min(...offers.map(({ fare }) => fare.total));
const duration = ({ legs }: FlightOfferGroup) => legs.reduce((sum, leg) => sum + leg.totalDuration, 0);
const stops = ({ legs }: FlightOfferGroup) => legs.reduce((sum, leg) => sum + leg.stops, 0);
const time = (text = '') => Date.parse(`${text}Z`);
const firstLeg = ({ legs }: FlightOfferGroup) => legs[0] ?? { segments: [], stops: 0, totalDuration: 0 };

/** The orders that the results can be asked for, by their code. */
export const orders: Record<string, { label: string; value: (group: FlightOfferGroup) => number }> = {
  PRICE: { label: 'gds.flights.sorting.lowestPrice', value: lowestOf },
  STOPS: { label: 'gds.flights.sorting.lessScales', value: stops },
  DURATION: { label: 'gds.flights.sorting.lessDuration', value: duration },
  DEPARTURE: {
    label: 'gds.flights.sorting.firstDeparture',
    value: (group) => time(departureOf(firstLeg(group))),
  },
  ARRIVAL: { label: 'gds.flights.sorting.firstArrival', value: (group) => time(arrivalOf(firstLeg(group))) },
};

function inOrder(groups: FlightOfferGroup[], code?: string | null): FlightOfferGroup[] {
  const { value } = orders[code ?? ''] ?? { value: lowestOf };
  const lowest = Math.min(...groups.map(lowestOf));
  return groups
    .map((group) => ({ ...group, bestOffer: lowestOf(group) === lowest }))
    .sort((a, b) => value(a) - value(b));
}

const changeTime = 90 * 60_000;
const follows = (before: FlightLeg | undefined, after: FlightLeg | undefined) =>
  !before || !after || time(departureOf(after)) - time(arrivalOf(before)) > changeTime;

/** Fares of one kind go together, unless one includes much more than the other. */
function goTogether(a: FlightOffer, b: FlightOffer): boolean {
  const [one, other] = [findBrand(a.brand.id), findBrand(b.brand.id)];
  if (!one || !other || one.brandType !== other.brandType) return false;
  return Math.max(one.factor, other.factor) / Math.min(one.factor, other.factor) < 1.6;
}

function combine(outbound: FlightOfferGroup[], inbound: FlightOfferGroup[]) {
  for (const out of outbound) {
    for (const back of inbound) {
      if (!follows(out.legs.at(-1), back.legs[0])) continue;
      for (const offer of out.offers) {
        for (const other of back.offers) {
          if (!goTogether(offer, other)) continue;
          offer.combinableOffers.push(other.offerId);
          other.combinableOffers.push(offer.offerId);
        }
      }
    }
  }
}

const mostItineraries = 60;

/** Every leg with every other that comes in time, from few enough flights a leg to stay a list. */
function tripsOf(search: Search): FlightLeg[][] {
  const each = Math.max(2, Math.floor(mostItineraries ** (1 / search.legs.length)));
  return search.legs
    .map((leg) => {
      const found = legsOn(leg);
      const step = Math.max(1, Math.floor(found.length / each));
      return found.filter((_, index) => index % step === 0).slice(0, each);
    })
    .reduce<FlightLeg[][]>(
      (trips, legs) =>
        trips
          .flatMap((trip) => legs.filter((leg) => follows(trip.at(-1), leg)).map((leg) => [...trip, leg]))
          .slice(0, mostItineraries),
      [[]],
    );
}

/** One list a direction; a trip with several destinations is sold whole, in one list and at one fare. */
export function offersFor(search: Search, directionOrders: (string | null)[]): FlightOfferGroup[][] {
  const brands = brandsOf(search.cabinClass, search.award, marketOfSearch(search));
  if (search.flightType === 'MULTIDESTINY') {
    const whole = brands.slice(0, 2).slice(-1);
    return [inOrder(groupsOf(search, tripsOf(search), whole), directionOrders[0])];
  }
  const directions = search.legs.map((leg, index) =>
    inOrder(
      groupsOf(
        search,
        legsOn(leg).map((found) => [found]),
        brands,
      ),
      directionOrders[index],
    ),
  );
  const [outbound = [], inbound = []] = directions;
  combine(outbound, inbound);
  return directions;
}

export const daysAround = (day: string, before: number, after: number): string[] =>
  Array.from({ length: before + after + 1 }, (_, index) => daysAfter(day, index - before));

/** The cheapest fare between two places on a day; nothing when no flight has a seat. */
export function lowestFare(
  search: Search,
  { from, to }: Pick<Search['legs'][number], 'from' | 'to'>,
  day: string,
): FlightOffer | null {
  const brands = brandsOf(search.cabinClass, search.award, marketOf([from, to]));
  const offers = groupsOf(
    search,
    legsOn({ from, to, day }).map((leg) => [leg]),
    brands,
  ).flatMap((group) => group.offers);
  return offers.reduce<FlightOffer | null>(
    (lowest, offer) => (!lowest || offer.fare.total < lowest.fare.total ? offer : lowest),
    null,
  );
}

/** Whether anybody else flies the leg for us. */
export const isInterline = (groups: FlightOfferGroup[]): boolean =>
  groups.some(({ legs }) =>
    legs.some(({ segments }) =>
      segments.some(({ airline, operatingAirline }) => airline !== operatingAirline),
    ),
  );
