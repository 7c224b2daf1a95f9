/*
 * Fills the sandbox with reservations in different states of check-in, and lists the codes that
 * are refused outright. Everything runs once, when the module is loaded: flights are looked up
 * relative to that moment, then reserve seeds each booking, files its papers and, if asked, seats
 * the passengers and checks them in. Connections and returns are looked up from the flight before
 * them, so those constants must keep their order.
 */
import type { BookingPassenger } from '../../app/api/types/booking';
import type { FlightSegment } from '../../app/api/types/offers';
import { ServiceErrorMessage } from '../../app/i18n/checkInErrorKeys';
import { checkPassengerIn, segmentsOf } from './checkin';
import { filePapers, type Papers } from './papers';
import { findAirport, localNow } from './places';
import { assignSeat, freeSeats } from './seats';
import { people, seed } from './seededBookings';
import { daysAfter, flightsOn, segmentOn } from './timetable';

/** Reservations that can't be checked in here, whatever the last name. The first nine go on in the web check-in. */
export const refusedReservations: Record<string, string> = {
  GRUPOS: ServiceErrorMessage.PASSENGER_AMOUNT_EXCEDED,
  EMPLEA: ServiceErrorMessage.SUBLOS_RESERVATION,
  EXTRAN: ServiceErrorMessage.MARKET_NO_CABOTAGE,
  ESCALA: ServiceErrorMessage.SEGMENT_WITH_CONNECTIONS,
  PARADA: ServiceErrorMessage.SEGMENT_WITH_HIDDEN_STOP,
  VUELTA: ServiceErrorMessage.SEGMENTS_MULTIDESTITY,
  SOCIAS: ServiceErrorMessage.RESERVATION_INTERLINE,
  LIBRES: ServiceErrorMessage.RESERVATION_SUBLOS_CASE_9,
  PASAJE: ServiceErrorMessage.RESERVATION_SUBLOS_CASE_11,
  ABIERT: ServiceErrorMessage.FLIGHT_NOT_INITIALIZED,
  CERRAD: 'checkin.error.flight-details-service.flight-status-is-CLOSED',
  CANCEL: 'checkin.error.flight-details-service.flight-status-is-CANCEL',
  RUEDAS: `${ServiceErrorMessage.FORBIDDEN_SSR}.WCHR`,
  FALLAS: ServiceErrorMessage.UNKNOWN_ERROR,
};

/**
 * Reads and writes the time as UTC, so the server's time zone has no part in it: 23:00 on the 10th
 * plus 3 hours is 02:00 on the 11th. The slice drops the milliseconds and the Z.
 */
const later = (dateTime: string, hours: number) =>
  new Date(Date.parse(`${dateTime}Z`) + hours * 3_600_000).toISOString().slice(0, 19);

/** The first flight that leaves so many hours after now, or after another flight has arrived. */
function nextFlight(from: string, to: string, hours: number, before?: FlightSegment): FlightSegment {
  const airport = findAirport(from);
  if (!airport) throw new Error(`No airport ${from}`);
  const { day: today, minutes } = localNow(airport);
  // Without a flight before, counting starts at the present time at the airport: midnight plus the
  // minutes gone by.
  const after = later(before?.arrival ?? later(`${today}T00:00:00`, minutes / 60), hours);
  // Eight days and not seven, because on the first one the flight may have left already; the
  // eighth is the same weekday again.
  const week = Array.from({ length: 8 }, (_, days) => daysAfter(after.slice(0, 10), days));
  // Times in this form sort as text in the order of time, so the first one past the limit is the
  // earliest.
  const flight = week
    .flatMap((day) => flightsOn(from, to, day).map((found) => segmentOn(found, day)))
    .sort((a, b) => a.departure.localeCompare(b.departure))
    .find(({ departure }) => departure > after);
  // Thrown while the module loads, so a route without flights in the timetable stops the loading.
  if (!flight) throw new Error(`No flight from ${from} to ${to}`);
  return flight;
}

/**
 * Counts from the current year so that the ages hold: an infant born on 20 January of last year
 * stays under two until the end of this one.
 */
const years = (ahead: number) => new Date().getFullYear() + ahead;

/** Everything that a flight in the country asks for. */
const papersFor = ({ passengerIndex, passengerType, document }: BookingPassenger): Papers => ({
  document: {
    documentNumberType: 'DNI',
    documentNumber: document?.documentNumber,
    countryOfIssue: 'AR',
    nationality: 'AR',
    expirationDate: `${years(6)}-08-15`,
  },
  dateOfBirth: `${years(-{ ADT: 38, CHD: 7, INF: 1 }[passengerType])}-01-20`,
  gender: passengerIndex % 2 ? 'F' : 'M',
  emergencyContact:
    passengerType === 'INF'
      ? []
      : [
          {
            contactName: 'Elena Paz',
            comment: 'HK/progenitor',
            countryCode: 'AR',
            phoneNumber: '1155550123',
          },
        ],
  frequentFlyer: passengerIndex === 1 ? { airline: 'QY', frequentFlyerNumber: '10000001' } : null,
});

