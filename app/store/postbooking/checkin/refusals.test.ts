/*
 * Plays refused and unanswered check-in requests against a test store, and checks what the actions
 * give back, what the store then holds and which analytics events went out. run dispatches one
 * action with an emptied event list; partsOf looks a reservation up first, since the later steps
 * need its segments, passengers and legs. All tests share the store, with the error texts and the
 * route that beforeAll puts there, while faults are taken back after each test.
 */
import type { FlightSeatsParams, UpdateInfoRequest } from '@/api/types/checkin';
import { generateLegsData, getFlightSeatsParams } from '@/helpers/checkin/confirmation';
import { getRightPassengerIds } from '@/helpers/checkin/passengers';
import { addAnalytic } from '@/store/analytics';
import { startInTest } from '@/store/startInTest';
import type { AppThunk, RootState } from '@/store/types';
import { setFaults } from '../../../../sandbox/faults';
import { getBoardingPass, getUpdateItinenaryData } from './boardingPass';
import { changeSeatData, getChangeSeatError } from './changeSeat';
import { getCheckInErrors } from './checkInErrors';
import { getCheckinItinenaryError, sendCheckinData } from './checkinItinerary';
import { sendIncompletePassengerData } from './checkinPassengerData';
import { fetchReservationAfterCheckin, getReservationAfterCheckinError } from './reservationAfterCheckin';
import { getReservationItinenaryError, getReservationItinerary } from './reservationItinerary';
import { getFlightSeats, getSeatsMapError } from './seatsMap';
import { getSelectSeatData, selectSeatData } from './selectSeat';
import { getSendEmailError, sendBoardingPassEmail } from './sendEmail';

const { store } = startInTest();
const screen = 'Booking';
const { analyticsEvents: tracked } = globalThis as unknown as {
  analyticsEvents: { name: string; parameters: Record<string, unknown> }[];
};

// The error texts must be loaded before the selectors can turn keys into words. The route is what
// reports name as product when the request gives none.
beforeAll(async () => {
  await store.dispatch(getCheckInErrors());
  store.dispatch(addAnalytic({ route: 'AEP-MDZ' }));
});

afterEach(() => setFaults([]));

/** What an action gave back, and the events that it sent. */
async function run(action: AppThunk<Promise<unknown>>) {
  // Emptied in place, because tracked is a reference to the shared array: events of earlier
  // actions would otherwise be counted here.
  tracked.length = 0;
  const result = await store.dispatch(action);
  // Lets callbacks that are already waiting run, so that events sent just after the action settled
  // are counted too.
  await new Promise(setImmediate);
  return { result, events: tracked.map(({ name }) => name), last: tracked.at(-1)?.parameters };
}

/**
 * The order in which reportCheckinFailure sends them, unless counterLast is set.
 */
const both = ['checkinToCounter', 'checkInLogicError'];

// The last column counts the events: 1 for the logic error alone, 2 where the key is also in
// CheckInToCounterErrors, as forbidden-ssr.WCHR and flight-status-is-CLOSED are.
test.each([
  ['NADIES', 'GOMEZ', 'checkin.error.service.pnr-not-found', 'código de reserva', 1],
  ['CABOTA', 'LOPEZ', 'checkin.error.itinerary-service.lastname-doesnt-match-reservations', 'apellido', 1],
  ['CAB0TA', 'GOMEZ', 'checkin.pnr.pattern', 'codigo de reserva', 1],
  ['TEMPRA', 'DIAZ', 'checkin.error.flight-details-service.least-more-than-48-hours', '48 horas', 1],
  ['PARADA', 'LOPEZ', 'checkin.error.itinerary-service.segment-with-hidden-stop', 'Ocurrió un error', 1],
  ['RUEDAS', 'LOPEZ', 'checkin.error.itinerary-service.forbidden-ssr.WCHR', 'verificaciones especiales', 2],
  ['CERRAD', 'LOPEZ', 'checkin.error.flight-details-service.flight-status-is-CLOSED', 'aeropuerto', 2],
])('%s of %s is refused with %s', async (pnr, lastName, key, text, count) => {
  const { result, events, last } = await run(getReservationItinerary({ pnr, lastName, screen }));
  expect(result).toEqual({ status: 'failed', error: [key], description: [key] });
  expect(getReservationItinenaryError(store.getState())).toContain(text);
  // Taken from the end: a count of 1 leaves the logic error alone, 2 leaves both.
  expect(events).toEqual(both.slice(-count));
  // The address has the placeholder for the last name, and the product is the fixed text although
  // beforeAll has set a route.
  expect(last).toMatchObject({
    error_endpoint: `/v3/checkin/pnr/${pnr}_<lastName>`,
    error_description: JSON.stringify([key]),
    error_status: '400',
    product: 'No hay ruta disponible',
    screen_step: screen,
  });
});

