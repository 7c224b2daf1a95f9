/*
 * Answers flight searches, date matrices, exchange offers and the split of a price between miles
 * and money. A query is read into a search, startShopping turns that into a shopping with an id,
 * and the offers or the calendar are built from it; the matrix starts no shopping. The payment
 * requests find the shopping again by its id, so they depend on an earlier search. Days are kept
 * as year-month-day text, which lets plain string comparison follow the calendar.
 */
import type { PassengerCounts } from '../../app/api/types/catalogs';
import type { ServerError } from '../../app/api/types/errors';
import type {
  AlternateOffer,
  AwardMoneyTick,
  CalendarOffer,
  FlightOfferGroup,
  FlightOffersResponse,
  MatrixOffer,
  MatrixOffersResponse,
  MilesAndCurrencyCombinations,
} from '../../app/api/types/offers';
import type { FlightType } from '../../app/config/flightTypes';
import { ok, type Route, type Routes, type SandboxAnswer, type SandboxRequest } from '../http';
import { bookingOfSession } from '../world/bookings';
import { fareRulesOf, isSoldOutDay } from '../world/fares';
import { signedInMember } from '../world/members';
import {
  daysAround,
  findOffer,
  findShopping,
  isInterline,
  lowestFare,
  marketOfSearch,
  offersFor,
  orders,
  priceOf,
  requiredMiles,
  type Search,
  type Shopping,
  startShopping,
} from '../world/offers';
import { today } from '../world/places';
import { splitMiles } from '../world/summaries';
import { luck } from '../world/timetable';

const emptyResults = 'gds.flights.info.emptyResults';

const failure = (errorMessage: string): SandboxAnswer => ({
  status: 400,
  body: { statusCode: 400, errorMessage } satisfies ServerError,
});
const sessionExpired = failure('gds.flight.session.expired');

/** A search to this town finds its session expired. */
const townOfExpiredSessions = 'VLG';

/** "BUE-MDZ-20240305" */
function readLeg(text: string): Search['legs'][number] {
  const [from = '', to = '', date = ''] = text.split('-');
  // The example gives from BUE, to MDZ and day 2024-03-05. Missing parts become empty text instead
  // of failing.
  return { from, to, day: `${date.slice(0, 4)}-${date.slice(4, 6)}-${date.slice(6, 8)}` };
}

function flightTypeOf(legs: Search['legs'], query: URLSearchParams): FlightType {
  // One leg is settled first, so flexDates can't change its type. With more legs its mere presence
  // counts: flexDates=false still means a round trip, while search wants the value true before it
  // answers with a calendar.
  if (legs.length === 1) return 'ONE_WAY';
  // A trip with several destinations says nothing about flexible dates.
  return query.has('flexDates') ? 'ROUND_TRIP' : 'MULTIDESTINY';
}

function readSearch(query: URLSearchParams): Search {
  const legs = query.getAll('leg').map(readLeg);
  const count = (name: string) => Number(query.get(name) ?? 0);
  return {
    legs,
    flightType: flightTypeOf(legs, query),
    passengers: { ADT: count('adt'), CHD: count('chd'), INF: count('inf') },
    cabinClass: query.get('cabinClass') ?? 'Economy',
    award: query.get('awardBooking') === 'true',
  };
}

function describe(
  { id, search }: Shopping,
  groups: FlightOfferGroup[],
): FlightOffersResponse['searchMetadata'] {
  const whole = search.flightType === 'MULTIDESTINY';
  return {
    shoppingId: id,
    market: marketOfSearch(search),
    currency: search.award ? 'MILES' : 'ARS',
    flightType: search.flightType,
    routes: search.legs.map(({ from, to }) => `${from}-${to}`),
    infoMessages: groups.length > 0 ? [] : [emptyResults],
    resultType: whole ? 'MULTIDESTINY' : isInterline(groups) ? 'INTERLINE' : 'BRANDED',
  };
}

