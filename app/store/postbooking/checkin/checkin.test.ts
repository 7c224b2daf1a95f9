import { inflateSync } from 'node:zlib';
import decodeQR from 'qr/decode.js';
import type { UpdateInfoRequest } from '@/api/types/checkin';
import { generateLegsData, getFlightSeatsParams } from '@/helpers/checkin/confirmation';
import { getRightPassengerIds } from '@/helpers/checkin/passengers';
import type { ReservationItinerary } from '@/helpers/checkin/reservation';
import { startInTest } from '@/store/startInTest';
import { getBoardingPass, getUpdateItinenaryData } from './boardingPass';
import { changeSeatData, getChangeSeatData } from './changeSeat';
import { getCheckinItinenaryData, sendCheckinData } from './checkinItinerary';
import { getCheckinPassengerData, sendIncompletePassengerData } from './checkinPassengerData';
import { fetchReservationAfterCheckin } from './reservationAfterCheckin';
import { getReservationItinerary } from './reservationItinerary';
import { getFlightSeats } from './seatsMap';
import { selectSeatData } from './selectSeat';

const { store } = startInTest();
const screen = 'Booking';

async function lookUp(pnr: string, lastName: string): Promise<ReservationItinerary> {
  const result = await store.dispatch(getReservationItinerary({ pnr, lastName, screen }));
  if (result.status === 'failed') throw new Error(`${pnr} is refused: ${result.error}`);
  return structuredClone(result.data);
}

const flightsOf = ({ object }: ReservationItinerary) =>
  object.map((leg) => leg.passengerDataItineraries.flatMap(({ enabledSegment }) => enabledSegment ?? []));

function firstFlight(reservation: ReservationItinerary) {
  const flight = flightsOf(reservation)[0]?.[0];
  if (!flight) throw new Error('No flight');
  return getFlightSeatsParams(flight);
}

const passengersOf = ({ object }: ReservationItinerary) =>
  object[0]?.passengerDataItineraries[0]?.passengersDetails ?? [];

const everyone = (reservation: ReservationItinerary) =>
  generateLegsData(
    flightsOf(reservation),
    getRightPassengerIds(reservation.object, passengersOf(reservation)),
  );

async function freeSeats(pnr: string, reservation: ReservationItinerary): Promise<string[]> {
  const result = await store.dispatch(getFlightSeats(pnr, firstFlight(reservation), screen));
  const rows = result.status === 'success' ? result.data.seatMapDetail.rows : [];
  return rows.flatMap(({ rowNumber, seats = [] }) =>
    seats.filter(({ available }) => available).map(({ code }) => `${rowNumber}${code}`),
  );
}

/** Reads a picture as the sandbox makes them: grey dots, rows without a filter. */
function scan(picture = ''): string {
  const file = Buffer.from(picture, 'base64');
  const width = file.readUInt32BE(16);
  const start = file.indexOf('IDAT') + 4;
  const rows = inflateSync(file.subarray(start, start + file.readUInt32BE(start - 8)));
  const dots = Array.from({ length: width * width }, (_, place) => {
    const grey = rows[Math.floor(place / width) * (width + 1) + 1 + (place % width)] ?? 0;
    return [grey, grey, grey];
  });
  return decodeQR({ width, height: width, data: Uint8Array.from(dots.flat()) });
}

