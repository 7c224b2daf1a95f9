/*
 * Saves fifteen bookings as a side effect of being loaded. Flights are picked from the timetable
 * by their distance in days from today, priced for each passenger, and stored under a fixed code.
 * The dates therefore move with the calendar while the codes stay. Two bookings are worked on
 * again after they are saved, one for its seats and one for the status of its flights.
 */
import type { Booking, BookingMetadata, BookingPassenger, BookingPayment } from '../../app/api/types/booking';
import { newBooking, saveBooking } from './bookings';
import { fareOf, findBrand } from './fares';
import { sum } from './money';
import { findAirport, localNow } from './places';
import { assignSeat, freeSeats } from './seats';
import { daysAfter, journeys } from './timetable';

// The bookings that are there at every start, some days from then. README.md lists them.

const today = (() => {
  // Worked out once, at load, so all the seeds count from the same day even if midnight passes
  // meanwhile.
  const home = findAirport('AEP');
  if (!home) throw new Error('The airline has lost its home');
  return localNow(home).day;
})();

/** The first flight of the day after 9, without a change where there is one. */
function fly(from: string, to: string, days: number, brandId = 'EP') {
  const found = journeys(from, to, daysAfter(today, days));
  // Journeys come sorted by departure, so the first match is the earliest. The hour is compared as
  // text: "09:00:00" is not less than "09", but "08:55:00" is. With no direct flight from nine on,
  // the day's first journey is taken, even an earlier one or one with a change.
  const leg =
    found.find(({ stops, segments }) => stops === 0 && (segments[0]?.departure.slice(11) ?? '') >= '09') ??
    found[0];
  if (!leg) throw new Error(`No flight from ${from} to ${to} in ${days} days`);
  return { brandId, segments: leg.segments };
}

type Flights = ReturnType<typeof fly>[];

/** From "Lucía Fernández", or "Emma Fernández CHD". */
export function people(...names: string[]): BookingPassenger[] {
  return names.map((name, index) => {
    // The third word is the passenger type, so a name must be exactly one first name and one last
    // name: a second surname would be read as a type.
    const [firstName = '', lastName = '', passengerType = 'ADT'] = name.split(' ');
    return {
      passengerIndex: index + 1,
      passengerType: passengerType as BookingPassenger['passengerType'],
      firstName,
      lastName,
      document: { documentType: 'DNI', documentNumber: String(28_654_321 + 1_234_567 * index) },
      specialPreferences: null,
    };
  });
}

const card = {
  paymentType: 'CREDIT_CARD',
  paymentCode: 'VI',
  cardMask: 'XXXX-XXXX-XXXX-1111',
  currency: 'ARS',
};

interface Seed {
  flights: Flights;
  passengers: BookingPassenger[];
  metadata?: Partial<BookingMetadata>;
  /** How the price is paid; by card unless said otherwise. */
  pay?: (price: number, miles: number) => BookingPayment[];
}

export function seed(reservationCode: string, { flights, passengers, metadata, pay }: Seed): Booking {
  // One fare for each passenger on each flight: four people there and back make eight. A leg whose
  // brand is unknown adds nothing to the price.
  const fares = flights.flatMap((leg) => {
    const brand = findBrand(leg.brandId);
    return brand ? passengers.map(({ passengerType }) => fareOf(leg, brand, passengerType)) : [];
  });
  const price = sum(fares.map(({ total }) => total));
  const miles = sum(fares.map((fare) => fare.miles));
  return saveBooking(
    newBooking({
      legs: flights,
      passengersData: passengers,
      payments: pay ? pay(price, miles) : [{ ...card, price }],
      emails: ['viajes@example.com'],
      metadata: { reservationCode, ...metadata },
    }),
  );
}

/** Gives the adults and children of a booking the first free seats on its first flight. */
function seatTogether(booking: Booking): void {
  const segment = booking.legs[0]?.segments[0];
  if (!segment) return;
  // The leading digits of a seat are its row, so "9A" counts as 9 and is the first row allowed.
  // The list is copied before any seat is given, so its positions hold during the loop.
  const free = [...freeSeats(segment)].filter((seat) => Number.parseInt(seat, 10) > 8);
  const seated = booking.passengersData.filter(({ passengerType }) => passengerType !== 'INF');
  // The position counts only those who take a seat, while passengerIndex still names the person in
  // the booking. When the free seats run out, the rest get null.
  for (const [index, { passengerIndex }] of seated.entries()) {
    assignSeat(booking, segment, passengerIndex, free[index] ?? null);
  }
}