/** A reservation's first flight, first passenger and the legs that confirm everyone. */
async function partsOf(pnr: string, lastName: string) {
  const result = await store.dispatch(getReservationItinerary({ pnr, lastName, screen }));
  // Stops with the server's reason, so that a refused lookup does not turn up later as a puzzling
  // failure of the test itself.
  if (result.status === 'failed') throw new Error(`${pnr} is refused: ${result.error}`);
  const { object } = result.data;
  // One list of segments for each leg; an itinerary without an enabled segment adds nothing to it.
  const flights = object.map((leg) =>
    leg.passengerDataItineraries.flatMap(({ enabledSegment }) => enabledSegment ?? []),
  );
  const passengers = object[0]?.passengerDataItineraries[0]?.passengersDetails ?? [];
  // The default keeps a reservation without legs from throwing here, so that the check below can
  // name it as empty.
  const [[flight] = []] = flights;
  const [passenger] = passengers;
  if (!flight || !passenger) throw new Error(`${pnr} is empty`);
  const legs = generateLegsData(flights, getRightPassengerIds(object, passengers)) ?? [];
  return { segment: getFlightSeatsParams(flight), passenger, legs };
}

test('a seat map that can not be had says so, and sends to the counter', async () => {
  const { segment } = await partsOf('ASIENT', 'CAMPOS');
  const { events, last } = await run(getFlightSeats('ASIENT', segment, screen));
  expect(events).toEqual(both);
  // Here the product is the route from beforeAll, unlike in the lookups above.
  expect(last).toMatchObject({ error_endpoint: '/v3/checkin/pnr/seats/ASIENT', product: 'AEP-MDZ' });
  expect(getSeatsMapError(store.getState())).toContain('inconveniente para asignar asientos');

  // A map without free seats is an answer, not a failure: the error of the request before must be
  // gone, and the data says that nothing is available.
  await run(getFlightSeats('LLENOS', (await partsOf('LLENOS', 'MOLINA')).segment, screen));
  expect(getSeatsMapError(store.getState())).toBeNull();
  expect(store.getState().seatsMap.data?.seatMapDetail.seatsAvailable).toBe(false);
});

test('a seat that somebody took meanwhile is refused, before check-in and after', async () => {
  const { segment, passenger } = await partsOf('HECHOS', 'NUNEZ');
  const { passengerId, seatCode } = passenger;
  // The same seat, 30F, is asked for twice: as a selection before check-in and as a change after
  // it.
  const choice = { lastName: 'NUNEZ', passengerId, seatCodeNew: '30F' };
  const selected = await run(
    selectSeatData('HECHOS', { segmentList: [{ segment, checkinPassengers: [choice] }] }),
  );
  // This action has a result of its own form, with success and data, and its refusal sends no
  // analytics event.
  expect(selected).toMatchObject({ result: { success: false, data: { status: 400 } }, events: [] });
  expect(getSelectSeatData(store.getState())).toBeNull();

  const seatChangeTypeList = { seatChangeList: [{ assignedSeat: seatCode, requestedSeat: '30F' }] };
  const body = { legs: [{ segmentList: [{ segment, seatChangeTypeList }] }] };
  const { result } = await run(changeSeatData('HECHOS', body, screen));
  expect(result).toMatchObject({
    status: 'failed',
    error: ['checkin.error.seat-change-service.seat.invalid'],
  });
  // The two seat actions must not be mixed up: a change is judged by its status and has no success
  // field.
  expect(result).not.toHaveProperty('success');
  expect(getChangeSeatError(store.getState())).toEqual(['checkin.error.seat-change-service.seat.invalid']);
});

test('the last step may refuse everyone, or leave some without a pass', async () => {
  const watched = { pnr: 'LISTAS', legs: (await partsOf('LISTAS', 'SOSA')).legs, screen };
  const { result, events } = await run(sendCheckinData(watched));
  // toEqual passes over undefined fields: this refusal has no errorMessage for the caller, while
  // the selector below still finds a text by the keys in the store.
  expect(result).toEqual({ status: 'ERROR' });
  expect(events).toEqual(both);
  expect(getCheckinItinenaryError(store.getState())).toContain('agente de check-in');

  const partly = { pnr: 'PARCIA', legs: (await partsOf('PARCIA', 'QUIROGA')).legs, screen };
  expect((await run(sendCheckinData(partly))).result).toEqual({
    status: 'ERROR',
    error: 'CHECKIN PARTIALLY DONE',
  });
  // The result above was an error, yet part of the check-in was done: the reprint has a pass for
  // the first passenger and none for the second.
  await run(getBoardingPass({ pnr: 'PARCIA', lastName: 'QUIROGA', screen }));
  const [flight] = getUpdateItinenaryData(store.getState())?.boardingPassItineraries ?? [];
  expect(flight?.checkinPassengers.map((passenger) => Boolean(passenger.boardingPassQr))).toEqual([
    true,
    false,
  ]);
});

