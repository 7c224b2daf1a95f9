// The price of the chosen flights.
//
// - `summaryOf(shopping)`: what the traveller is about to buy; nothing while no flight is chosen.
// - `changeSummaryOf(shopping, booking)`: the same for new flights of a booking, and what the change costs.
// - `changesOf(shopping, booking)`: which leg each of them takes the place of.
// - `splitMiles(shopping, miles)`: the money that goes with a number of miles.

import type { Booking, BookingLeg } from '../../app/api/types/booking';
import type { PassengerTypeCode } from '../../app/api/types/catalogs';
import type { FlightSegment } from '../../app/api/types/offers';
import type { FarePart, FlightSummaryResponse, Money, ProductBreakdown } from '../../app/api/types/summary';
import { currencyTypes } from '../../app/config/currencies';
import { type Fare, fareOf, fareRulesOf, findBrand } from './fares';
import { cents, sum } from './money';
import { findOffer, marketOfSearch, type Offer, priceOf, type Shopping } from './offers';
import { findAirport } from './places';
import { arrivalOf } from './timetable';

const chosenOffers = ({ selectedFlights }: Shopping): Offer[] =>
  selectedFlights.flatMap((offerId) => findOffer(offerId) ?? []);

interface Share {
  type: PassengerTypeCode;
  fares: Fare[];
}

/** What each kind of passenger pays for all the flights, once for every one of them. */
const sharesOf = ({ search }: Shopping, offers: Offer[]): Share[] =>
  (['ADT', 'CHD', 'INF'] as const)
    .filter((type) => search.passengers[type] > 0)
    .map((type) => ({
      type,
      fares: Array.from({ length: search.passengers[type] }, () =>
        offers.map((offer) => priceOf(offer, type)),
      ).flat(),
    }));

const total = (fares: Fare[], part: (fare: Fare) => number) => sum(fares.map(part));
const baseOf = ({ base }: Fare) => base;

/** Taxes and charges: always paid in money. */
function addedParts(shares: Share[]) {
  const fares = shares.flatMap((share) => share.fares);
  const taxCodes = [...new Set(fares.flatMap(({ taxes }) => taxes.map(({ code }) => code)))];
  const taxes = taxCodes.map((code) => ({
    detailLabel: code,
    price: total(fares, (fare) => fare.taxes.find((tax) => tax.code === code)?.amount ?? 0),
  }));
  const surcharge = total(fares, (fare) => fare.surcharge);
  return {
    taxes: { price: sum(taxes.map(({ price }) => price)), details: taxes },
    surcharges: { price: surcharge, details: [{ detailLabel: 'YR', price: surcharge }] },
  };
}

const money = (amount: number): Money => ({ currency: currencyTypes.ARS, amount });
const miles = (amount: number): Money => ({ currency: currencyTypes.FFCURRENCY, amount });

const inMoney = ({
  price,
  details,
}: {
  price: number;
  details: { detailLabel: string; price: number }[];
}) => ({
  price: [money(price)],
  details: details.map((detail) => ({ ...detail, price: [money(detail.price)] })),
});

/** Infants have no miles to pay: their fare is money. */
const payMiles = ({ type }: Share) => type !== 'INF';
const pesosPerMile = 14;

/** The fare in miles and money: the miles given, and the price of those that were kept. */
function milesFare({ search, chosenMiles }: Shopping, offers: Offer[], shares: Share[]) {
  const each = sum(offers.map((offer) => priceOf(offer).miles));
  const payers = shares.filter(payMiles);
  const whole = each * sum(payers.map(({ type }) => search.passengers[type]));
  const given = Math.min(chosenMiles ?? whole, whole);
  let left = given;
  const details = shares.map((share) => {
    const { type, fares } = share;
    if (!payMiles(share)) return { type, miles: 0, money: total(fares, baseOf) };
    const all = each * search.passengers[type];
    // The last one takes what rounding has left.
    const part = share === payers.at(-1) ? left : Math.round((given * all) / whole);
    left -= part;
    return { type, miles: part, money: (all - part) * pesosPerMile };
  });
  const inMoney = sum(details.map((detail) => detail.money));
  const fare: FarePart = {
    price: [miles(given), money(inMoney)],
    details: details.map((detail) => ({
      detailLabel: detail.type,
      price: [...(detail.miles ? [miles(detail.miles)] : []), money(detail.money)],
    })),
  };
  return { fare, miles: given, money: inMoney };
}

/** The money of a trip that is paid with so many miles, its taxes and charges included. */
export function splitMiles(shopping: Shopping, chosenMiles: number): number {
  const offers = chosenOffers(shopping);
  const shares = sharesOf(shopping, offers);
  const { taxes, surcharges } = addedParts(shares);
  const { money: kept } = milesFare({ ...shopping, chosenMiles }, offers, shares);
  return sum([kept, taxes.price, surcharges.price]);
}

type Priced = Pick<
  FlightSummaryResponse,
  | 'productBreakdown'
  | 'productBreakdownMiles'
  | 'total'
  | 'totalCurrency'
  | 'totalMiles'
  | 'minimumFirstCardPayment'
>;