interface Reservation {
  /**
   * The outer list holds legs, the inner one the flights of a leg: [[a], [b]] is out and back,
   * [[a, b]] one leg with a connection.
   */
  legs: FlightSegment[][];
  /** What is known of each traveller, where it is not everything. */
  papers?: (Partial<Papers> | 'missing')[];
  seated?: boolean;
  /**
   * Brings a seat with it, even when seated is not set.
   */
  checkedIn?: boolean;
}

function reserve(code: string, names: string[], { legs, papers = [], seated, checkedIn }: Reservation): void {
  const passengers = people(...names);
  const booking = seed(code, { passengers, flights: legs.map((segments) => ({ brandId: 'EP', segments })) });
  for (const [index, passenger] of passengers.entries()) {
    // Matched by position in names; a traveller without an entry gets complete papers.
    const known = papers[index] ?? {};
    // What is known replaces whole fields, so an empty emergencyContact removes the contact that
    // papersFor gives.
    if (known !== 'missing') filePapers(booking, passenger, { ...papersFor(passenger), ...known });
    // Infants have their papers by now but get no seat, and are checked in along with their adult.
    if (passenger.passengerType === 'INF') continue;
    for (const segment of segmentsOf(booking)) {
      // Takes the 21st free seat, or null when there are no more than 20. The free seats are asked
      // for again for each passenger, after the one before has been seated.
      const [seat = null] = [...freeSeats(segment)].slice(20);
      if (seated || checkedIn) assignSeat(booking, segment, passenger.passengerIndex, seat);
      if (checkedIn) checkPassengerIn(booking, segment, passenger);
    }
  }
}

const toMendoza = nextFlight('AEP', 'MDZ', 3);
const fromMendoza = nextFlight('MDZ', 'AEP', 5, toMendoza);
const awayAndBack = [[toMendoza], [fromMendoza]];
const away = [[toMendoza]];
const toMiami = nextFlight('EZE', 'MIA', 2);
/**
 * Starts from the arrival in Miami, so the two make a connection.
 */
const toOrlando = nextFlight('MIA', 'MCO', 2, toMiami);
const fromOrlando = nextFlight('MCO', 'MIA', 2);
/**
 * Without as const, addressType would widen to string and lose its literal type.
 */
const residence = {
  addressType: 'RESIDENT',
  streetAddress: 'SAN MARTIN 450',
  city: 'BUE',
  state: 'BUENOS AIRES',
  countryCode: 'AR',
  zipCode: '1004',
} as const;

reserve('CABOTA', ['Julia Gomez', 'Martin Gomez'], { legs: awayAndBack, seated: true });
// One complete adult, one without papers, a child without an emergency contact and an infant
// without papers.
reserve('FAMILI', ['Carolina Rossi', 'Diego Rossi', 'Valentina Rossi CHD', 'Tomas Rossi INF'], {
  legs: [[nextFlight('AEP', 'BRC', 4)]],
  papers: [{}, 'missing', { emergencyContact: [] }, 'missing'],
});
reserve('REGION', ['Lucia Silva'], { legs: [[nextFlight('AEP', 'SCL', 2)]], papers: ['missing'] });
reserve('MUNDOS', ['Andres Torres'], { legs: [[toMiami]], papers: ['missing'] });
reserve('ALIADO', ['Paula Vega'], { legs: [[toMiami, toOrlando]], papers: ['missing'] });
reserve('VUELVE', ['Camila Rios'], {
  legs: [[fromOrlando, nextFlight('MIA', 'EZE', 2, fromOrlando)]],
  papers: [{ addressList: [residence] }],
});
// The first can go on, the second carries an invalid service, and the third overrides the
// availableToCheckin that passengerOn presumes.
reserve('ESPERA', ['Sofia Luna', 'Bruno Luna', 'Ines Luna'], {
  legs: away,
  papers: [{}, { invalidSsr: ['TIM-NOT-OK-TO-BOARD'] }, { availableToCheckin: false }],
  seated: true,
});
// Checked in on both legs, so reservationCheckedIn has something to show.
reserve('HECHOS', ['Clara Nunez', 'Hugo Nunez'], { legs: awayAndBack, checkedIn: true });
// At least 240 hours away, well outside the 48 that reservationToCheckIn allows at most.
reserve('TEMPRA', ['Nora Diaz'], { legs: [[nextFlight('AEP', 'USH', 240)]] });
reserve('LLENOS', ['Pablo Molina'], { legs: away });
reserve('ASIENT', ['Rita Campos'], { legs: away, seated: true });
// confirmCheckin knows this code and PARCIA by their text, so they have to be renamed in both
// places.
reserve('LISTAS', ['Ivan Sosa'], { legs: away, seated: true });
reserve('PARCIA', ['Mora Quiroga', 'Leo Quiroga'], { legs: away, seated: true });