const family = people('Lucía Fernández', 'Martín Fernández', 'Emma Fernández CHD', 'Benicio Fernández INF');
const couple = people('Sofía Aguirre', 'Joaquín Benítez');
/**
 * Makes new passengers, so that the bookings which use the plain couple stay without the pet.
 */
const coupleWithPet = couple.map((passenger, index) => ({
  ...passenger,
  ...(index === 1 && {
    specialPreferences: {
      specialServiceRequests: [{ code: 'PETC', description: 'Mascota en cabina' }],
    },
  }),
}));
const one = people('Elena Ibarra');

/**
 * The return is seven days after the outward flight. Without a brand, the default of fly applies
 * to both.
 */
const awayAndBack = (to: string, days: number, brandId?: string) => [
  fly('AEP', to, days, brandId),
  fly(to, 'AEP', days + 7, brandId),
];

seatTogether(seed('VIAJES', { flights: awayAndBack('MDZ', 30), passengers: family }));
seed('VECINO', { flights: [fly('AEP', 'SCL', 21)], passengers: couple });
seed('EUROPA', {
  flights: [fly('EZE', 'MAD', 60, 'EF'), fly('MAD', 'EZE', 80, 'EF')],
  passengers: coupleWithPet,
  // The two cards add up to the price: 100,000 goes on the second and the rest on the first.
  pay: (price) => [
    { ...card, price: sum([price, -100_000]) },
    { ...card, paymentCode: 'MC', cardMask: 'XXXX-XXXX-XXXX-4444', price: 100_000 },
  ],
});
seed('VARIAS', {
  flights: [fly('AEP', 'COR', 25), fly('COR', 'BRC', 28), fly('BRC', 'AEP', 33)],
  passengers: one,
});
seed('MILLAS', {
  flights: awayAndBack('IGR', 40, 'MP'),
  passengers: couple,
  pay: (_, miles) => [
    { paymentType: 'AWARD', paymentCode: 'FF', price: miles, currency: 'FFCURRENCY' },
    { ...card, price: 41_250.5 },
  ],
});
seed('PAGADA', {
  flights: awayAndBack('SLA', 35),
  passengers: one,
  pay: (price) => [
    { paymentType: 'EXTERNAL', paymentCode: 'MP', price, currency: 'ARS', authorizationCode: '98765432101' },
  ],
});
seed('IMPAGA', {
  flights: awayAndBack('BRC', 45),
  passengers: one,
  metadata: { bookingStatus: 'NOT_ISSUED', expirationDate: `${daysAfter(today, 2)}T23:59:00` },
  pay: (price) => [
    {
      paymentType: 'AFOP',
      paymentCode: 'OP-102',
      price,
      currency: 'ARS',
      afopInformation: { status: 'PENDING', transactionId: '30420117' },
    },
  ],
});
seed('EMITIR', {
  flights: awayAndBack('USH', 50),
  passengers: one,
  metadata: { bookingStatus: 'UNTICKETED' },
});
seed('FALTAN', {
  flights: awayAndBack('SCL', 55),
  passengers: one,
  metadata: { bookingStatus: 'MISSING_INFO' },
});
seed('DEMORA', { flights: awayAndBack('TUC', 20), passengers: one, metadata: { delayed: true } });
seed('AFUERA', { flights: awayAndBack('NQN', 22), passengers: one, metadata: { external: true } });
// Negative days lie in the past; the timetable repeats weekly, so it has flights there too.
seed('VOLADO', { flights: [fly('AEP', 'COR', -5), fly('COR', 'AEP', -2)], passengers: one });
// An empty list is not the same as no pay function, which would charge the whole price to the
// card.
seed('PRECIO', { flights: awayAndBack('JUJ', 26), passengers: one, pay: () => [] });
seed('VACIOS', { flights: [], passengers: one });

const cancelled = seed('CAMBIO', { flights: awayAndBack('CRD', 18), passengers: couple });
// A first segment with this status makes any change of the booking free in changeSummaryOf: no fee
// and no fare difference.
for (const { segments } of cancelled.legs) if (segments[0]) segments[0].status = 'WK';