test('a refusal that comes as a bare text is looked up all the same', async () => {
  const { passenger } = await partsOf('REGION', 'SILVA');
  const document = { ...passenger.document, documentNumber: '22222222' };
  const passengerInfo = { ...passenger, document };
  const body = { passengerInfo } as unknown as UpdateInfoRequest;
  const refusal = 'checkin.error.update-security-info-service.tim-not-ok-to-board';
  const { result, events } = await run(sendIncompletePassengerData('REGION', body, screen));
  // The body is the key itself, so it comes back as the error. The counter event is sent only
  // because counterKeys falls back on the whole body.
  expect(result).toEqual({ error: refusal });
  expect(events).toEqual(both);
});

test('a reservation that is not checked in has no passes: the server says it in its own words', async () => {
  const request = { pnr: 'REGION', lastName: 'SILVA', screen };
  const reprint = await run(getBoardingPass(request));
  expect(reprint.result).toEqual({ status: 'failed', error: 'BAD_REQUEST' });
  // The caller gets the general BAD_REQUEST, while analytics gets the server's description without
  // quotes, as inWords.plain puts it.
  expect(reprint.last?.error_message).toBe('No boarding passes for this reservation');

  const after = await run(fetchReservationAfterCheckin('REGION', 'SILVA', screen));
  expect(after.last?.error_message).toBe('The reservation is not checked in');
  expect(getReservationAfterCheckinError(store.getState())).toBe('The reservation is not checked in');
  // Here the counter is told last.
  const closed = await run(fetchReservationAfterCheckin('CERRAD', 'SILVA', screen));
  // Reversed on a copy, since reverse changes its array and other tests use the same one.
  expect(closed.events).toEqual([...both].reverse());
});

test('an e-mail that was not sent is a failure, whatever the status of the answer', async () => {
  const request = { pnr: 'HECHOS', lastName: 'NUNEZ', screen };
  const sent = await run(sendBoardingPassEmail({ ...request, recipients: ['ana@ejemplo.com'] }));
  expect(sent.result).toEqual({ status: 'success' });
  // Null after the first mail, so the text found at the end must come from the second.
  expect(getSendEmailError(store.getState())).toBeNull();
  const bounced = await run(sendBoardingPassEmail({ ...request, recipients: ['ana@rebota.test'] }));
  expect(bounced.result).toEqual({ status: 'failed' });
  expect(getSendEmailError(store.getState())).toBe('Notification not sent');
});

describe('without an answer', () => {
  // A last name that no other test uses: if it turns up in an event, it came from these requests.
  const request = { pnr: 'ABCDEF', lastName: 'SECRETO', screen };
  // Empty is enough, as no server gets to read it.
  const segment = {} as FlightSeatsParams;
  // Reads the slice itself, because some selectors turn the stored keys into a text for the
  // screen.
  const errorOf =
    (name: 'reservationItinerary' | 'seatsMap' | 'checkinItinerary' | 'reprint' | 'sendEmail') =>
    (state: RootState) =>
      state[name].error;

  // Each row has a name, the action, its result, a reader for the error and the value expected
  // there. Null means that no keys were found without an answer; the reprint and the e-mail store
  // a text instead.
  test.each<[string, AppThunk<Promise<unknown>>, object, (state: RootState) => unknown, string | null]>([
    [
      'the lookup',
      getReservationItinerary(request),
      { status: 'failed' },
      errorOf('reservationItinerary'),
      null,
    ],
    [
      'the seat map',
      getFlightSeats('ABCDEF', segment, screen),
      { status: 'failed' },
      errorOf('seatsMap'),
      null,
    ],
    [
      'the check-in',
      sendCheckinData({ ...request, legs: [] }),
      { status: 'ERROR' },
      errorOf('checkinItinerary'),
      null,
    ],
    ['the reprint', getBoardingPass(request), { status: 'failed' }, errorOf('reprint'), 'No answer'],
    [
      'the e-mail',
      sendBoardingPassEmail({ ...request, recipients: [] }),
      { status: 'failed' },
      errorOf('sendEmail'),
      'Notification not sent',
    ],
  ])('%s fails, and tells analytics neither token nor name', async (_, action, wanted, error, marker) => {
    // Status 0 makes the request fail without an answer, which the client reports as a network
    // error.
    setFaults([{ path: '/v3/checkin', status: 0 }]);
    const { result, last } = await run(action);
    expect(result).toEqual(wanted);
    expect(error(store.getState())).toBe(marker);
    // With no response wholeFailure gives the client's message, and the quotes come from
    // JSON.stringify.
    expect(last?.error_message).toBe('"Network Error"');
    // Looks through all events of the action with their parameters, not just the last one, so a
    // name in the address or the context would be found too.
    expect(JSON.stringify(tracked)).not.toContain('SECRETO');
  });
});
