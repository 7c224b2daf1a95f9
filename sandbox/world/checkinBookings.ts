import type { Booking, BookingPassenger } from '../../app/api/types/booking';
import type { PassengerTypeCode } from '../../app/api/types/catalogs';
import type { FlightSegment } from '../../app/api/types/offers';
import { ServiceErrorMessage } from '../../app/i18n/checkInErrorKeys';
import { newBooking, saveBooking } from './bookings';
import { checkPassengerIn, segmentsOf } from './checkin';
import { filePapers, type Papers } from './papers';
import { findAirport, localNow } from './places';
import { assignSeat, freeSeats } from './seats';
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

const later = (dateTime: string, hours: number) =>
  new Date(Date.parse(`${dateTime}Z`) + hours * 3_600_000).toISOString().slice(0, 19);

/** The first flight that leaves so many hours after now, or after another flight has arrived. */
function nextFlight(from: string, to: string, hours: number, before?: FlightSegment): FlightSegment {
  const airport = findAirport(from);
  if (!airport) throw new Error(`No airport ${from}`);
  const { day: today, minutes } = localNow(airport);
  const after = later(before?.arrival ?? later(`${today}T00:00:00`, minutes / 60), hours);
  const week = Array.from({ length: 8 }, (_, days) => daysAfter(after.slice(0, 10), days));
  const flight = week
    .flatMap((day) => flightsOn(from, to, day).map((found) => segmentOn(found, day)))
    .sort((a, b) => a.departure.localeCompare(b.departure))
    .find(({ departure }) => departure > after);
  if (!flight) throw new Error(`No flight from ${from} to ${to}`);
  return flight;
}

const contact = {
  contactName: 'Elena Paz',
  comment: 'HK/progenitor',
  countryCode: 'AR',
  phoneNumber: '1155550123',
};

/** Everything that a flight in the country asks for. */
const papersFor = (type: PassengerTypeCode, index: number): Papers => ({
  document: {
    documentNumberType: 'DNI',
    documentNumber: String(30_111_222 + index * 1_111_111),
    countryOfIssue: 'AR',
    nationality: 'AR',
    expirationDate: `${new Date().getFullYear() + 6}-08-15`,
  },
  dateOfBirth: `${new Date().getFullYear() - { ADT: 38, CHD: 7, INF: 1 }[type]}-01-20`,
  gender: index % 2 ? 'M' : 'F',
  emergencyContact: type === 'INF' ? [] : [contact],
  frequentFlyer: index === 0 ? { airline: 'QY', frequentFlyerNumber: '20123456' } : null,
});

type Traveller = [firstName: string, lastName: string, type?: PassengerTypeCode];

interface Seed {
  travellers: Traveller[];
  legs: FlightSegment[][];
  /** What is known of each traveller, where it is not everything. */
  papers?: (Partial<Papers> | 'missing')[];
  seated?: boolean;
  checkedIn?: boolean;
}

function seed(reservationCode: string, { travellers, legs, papers = [], seated, checkedIn }: Seed): Booking {
  const passengersData = travellers.map(
    ([firstName, lastName, passengerType = 'ADT'], index): BookingPassenger => ({
      passengerIndex: index + 1,
      passengerType,
      firstName,
      lastName,
      document: { documentType: 'DNI', documentNumber: String(30_111_222 + index * 1_111_111) },
    }),
  );
  const booking = saveBooking(
    newBooking({
      legs: legs.map((segments) => ({ brandId: 'EP', segments })),
      passengersData,
      payments: [
        {
          paymentType: 'CREDIT_CARD',
          paymentCode: 'VI',
          cardMask: '4509********1234',
          price: 184_300,
          currency: 'ARS',
        },
      ],
      emails: ['viajes@ejemplo.com'],
      metadata: { reservationCode },
    }),
  );
  for (const [index, passenger] of passengersData.entries()) {
    const known = papers[index] ?? {};
    if (known !== 'missing') {
      filePapers(booking, passenger, { ...papersFor(passenger.passengerType, index), ...known });
    }
    if (passenger.passengerType === 'INF') continue;
    for (const segment of segmentsOf(booking)) {
      const [seat = null] = [...freeSeats(segment, booking)].slice(20 + index);
      if (seated || checkedIn) assignSeat(booking, segment, passenger.passengerIndex, seat);
      if (checkedIn) checkPassengerIn(booking, segment, passenger);
    }
  }
  return booking;
}

const toMendoza = nextFlight('AEP', 'MDZ', 3);
const fromMendoza = nextFlight('MDZ', 'AEP', 5, toMendoza);
const toMiami = nextFlight('EZE', 'MIA', 2);
const alone = { legs: [[toMendoza]], seated: true };

seed('CABOTA', {
  travellers: [
    ['Julia', 'Gomez'],
    ['Martin', 'Gomez'],
  ],
  legs: [[toMendoza], [fromMendoza]],
  seated: true,
});
seed('FAMILI', {
  travellers: [
    ['Carolina', 'Rossi'],
    ['Diego', 'Rossi'],
    ['Valentina', 'Rossi', 'CHD'],
    ['Tomas', 'Rossi', 'INF'],
  ],
  legs: [[nextFlight('AEP', 'BRC', 4)]],
  papers: [{}, 'missing', { emergencyContact: [] }, 'missing'],
});
seed('REGION', {
  travellers: [['Lucia', 'Silva']],
  legs: [[nextFlight('AEP', 'SCL', 2)]],
  papers: ['missing'],
});
seed('MUNDOS', { travellers: [['Andres', 'Torres']], legs: [[toMiami]], papers: ['missing'] });
seed('ALIADO', {
  travellers: [['Paula', 'Vega']],
  legs: [[toMiami, nextFlight('MIA', 'MCO', 2, toMiami)]],
  papers: [
    {
      document: {
        documentNumberType: 'P',
        documentNumber: 'AAB123456',
        countryOfIssue: 'AR',
        nationality: 'AR',
        expirationDate: `${new Date().getFullYear() + 6}-08-15`,
      },
    },
  ],
});
seed('ESPERA', {
  travellers: [
    ['Sofia', 'Luna'],
    ['Bruno', 'Luna'],
    ['Ines', 'Luna'],
  ],
  legs: [[toMendoza]],
  papers: [{}, { invalidSsr: ['TIM-NOT-OK-TO-BOARD'] }, { availableToCheckin: false }],
  seated: true,
});
seed('HECHOS', {
  travellers: [
    ['Clara', 'Nunez'],
    ['Hugo', 'Nunez'],
  ],
  legs: [[toMendoza], [fromMendoza]],
  checkedIn: true,
});
seed('TEMPRA', { travellers: [['Nora', 'Diaz']], legs: [[nextFlight('AEP', 'USH', 240)]] });
seed('LLENOS', { travellers: [['Pablo', 'Molina']], legs: [[toMendoza]] });
seed('ASIENT', { travellers: [['Rita', 'Campos']], ...alone });
seed('LISTAS', { travellers: [['Ivan', 'Sosa']], ...alone });
seed('PARCIA', {
  travellers: [
    ['Mora', 'Quiroga'],
    ['Leo', 'Quiroga'],
  ],
  ...alone,
});