/** The lowest fares of the week around the day. */
function daysOfWeek(search: Search, leg: Search['legs'][number]): AlternateOffer[] {
  const days = daysAround(leg.day, 3, 3).map((date) => ({
    date,
    lowestFare: lowestFare(search, leg, date)?.fare.total ?? null,
    userSelection: date === leg.day,
  }));
  // A day without a fare drops out, as an empty array vanishes in flatMap. If no day has a fare
  // the minimum is Infinity, which null doesn't equal, so no day is marked; equal lowest fares are
  // all marked.
  const lowest = Math.min(...days.flatMap((day) => day.lowestFare ?? []));
  return days.map((day) => ({ ...day, bestOffer: day.lowestFare === lowest }));
}

function answerOffers(shopping: Shopping, query: URLSearchParams): FlightOffersResponse {
  const { search } = shopping;
  const order = query.get('orderBy');
  // Each direction takes its own order first and then the shared orderBy; without either the order
  // is null. A direction that offersFor leaves out becomes an empty list.
  const [outbound = [], inbound = []] = offersFor(search, [
    query.get('departingOrderBy') ?? order,
    query.get('returningOrderBy') ?? order,
  ]);
  const groups = [...outbound, ...inbound];
  const families = [...new Set(groups.flatMap(({ offers }) => offers.map(({ brand }) => brand.id)))];
  return {
    searchMetadata: describe(shopping, groups),
    brandedOffers: search.flightType === 'MULTIDESTINY' ? { outbound } : { outbound, inbound },
    fareRules: fareRulesOf(families),
    fareFamilies: families.map((id) => ({ id })),
    sortingOptions: Object.entries(orders).map(([code, { label }]) => ({ code, label })),
    alternateOffers:
      search.flightType === 'MULTIDESTINY' ? [] : search.legs.map((leg) => daysOfWeek(search, leg)),
  };
}

/** The days of the month from today on; abroad, the two weeks around the day. */
function calendarDays(day: string, abroad: boolean): string[] {
  // Thirty days after the first reach the end of the longest month. In a shorter month they run
  // over, as from 2024-02-01 to 2024-03-02, and the filter cuts off the days of the next month.
  const days = abroad ? daysAround(day, 7, 7) : daysAround(`${day.slice(0, 7)}-01`, 0, 30);
  return days.filter((date) => date >= today() && (abroad || date.slice(0, 7) === day.slice(0, 7)));
}

function calendarOf(search: Search, leg: Search['legs'][number]): CalendarOffer[] {
  const abroad = marketOfSearch(search) === 'INTERNATIONAL';
  const offers = calendarDays(leg.day, abroad).map((departure) => {
    const lowest = lowestFare(search, leg, departure);
    const soldOut = isSoldOutDay(leg.from, leg.to, departure);
    // The zero fare is for a sold-out day, which still gets offerDetails. A day with neither a
    // fare nor that mark gets none, and answerCalendar reads this absence as no flights.
    const { fare, requiredMinMiles } = lowest ?? { fare: { total: 0 } };
    const discounted = luck(`discount ${leg.from} ${leg.to} ${departure}`) < 0.12;
    return {
      departure,
      ...((lowest || soldOut) && { offerDetails: { fare, discounted, requiredMinMiles } }),
      userSelection: departure === leg.day,
      soldOut,
      total: lowest?.fare.total,
    };
  });
  // The total is carried along to find the best day and is taken off again below. Days without one
  // don't enter the minimum, so a leg with no fares has no best day.
  const best = Math.min(...offers.flatMap(({ total }) => total ?? []));
  return offers.map(({ total, ...offer }) => ({ ...offer, bestOffer: total === best }));
}

function answerCalendar(shopping: Shopping): FlightOffersResponse {
  const { search } = shopping;
  const calendarOffers = search.legs.map((leg) => calendarOf(search, leg));
  // One leg without a priced or sold-out day empties the whole calendar, even if the other leg has
  // flights.
  const hasFlights = calendarOffers.every((days) => days.some(({ offerDetails }) => offerDetails));
  // Without groups describe reports empty results, so its infoMessages must be replaced below by
  // what the calendar found.
  const metadata = describe(shopping, []);
  return {
    searchMetadata: {
      ...metadata,
      infoMessages: hasFlights ? [] : [emptyResults],
      searchType: metadata.market === 'INTERNATIONAL' ? 'FLEXCALENDAR' : 'CALENDAR3O',
    },
    calendarOffers: hasFlights ? calendarOffers : [],
  };
}

