// What passengers may take along beside their seats: more bags, a bicycle, the lounge.
//
// - `tripOfShopping(shopping)`, `tripOfBooking(booking)`: who flies where, and what they have already.
// - `extrasFor(trip, inMiles)`: what each passenger may add on each leg, and its price.

import type { AncillariesOffer, AncillaryLeg } from '../../app/api/types/ancillaries';
import type { Booking, PassengerAncillaries } from '../../app/api/types/booking';
import type { FlightSegment } from '../../app/api/types/offers';
import type { FlightSummaryResponse } from '../../app/api/types/summary';
import { ancillaryGroupCodes } from '../../app/config/ancillaries';
import { currencyTypes } from '../../app/config/currencies';
import { hoursUntil } from './checkin';
import { cents, sum } from './money';
import type { Shopping } from './offers';
import { findAirport, marketOf } from './places';
import { findPassengers } from './purchases';
import { summaryOf } from './summaries';

interface Leg {
  segments: FlightSegment[];
}

export interface Trip {
  id: string;
  legs: Leg[];
  passengers: { passengerIndex: number; passengerType: string }[];
  held: PassengerAncillaries[];
  /** Paid together with the extras. */
  flights?: Pick<FlightSummaryResponse, 'total' | 'totalMiles' | 'minimumFirstCardPayment'>;
  /** Flights in miles take their extras in miles. */
  inMiles: boolean;
}

/** Other flights are another trip: what was chosen for the old ones does not go with them. */
export function tripOfShopping(shopping: Shopping): Trip | undefined {
  const flights = summaryOf(shopping);
  return (
    flights && {
      id: [shopping.id, ...shopping.selectedFlights].join(' '),
      legs: flights.flightInformation.legs,
      passengers: findPassengers(shopping)?.passengersData ?? [],
      held: [],
      flights,
      inMiles: shopping.search.award,
    }
  );
}

export const tripOfBooking = (booking: Booking): Trip => ({
  id: booking.bookingMetadata.reservationCode,
  legs: booking.legs.filter(({ segments: [first] }) => first && hoursUntil(first) > 0),
  passengers: booking.passengersData,
  held: booking.ancillaryInformation.ancillaryPassengers,
  inMiles: false,
});

interface Group {
  code: string;
  name: string;
  description: string;
  /** What a passenger may take of the whole group on a leg. */
  most: number;
  /** The only airport that has it. */
  airport?: string;
  /** Prices are those of a flight inside the country. A name only where the app has none. */
  extras: { code: string; price: number; most: number; name?: string }[];
}

const groups: Group[] = [
  {
    code: ancillaryGroupCodes.ADDITIONAL_LUGGAGE,
    name: 'Equipaje adicional',
    description: 'Valijas de hasta 23 kg en la bodega.',
    most: 3,
    extras: [
      { code: '0GP', price: 23_900.1, most: 1 },
      { code: '0GV', price: 31_900.2, most: 1 },
      { code: '0LK', price: 39_900.3, most: 1 },
    ],
  },
  {
    code: ancillaryGroupCodes.SPECIAL_LUGGAGE,
    name: 'Equipaje especial',
    description: 'Bicicletas y tablas de surf de hasta 23 kg, en su funda.',
    most: 2,
    extras: [{ code: '0F2', price: 45_500.55, most: 2, name: 'Bicicleta o tabla de surf' }],
  },
  {
    code: ancillaryGroupCodes.HAND_LUGGAGE,
    name: 'Equipaje de mano',
    description: 'Un bolso más en la cabina, de hasta 10 kg.',
    most: 1,
    extras: [{ code: '0MJ', price: 12_300.4, most: 1, name: 'Bolso de mano' }],
  },
  {
    code: ancillaryGroupCodes.VELLUN_LOUNGE,
    name: 'Salón Vellun',
    description: 'Esperá tu vuelo en nuestro salón de Ezeiza.',
    most: 1,
    airport: 'EZE',
    extras: [{ code: '0LM', price: 19_750, most: 1 }],
  },
];

const abroad = { CABOTAGE: 1, REGIONAL: 2, INTERNATIONAL: 4 };

const endsOf = ({ segments }: Leg) => ({
  origin: segments[0]?.origin ?? '',
  destination: segments.at(-1)?.destination ?? '',
});

const hasLittleRoom = ({ segments }: Leg) => segments.some(({ aircraft }) => aircraft === 'ATR 72-600');

/** The extras of a group that a passenger has on a leg already. */
const heldOn = ({ held }: Trip, index: number, group: Group, { origin, destination }: AncillaryLeg['leg']) =>
  held
    .filter(({ passengerIndex }) => passengerIndex === index)
    .flatMap(({ ancillaryGroups }) => ancillaryGroups)
    .filter(({ groupCode }) => groupCode === group.code)
    .flatMap(({ ancillaryLegs }) => ancillaryLegs)
    .filter(({ leg }) => leg.origin === origin && leg.destination === destination)
    .flatMap(({ ancillaries }) => ancillaries);

function legOffer(
  trip: Trip,
  passengerIndex: number,
  group: Group,
  flown: Leg,
  inMiles: boolean,
): AncillaryLeg {
  const leg = endsOf(flown);
  const factor = abroad[marketOf([leg.origin, leg.destination])];
  const held = heldOn(trip, passengerIndex, group, leg);
  const left = (most: number, taken: typeof held) =>
    Math.max(0, most - sum(taken.map(({ quantity }) => quantity)));
  return {
    leg,
    maxOccurrenceGroup: left(hasLittleRoom(flown) ? Math.min(group.most, 2) : group.most, held),
    ancillaries: group.extras.map(({ code, name, price, most }) => ({
      ancillaryCode: code,
      ancillaryName: name,
      price: inMiles ? Math.ceil((price * factor) / 1_400) * 100 : cents(price * factor),
      quantity: 0,
      maxOccurrence: left(
        most,
        held.filter(({ ancillaryCode }) => ancillaryCode === code),
      ),
    })),
  };
}

const cityOf = (code: string) => findAirport(code)?.city.code ?? code;

export function extrasFor(trip: Trip, inMiles = trip.inMiles): AncillariesOffer {
  // An infant flies on a lap, and takes nothing along.
  const passengers = trip.passengers.filter(({ passengerType }) => passengerType !== 'INF');
  return {
    ancillariesMetadata: {
      currency: inMiles ? currencyTypes.FFCURRENCY : currencyTypes.ARS,
      citySegments: trip.legs
        .flatMap(({ segments }) => segments)
        .map(({ origin, destination, operatingAirline, flightNumber, departure, arrival }) => ({
          origin: cityOf(origin),
          destination: cityOf(destination),
          operatingAirline,
          flightNumber,
          departureDate: departure,
          arrivalDate: arrival,
        })),
    },
    ancillaryGroups: groups.flatMap((group) => {
      const legs = trip.legs.filter((leg) => !group.airport || endsOf(leg).origin === group.airport);
      if (legs.length === 0) return [];
      const ancillaryPassengers = passengers.map(({ passengerIndex }) => ({
        passengerIndex,
        ancillaryLegs: legs.map((leg) => legOffer(trip, passengerIndex, group, leg, inMiles)),
      }));
      const { code: groupCode, name: groupName, description: groupDescription } = group;
      return [{ groupCode, groupName, groupDescription, ancillaryPassengers }];
    }),
  };
}
