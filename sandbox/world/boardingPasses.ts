import { encodeQR } from 'qr';
import type { BoardingPassPassenger, BoardingPassResponse } from '../../app/api/types/boardingPass';
import type { Booking, BookingPassenger, BookingSegment } from '../../app/api/types/booking';
import { type PdfItem, pdf } from '../pdf';
import { png } from '../png';
import { hoursUntil, isCheckedIn, isPartners, lapOf, seatingOn, segmentsOf } from './checkin';
import { findAirport } from './places';
import { Refusal } from './refusal';
import { luck } from './timetable';

const plain = (text: string) => text.normalize('NFD').replace(/[^ -~]/g, '');
const boardingTimeOf = ({ departure }: BookingSegment) =>
  new Date(Date.parse(`${departure}Z`) - 40 * 60_000).toISOString().slice(11, 19);

const seatCodeOf = (booking: Booking, segment: BookingSegment, passenger: BookingPassenger) =>
  seatingOn(booking, segment, lapOf(booking, passenger))?.seatCode ?? '';

/** What the scanner at the gate reads: the passenger and the flight, each in its place of sixty letters. */
function scannedText(booking: Booking, segment: BookingSegment, passenger: BookingPassenger): string {
  const { origin, destination, airline, flightNumber, departure } = segment;
  const day =
    Date.parse(`${departure.slice(0, 10)}T00:00:00Z`) - Date.parse(`${departure.slice(0, 4)}-01-01`);
  const seat = seatCodeOf(booking, segment, passenger);
  const sequence = String(1 + Math.floor(luck(`${flightNumber}${seat}`) * 160));
  return [
    'M1',
    plain(`${passenger.lastName}/${passenger.firstName}`).toUpperCase().slice(0, 20).padEnd(20),
    'E',
    booking.bookingMetadata.reservationCode.padEnd(7),
    origin,
    destination,
    airline.padEnd(3),
    `${flightNumber.padStart(4, '0')} `,
    String(day / 86_400_000 + 1).padStart(3, '0'),
    'Y',
    seat.padStart(4, '0'),
    `${sequence.padStart(4, '0')} `,
    '100',
  ].join('');
}

/** Not everybody of this reservation gets a pass: the others have to fetch theirs at the airport. */
const withoutPass = (booking: Booking, { passengerIndex }: BookingPassenger) =>
  booking.bookingMetadata.reservationCode === 'PARCIA' && passengerIndex > 1;

const cabinNames: Record<string, string> = { Economy: 'Economy', Business: 'Club Economy' };

function passOf(
  booking: Booking,
  segment: BookingSegment,
  passenger: BookingPassenger,
): BoardingPassPassenger {
  const { cabinClass } = booking.bookingMetadata;
  const seatCode = seatCodeOf(booking, segment, passenger);
  const named = {
    name: passenger.firstName,
    lastName: passenger.lastName,
    seatCode,
    cabinClassName: cabinNames[cabinClass] ?? cabinClass,
    skyPriorityPassenger: cabinClass !== 'Economy',
  };
  if (withoutPass(booking, passenger)) return { ...named, boardingPassDetail: null, boardingPassQr: null };
  return {
    ...named,
    boardingPassQr: png(
      encodeQR(scannedText(booking, segment, passenger), 'raw', { scale: 8, border: 4 }),
    ).toString('base64'),
    boardingPassDetail: {
      boardingTime: boardingTimeOf(segment),
      estimatedDepartureTime: segment.departure.slice(11),
      estimatedDepartureDate: segment.departure.slice(0, 10),
      scheduledArrivalTime: segment.arrival.slice(11),
      groupZone: `ZONE ${1 + (Number.parseInt(seatCode, 10) % 4 || 0)}`,
      bookingClass: cabinClass === 'Economy' ? 'Y' : 'J',
      origin: segment.origin,
      destination: segment.destination,
      vcrNumber: seatingOn(booking, segment, passenger)?.ticketNumber ?? '',
    },
  };
}

/** Our own flights with those who are checked in. Refused while nobody is. */
function checkedInFlights(booking: Booking) {
  const flights = segmentsOf(booking)
    .filter((segment) => !isPartners(segment))
    .map((segment) => ({
      segment,
      passengers: booking.passengersData.filter((passenger) => isCheckedIn(booking, segment, passenger)),
    }))
    .filter(({ passengers }) => passengers.length > 0);
  if (flights.length > 0) return flights;
  throw new Refusal({ errorMessage: 'BAD_REQUEST', description: 'No boarding passes for this reservation' });
}

export const boardingPassesOf = (booking: Booking): BoardingPassResponse => ({
  interlineOrCodeshareSegment: segmentsOf(booking).some(isPartners),
  boardingPassItineraries: checkedInFlights(booking).map(({ segment, passengers }) => ({
    checkinItineraryDetail: {
      airline: segment.airline,
      flightNumber: segment.flightNumber,
      // The gate is known on the day before.
      door: hoursUntil(segment) < 24 ? String(1 + Math.floor(luck(segment.flightNumber) * 24)) : null,
    },
    checkinPassengers: passengers.map((passenger) => passOf(booking, segment, passenger)),
  })),
});

const width = 320;
const height = 480;

function pageOf(booking: Booking, segment: BookingSegment, passenger: BookingPassenger): PdfItem[] {
  const dots = encodeQR(scannedText(booking, segment, passenger), 'raw', { border: 1 });
  const dot = 180 / dots.length;
  const left = (width - 180) / 2;
  const cityOf = (code: string) => findAirport(code)?.city.name ?? code;
  const [day = '', time = ''] = segment.departure.split('T');
  const facts: [string, string][] = [
    ['Vuelo', `${segment.airline}${segment.flightNumber}`],
    ['Fecha', day.split('-').reverse().join('/')],
    ['Embarque', boardingTimeOf(segment).slice(0, 5)],
    ['Salida', time.slice(0, 5)],
    ['Asiento', seatCodeOf(booking, segment, passenger) || '-'],
  ];
  return [
    { text: 'Corvana Solvane', x: 24, y: height - 36, size: 16, bold: true },
    { text: `${passenger.firstName} ${passenger.lastName}`, x: 24, y: height - 66, size: 13 },
    { text: `${segment.origin} - ${segment.destination}`, x: 24, y: height - 104, size: 26, bold: true },
    { text: `${cityOf(segment.origin)} a ${cityOf(segment.destination)}`, x: 24, y: height - 122, size: 10 },
    ...facts.flatMap(([name, value], index): PdfItem[] => [
      { text: name, x: 24 + index * 57, y: height - 152, size: 8 },
      { text: value, x: 24 + index * 57, y: height - 166, size: 10, bold: true },
    ]),
    ...dots.flatMap((row, y) =>
      row.flatMap((black, x): PdfItem[] =>
        black ? [{ box: [left + x * dot, 90 + (dots.length - 1 - y) * dot, dot, dot] }] : [],
      ),
    ),
    { text: `Reserva ${booking.bookingMetadata.reservationCode}`, x: 24, y: 48, size: 10 },
  ];
}

/** All boarding passes as a document, a page each. */
export const boardingPassesPdf = (booking: Booking): Buffer =>
  pdf(
    width,
    height,
    checkedInFlights(booking).flatMap(({ segment, passengers }) =>
      passengers
        .filter((passenger) => !withoutPass(booking, passenger))
        .map((passenger) => pageOf(booking, segment, passenger)),
    ),
  );