function price(shopping: Shopping, offers: Offer[]): Priced {
  const shares = sharesOf(shopping, offers);
  const { taxes, surcharges } = addedParts(shares);
  const added = sum([taxes.price, surcharges.price]);
  if (!shopping.search.award) {
    const details = shares.map(({ type, fares }) => ({ detailLabel: type, price: total(fares, baseOf) }));
    const base = sum(details.map((detail) => detail.price));
    const all = sum([base, added]);
    const airBreakdown = { baseFare: { price: base, details }, taxes, surcharges, total: all };
    return { productBreakdown: { airBreakdown, total: all }, total: all, minimumFirstCardPayment: added };
  }
  const split = milesFare(shopping, offers, shares);
  const all = sum([split.money, added]);
  const both = [miles(split.miles), money(all)];
  const productBreakdownMiles: ProductBreakdown = {
    airBreakdown: {
      baseFare: split.fare,
      // Beside miles the taxes come as one charge.
      taxes: inMoney({ ...taxes, details: [{ detailLabel: 'TAXES', price: taxes.price }] }),
      surcharges: inMoney(surcharges),
      total: both,
    },
    total: both,
  };
  return { productBreakdownMiles, total: all, totalCurrency: all, totalMiles: split.miles };
}

function describe(shopping: Shopping, offers: Offer[]) {
  const { search } = shopping;
  const legs = offers.flatMap((offer) => offer.legs);
  const lastLeg = legs.at(-1);
  const isInterline = legs
    .flatMap(({ segments }) => segments)
    .some(({ airline, operatingAirline }) => airline !== operatingAirline);
  const brandedOrNot = isInterline ? 'INTERLINE' : 'BRANDED';
  return {
    flightInformation: {
      offersSelected: offers.flatMap(({ legs: sold, brand }) =>
        sold.map(() => ({
          brandId: brand.code,
          cabinClass: brand.cabin.code,
          bookingClass: brand.bookingClass,
        })),
      ),
      legs,
    },
    passengers: {
      adtCount: search.passengers.ADT,
      chdCount: search.passengers.CHD,
      infCount: search.passengers.INF,
    },
    summaryMetadata: {
      shoppingId: shopping.id,
      flightType: search.flightType,
      routes: search.legs.map(({ from, to }) => `${from}-${to}`),
      summaryType: search.flightType === 'MULTIDESTINY' ? search.flightType : brandedOrNot,
      currency: search.award ? currencyTypes.FFCURRENCY : currencyTypes.ARS,
      arrivalDate: lastLeg ? arrivalOf(lastLeg) : '',
      market: marketOfSearch(search),
    },
    fareRules: fareRulesOf(offers.map(({ brand }) => brand.code)),
  } satisfies Partial<FlightSummaryResponse>;
}

export function summaryOf(shopping: Shopping): FlightSummaryResponse | undefined {
  const offers = chosenOffers(shopping);
  if (offers.length === 0 || offers.length < shopping.selectedFlights.length) return undefined;
  return { ...describe(shopping, offers), ...price(shopping, offers) };
}

/** What is charged for a change where the fare does not include it. */
const changeFee = 18_500;

const endsOf = (segments: FlightSegment[]) =>
  [segments[0]?.origin, segments.at(-1)?.destination]
    .map((code = '') => findAirport(code)?.city.code ?? code)
    .join('-');

/** The new flights, each with the leg of the booking that it takes the place of. */
export const changesOf = (shopping: Shopping, booking: Booking): { offer: Offer; leg: BookingLeg }[] =>
  chosenOffers(shopping).flatMap((offer) => {
    const route = endsOf(offer.legs.flatMap(({ segments }) => segments));
    const leg = booking.legs.find(({ segments }) => endsOf(segments) === route);
    return leg ? [{ offer, leg }] : [];
  });

const farePaid = ({ brandId, segments }: BookingLeg, { passengersData }: Booking) => {
  const brand = findBrand(brandId);
  return sum(
    passengersData.map(({ passengerType }) => (brand ? fareOf({ segments }, brand, passengerType).total : 0)),
  );
};

/** Who is not flown as booked changes for nothing. */
const isNoLongerFlown = ({ legs }: Booking) =>
  legs.some(({ segments }) => segments.some(({ status }) => status === 'WK'));

export function changeSummaryOf(shopping: Shopping, booking: Booking): FlightSummaryResponse | undefined {
  const changes = changesOf(shopping, booking);
  if (changes.length === 0) return undefined;
  const offers = changes.map(({ offer }) => offer);
  const newFare = sum(sharesOf(shopping, offers).flatMap(({ fares }) => fares.map((fare) => fare.total)));
  const oldFare = sum(changes.map(({ leg }) => farePaid(leg, booking)));
  const isIncluded = changes.every(({ leg }) => findBrand(leg.brandId)?.includes.includes('change'));
  const isFree = isNoLongerFlown(booking);
  const fee = isIncluded || isFree ? 0 : changeFee * booking.passengersData.length;
  // A cheaper flight gives nothing back.
  const difference = isFree ? 0 : Math.max(0, cents(newFare - oldFare));
  return {
    ...describe(shopping, offers),
    productBreakdown: {
      ...(fee > 0 && { changeFeeBreakdown: { fee: [money(fee)] } }),
      changeFeeTotal: fee,
      total: difference,
    },
    total: sum([fee, difference]),
  };
}