const search: Route = ({ query }) => {
  const wanted = readSearch(query);
  // Tested before startShopping, so an expired search starts no shopping.
  if (wanted.legs.some(({ to }) => to === townOfExpiredSessions)) return sessionExpired;
  const shopping = startShopping(wanted, query.get('shoppingId'));
  return ok(query.get('flexDates') === 'true' ? answerCalendar(shopping) : answerOffers(shopping, query));
};

const onePassenger: PassengerCounts = { ADT: 1, CHD: 0, INF: 0 };

/** The pairs of days around a round trip, or the days around each leg of another trip's first two. */
const matrix: Route = ({ query }) => {
  const [out, back] = query.getAll('leg').map(readLeg);
  if (!out || !back) return failure('BAD_REQUEST');
  const around = Number(query.get('days') ?? 1);
  const wanted: Search = {
    legs: [out, back],
    flightType: 'ROUND_TRIP',
    passengers: onePassenger,
    cabinClass: 'Economy',
    award: false,
  };
  // Takes the leg first and gives back a function of the day, so that each list of days can be
  // mapped with its own leg.
  const fareOn = (leg: Search['legs'][number]) => (day: string) => ({
    day,
    total: lowestFare(wanted, leg, day)?.fare.total ?? null,
    soldOut: isSoldOutDay(leg.from, leg.to, day),
  });
  const departures = daysAround(out.day, around, around).map(fareOn(out));
  const returns = daysAround(back.day, around, around).map(fareOn(back));
  // The sums of the pairs that can be flown. With a departure on the 5th at 100, and returns on
  // the 4th at 80 and on the 6th at 120, only 220 is kept. A return on the day of departure
  // counts.
  const totals = departures.flatMap((departure) =>
    returns.flatMap(({ day, total }) =>
      day >= departure.day && total !== null && departure.total !== null ? total + departure.total : [],
    ),
  );
  const lowest = Math.min(...totals);
  const pair = (departure: (typeof departures)[number], arrival: (typeof returns)[number]): MatrixOffer => {
    // The same conditions as for the totals, so an impossible pair has a null total and can't
    // become the best offer. This holds without any totals too, as null differs from the Infinity
    // that Math.min then gives.
    const isPossible = arrival.day >= departure.day && departure.total !== null && arrival.total !== null;
    const total = isPossible ? (departure.total ?? 0) + (arrival.total ?? 0) : null;
    // Sold out is said just for pairs in the right order; a return before its departure is
    // UNAVAILABLE even when one of the days is sold out.
    const soldOut = arrival.day >= departure.day && (departure.soldOut || arrival.soldOut);
    return {
      returningDate: arrival.day,
      status: isPossible ? 'AVAILABLE' : soldOut ? 'SOLD_OUT' : 'UNAVAILABLE',
      bestOffer: total === lowest,
      fare: { total },
    };
  };
  return ok({
    searchMetadata: { currency: 'ARS', infoMessages: totals.length > 0 ? [] : [emptyResults] },
    matrixOffers: Object.fromEntries(
      departures.map((departure) => [departure.day, returns.map((arrival) => pair(departure, arrival))]),
    ),
  } satisfies MatrixOffersResponse);
};