test('two people check in, one changes the seat, and the new pass names it', async () => {
  const reservation = await lookUp('CABOTA', 'GOMEZ');
  const segment = firstFlight(reservation);
  const [julia] = passengersOf(reservation);
  const free = (await freeSeats('CABOTA', reservation)).filter((seat) => seat !== '30F');
  const [chosen = '', later = ''] = free.slice(-2);

  const choice = { lastName: 'GOMEZ', passengerId: julia?.passengerId ?? '', seatCodeNew: chosen };
  const body = { segmentList: [{ segment, checkinPassengers: [choice] }] };
  expect(await store.dispatch(selectSeatData('CABOTA', body))).toMatchObject({ success: true });
  const others = await lookUp('LISTAS', 'SOSA');
  expect(await freeSeats('LISTAS', others)).not.toContain(chosen);

  const legs = everyone(await lookUp('CABOTA', 'GOMEZ')) ?? [];
  const confirmed = await store.dispatch(sendCheckinData({ pnr: 'CABOTA', legs, screen }));
  expect(confirmed.status).toBe('SUCCESS');
  const passes = getCheckinItinenaryData(store.getState());
  expect(getUpdateItinenaryData(store.getState())).toBe(passes);
  expect(passes?.boardingPassItineraries.map(({ checkinPassengers }) => checkinPassengers.length)).toEqual([
    2, 2,
  ]);

  const change = { assignedSeat: chosen, requestedSeat: later };
  const request = {
    legs: [{ segmentList: [{ segment, seatChangeTypeList: { seatChangeList: [change] } }] }],
  };
  const changed = await store.dispatch(changeSeatData('CABOTA', request, screen));
  expect(changed).toEqual({ success: true, data: getChangeSeatData(store.getState()) });
  const after = await store.dispatch(fetchReservationAfterCheckin('CABOTA', 'GOMEZ', screen));
  expect(after.status === 'success' && passengersOf(after.data)[0]).toMatchObject({ seatCode: later });

  await store.dispatch(getBoardingPass({ pnr: 'cabota', lastName: 'GOMEZ', screen }));
  const pass = getCheckinItinenaryData(store.getState())?.boardingPassItineraries[0]?.checkinPassengers[0];
  expect(pass).toMatchObject({ name: 'Julia', seatCode: later, boardingPassDetail: { origin: 'AEP' } });
  const scanned = scan(pass?.boardingPassQr ?? '');
  expect(scanned).toMatch(/^M1GOMEZ\/JULIA {9}ECABOTA AEPMDZQY /);
  expect(scanned).toContain(later.padStart(4, '0'));
});

test('a trip abroad asks for one document after another, until nothing is missing', async () => {
  const reservation = await lookUp('MUNDOS', 'TORRES');
  const [andres] = passengersOf(reservation);
  const { destination: _, ...segment } = firstFlight(reservation);
  const address = {
    streetAddress: 'MITRE 1',
    city: 'SALTA',
    state: 'SALTA',
    countryCode: 'AR',
    zipCode: '4400',
  };
  const document = {
    documentNumberType: 'DNI',
    documentNumber: '30111222',
    countryOfIssue: 'AR',
    expirationDate: '2040-01-31',
    nationality: 'AR',
  };
  const base: UpdateInfoRequest = {
    market: 'INTERNATIONAL',
    segment,
    passengerInfo: {
      nameAssociationId: andres?.nameAssociationId ?? 0,
      passengerType: 'ADT',
      name: 'Andres',
      lastName: 'Torres',
      passengerId: andres?.passengerId ?? '',
      dateOfBirth: '1988-05-01',
      gender: 'M',
      document,
      provideContactEmergency: false,
    },
  };
  const passport = { ...document, documentNumberType: 'P', documentNumber: 'AAB123456' };
  const withPassport = { ...base, passengerInfo: { ...base.passengerInfo, document: passport } };
  const visa = {
    documentNumber: 'V1',
    nationality: 'AR',
    issueCity: 'AR',
    issueDate: '2025-01-01',
    applicableCountry: 'AR',
    expirationDate: '2035-01-01',
  };
  const asked: [UpdateInfoRequest, number, string | undefined][] = [
    [base, 200, 'Passport or Identification Document'],
    [withPassport, 200, 'Resident Address'],
    [{ ...withPassport, addressList: [{ addressType: 'RESIDENT', ...address }] }, 200, 'Destination Address'],
    [{ ...withPassport, addressList: [{ addressType: 'DESTINATION', ...address }] }, 200, 'Visa Information'],
    [{ ...withPassport, visa }, 204, undefined],
  ];
  for (const [body, status, next] of asked) {
    const result = await store.dispatch(sendIncompletePassengerData('MUNDOS', body, screen));
    expect(result).toMatchObject({ status, data: next ? { description: next } : '' });
    expect(getCheckinPassengerData(store.getState())).toBe(status);
  }
  expect(passengersOf(await lookUp('MUNDOS', 'TORRES'))[0]).toMatchObject({
    completed: true,
    emergencyContact: [{ comment: 'HK//' }],
  });
});