/** New flights for a booking. Where one leg changes, its offers come as those of the way out. */
const exchange: Route = (request) => {
  const booking = bookingOfSession(request);
  if (!booking) return failure('gds.booking.session.expired');
  const { query } = request;
  // A leg that is not sent drops out, so a return sent alone becomes the first leg, and the number
  // left decides between one way and round trip.
  const legs = [query.get('departingLeg'), query.get('returningLeg')].flatMap((leg) =>
    leg ? [readLeg(leg)] : [],
  );
  const { passengersData, bookingMetadata } = booking;
  const count = (type: string) => passengersData.filter(({ passengerType }) => passengerType === type).length;
  const shopping = startShopping({
    legs,
    flightType: legs.length > 1 ? 'ROUND_TRIP' : 'ONE_WAY',
    passengers: { ADT: count('ADT'), CHD: count('CHD'), INF: count('INF') },
    cabinClass: bookingMetadata.cabinClass,
    award: false,
  });
  const answer = answerOffers(shopping, query);
  // Who is not flown as booked changes without a fee.
  const isFree = booking.legs.some(({ segments }) => segments.some(({ status }) => status === 'WK'));
  const infoMessages = isFree ? ['gds.flight.info.changeFeeWaived'] : [];
  // The booking's flight type replaces that of the search, which is ONE_WAY when one leg of a
  // round trip changes. Messages are added to those of answerOffers, so that emptyResults isn't
  // lost.
  return ok({
    ...answer,
    searchMetadata: {
      ...answer.searchMetadata,
      flightType: bookingMetadata.flightType,
      infoMessages: [...answer.searchMetadata.infoMessages, ...infoMessages],
    },
  } satisfies FlightOffersResponse);
};

/**
 * Ten steps make eleven ticks, as both ends are included.
 */
const steps = 10;

/** From the least miles that the chosen fares need to all that the member can pay, with the money for the rest. */
function ticksOf(shopping: Shopping, request: SandboxRequest): AwardMoneyTick[] {
  const { selectedFlights, search } = shopping;
  const chosen = selectedFlights.flatMap((id) => findOffer(id) ?? []);
  const payers = search.passengers.ADT + search.passengers.CHD;
  const fares = chosen.map((offer) => ({ offer, fare: priceOf(offer) }));
  const whole = fares.reduce((sum, { fare }) => sum + fare.miles * payers, 0);
  // The points are rounded down to hundreds and capped at what the fares cost: with a cost of
  // 20,000 and 12,345 points the top is 12,300. Without a signed-in member the cost itself,
  // rounded down, is the top.
  const all = Math.min(whole, Math.floor((signedInMember(request)?.points ?? whole) / 100) * 100);
  const least = fares.reduce(
    (sum, { offer, fare }) => sum + requiredMiles(offer, fare, search.passengers),
    0,
  );
  return Array.from({ length: steps + 1 }, (_, step) => {
    // Even steps, rounded to hundreds: from 4,000 to 12,300, step 1 gives 4,830 and so 4,800, and
    // step 10 gives 12,300.
    const miles = Math.round((least + ((all - least) * step) / steps) / 100) * 100;
    return { awardAmount: { amount: miles }, moneyAmount: { amount: splitMiles(shopping, miles) } };
  });
}

/** Flights to buy, and how miles and money share their price. */
export const flights: Routes = {
  'GET /v1/flights/offers': search,
  'GET /v1/flights/offers/matrix': matrix,
  'GET /v1/flights/offers/exchanges': exchange,

  'GET /v3/gds-loyalty/paymentOptions': (request) => {
    const shopping = findShopping(request.query.get('shoppingId'));
    if (!shopping) return sessionExpired;
    return ok({
      fareSlider: { awardMoneyTicks: ticksOf(shopping, request) },
      cashTotal: { currency: 'ARS' },
    } satisfies MilesAndCurrencyCombinations);
  },
  'POST /v3/gds-loyalty/paymentOptions': (request) => {
    const { shoppingId, fareAmount } = request.body as { shoppingId: string; fareAmount: { amount: number } };
    const shopping = findShopping(shoppingId);
    // The ticks are worked out again instead of being remembered, and the amount must equal one of
    // them exactly.
    const tick =
      shopping &&
      ticksOf(shopping, request).find(({ awardAmount }) => awardAmount.amount === fareAmount.amount);
    if (!shopping || !tick) return shopping ? failure('gds.flight.invalid-miles') : sessionExpired;
    // Reached only with a matching tick, so a refused amount leaves an earlier choice as it was.
    shopping.chosenMiles = fareAmount.amount;
    return ok({ shoppingId, ...tick });
  },
};
