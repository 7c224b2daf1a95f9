import { api } from '@/api/client';
import { getTokenValue } from '@/api/token';
import type { LegSeatMaps, SeatsSelectRequest } from '@/api/types/seats';
import { endpoints } from '@/config/endpoints';
import { startInTest } from '@/store/startInTest';
import { holdAnswers, setFaults } from '../../../../sandbox/faults';
import { findBookingByCode } from '../../../../sandbox/world/bookings';
import { confirmChosenSeats } from '../../../../sandbox/world/paidSeats';
import { hasChanged } from './grid';
import {
  getFlightSeatsPurchase,
  getSeatsMapPurchase,
  getSeatsMapPurchaseError,
  getSegmentDetails,
} from './map';
import {
  clearSegmentSelection,
  clearSelectionState,
  generateSeatsSelection,
  seatSelected,
  selectSeats,
  selectSeatsSuccess,
  setActiveLeg,
  setActivePassenger,
} from './selection';
import {
  getActivePassenger,
  getLegsWithErrors,
  getSeatsSelection,
  getSelectedSeats,
  getSelectedSeatsByIndex,
  getSelectionHasChanged,
  getSelectionHasError,
  getValidatedTotalAmountSeatsSelection,
} from './selectors';

const { store, read: select } = startInTest();

afterEach(() => {
  setFaults([]);
  store.dispatch(clearSelectionState());
});

const open = (code: string, lastName: string) =>
  store.dispatch(getFlightSeatsPurchase(code, lastName, select(getTokenValue) ?? ''));

/** The first free seat of a passenger on the first flight that costs something. */
function pricedSeat(passengerIndex: number) {
  const map = select(getSeatsMapPurchase)?.legSeatMaps[0]?.segmentSeatmaps[0];
  const held = map?.reservations.map(({ seatCode }) => seatCode) ?? [];
  const seat = map?.passengerSeatMaps[passengerIndex - 1]?.cabins[0]?.seatRows
    .flatMap(({ seats }) => seats)
    .find(({ code, available, prices }) => code && available && prices?.total && !held.includes(code));
  return { code: seat?.code ?? '', amount: seat?.prices?.total ?? 0, currency: seat?.prices?.currency ?? '' };
}

/** What the selection asks for, as the screen sends it. */
const request = (code: string, seats: Record<number, string | null>): SeatsSelectRequest => {
  const cell = select(getSeatsSelection)?.[0]?.[0];
  const { origin = '', destination = '', departure = '' } = cell ?? {};
  return {
    reservationCode: code,
    lastName: 'Fernández',
    selections: Object.entries(seats).map(([index, seatCode]) => ({
      selectedSegment: { origin, destination, departure },
      passengerIndex: Number(index),
      seatCode,
    })),
  };
};

test('a booking that was left while its map was on its way leaves the next one its session and its seats', async () => {
  setFaults([{ path: endpoints.BOOKING_TOKEN, delay: 60, times: 1 }]);
  const left = open('VIAJES', 'Fernández');
  await open('VECINO', 'Aguirre');
  const session = api.defaults.headers.common['X-Booking-Session'];
  const seats = select(getSeatsSelection);
  await left;
  expect(api.defaults.headers.common['X-Booking-Session']).toBe(session);
  expect(select(getSeatsSelection)).toBe(seats);
  expect(seats).not.toBeNull();
});

test('a leg without seat maps, and a flight without reservations, keep their places', () => {
  const flight = { segment: { flightNumber: '1' }, selectable: true };
  store.dispatch(generateSeatsSelection([{}, { segmentSeatmaps: [flight] }] as never));
  expect(select(getSeatsSelection)).toMatchObject([[], [{ flightNumber: '1', selection: [] }]]);
});

test('a passenger who never had a seat has not changed it', () => {
  const seatless = [{ passengerIndex: 1 }];
  expect(hasChanged([[{ selection: seatless, seatsAlreadyBooked: seatless } as never]])).toBe(false);
});

test('a passenger buys another seat, and the next map shows it taken by them', async () => {
  await open('VIAJES', 'Fernández');
  expect(api.defaults.headers.common).toEqual({
    Authorization: `Bearer ${select(getTokenValue)}`,
    'X-CHANNEL-ID': 'MOBILE_QY',
    'X-Booking-Session': expect.stringMatching(/^Bearer [\w-]+\.[\w-]+\.[\w-]+$/),
  });
  expect(select(getSegmentDetails)?.map(({ segmentSeatmaps }) => segmentSeatmaps?.length)).toEqual([1, 1]);
  expect(select(getSelectedSeats)).toHaveLength(3);
  expect(select(getSelectionHasChanged)).toBe(false);

  const seat = pricedSeat(1);
  store.dispatch(seatSelected(seat, 3, 0, 0, 1));
  expect(select(getSelectionHasChanged)).toBe(true);
  expect(select(getActivePassenger)).toBe(2);

  expect(await store.dispatch(selectSeats(request('VIAJES', { 1: seat.code })))).toEqual({
    success: true,
    changeSeatsSuccess: true,
    failedAsignSeats: false,
    totalAmount: seat.amount,
  });
  expect(select(getValidatedTotalAmountSeatsSelection)).toBe(seat.amount);

  const booking = findBookingByCode('VIAJES');
  if (booking) confirmChosenSeats(booking);
  await open('VIAJES', 'Fernández');
  expect(select(getSelectedSeats)?.[0]).toEqual({ passengerIndex: 1, seat: seat.code });
});

test.each(['30F', '30A'])('seat %s can not be had after all', async (seat) => {
  await open('VIAJES', 'Fernández');
  store.dispatch(seatSelected({ code: seat, amount: 0, currency: 'ARS' }, 3, 0, 0, 2));
  const result = await store.dispatch(selectSeats(request('VIAJES', { 2: seat })));
  expect(result).toMatchObject({ success: true, changeSeatsSuccess: false, failedAsignSeats: true });
  expect(select(getSelectionHasError)).toBe(seat === '30F');
});

test('without a booking or an answer there is no map, and a choice without an answer stays', async () => {
  await open('VIAJES', 'Nadie');
  expect(select(getSeatsMapPurchaseError)?.errorMessage).toBe(
    'gds.booking.error.pnrNotExistOrInformationWrong',
  );
  expect(select(getSeatsSelection)).toBeNull();

  const headers = api.defaults.headers.common;
  setFaults([{ path: endpoints.BOOKING_TOKEN, body: { bookingToken: null } }]);
  await open('VIAJES', 'Fernández');
  expect(select(getSeatsSelection)).toBeNull();
  expect(api.defaults.headers.common).toBe(headers);
  setFaults([]);

  await open('VIAJES', 'Fernández');
  const grid = select(getSeatsSelection);
  // Without a price they would be taken for free.
  for (const fault of [{ body: {} }, { body: '' }, { status: 0 }]) {
    setFaults([{ path: '/v1/checkout/seats', ...fault }]);
    expect(await store.dispatch(selectSeats(request('VIAJES', { 1: '30B' })))).toEqual({ success: false });
    expect(select(getSeatsSelection)).toBe(grid);
  }
  await open('VIAJES', 'Fernández');
  expect([select(getSeatsMapPurchase), select(getSeatsMapPurchaseError)]).toEqual([null, null]);
});

test('a map that lacks a flight is drawn by no screen', async () => {
  const body = { legSeatMaps: [{ segmentSeatmaps: [{ segment: null, selectable: true }] }] };
  setFaults([{ path: endpoints.SEATS_PURCHASE_SEATSMAP, body }]);
  const drawn = jest.fn();
  const stop = store.subscribe(() => drawn(select(getSeatsMapPurchase)));
  await open('VIAJES', 'Fernández');
  stop();
  expect(drawn.mock.calls.flat().filter(Boolean)).toEqual([]);
  expect(select(getSeatsSelection)).toBeNull();
});

test('whoever takes longer to choose than a session lasts gets the seats all the same', async () => {
  await open('VIAJES', 'Fernández');
  const seat = pricedSeat(1);
  store.dispatch(seatSelected(seat, 3, 0, 0, 1));
  api.defaults.headers.common['X-Booking-Session'] = 'Bearer over';
  const result = await store.dispatch(selectSeats(request('VIAJES', { 1: seat.code })));
  expect(result).toMatchObject({ success: true, totalAmount: seat.amount });
});

test('the price of a selection that was left says nothing about the next one', async () => {
  await open('VIAJES', 'Fernández');
  const seat = pricedSeat(1);
  store.dispatch(seatSelected(seat, 3, 0, 0, 1));
  const body = request('VIAJES', { 1: seat.code });
  const answer = holdAnswers({ path: '/v1/checkout/seats', times: 1 });
  const left = store.dispatch(selectSeats(body));
  // Its request is on its way before the next one is sent.
  await new Promise(setImmediate);
  store.dispatch(clearSelectionState());
  await open('VIAJES', 'Fernández');
  answer();
  expect(await left).toEqual({ success: false });
  expect(select(getSelectionHasChanged)).toBe(false);
  expect(select(getValidatedTotalAmountSeatsSelection)).toBe(0);
});

const flight = (origin: string, destination: string, seats: Record<number, string>) =>
  ({
    segment: { origin, destination, departure: '2031-05-01T10:00:00', airline: 'QY', flightNumber: '1' },
    selectable: true,
    reservations: Object.entries(seats).map(([index, seatCode]) => ({
      seatCode,
      passenger: { index: Number(index) },
    })),
  }) as unknown as LegSeatMaps['segmentSeatmaps'][number];

describe('choosing seats', () => {
  beforeEach(() => {
    store.dispatch(
      generateSeatsSelection([
        { segmentSeatmaps: [flight('AEP', 'COR', { 1: '12A', 2: '12B' })] },
        { segmentSeatmaps: [flight('COR', 'MDZ', {}), flight('MDZ', 'AEP', { 1: '3C' })] },
      ]),
    );
  });
  const press = (code: string) => store.dispatch(seatSelected({ code, amount: 900, currency: 'ARS' }, 2));
  const seats = () =>
    select(getSelectedSeats)?.map(({ passengerIndex, seat }) => `${passengerIndex} ${seat}`);

  test.each([
    ['another seat', ['14C'], ['1 14C', '2 12B'], true, 2],
    ['the own seat: it is given up', ['12A'], ['2 12B'], false, 2],
    [
      "somebody else's seat: nothing changes, and it is the next one's turn",
      ['12B'],
      ['1 12A', '2 12B'],
      false,
      2,
    ],
    ['one seat each: the last one keeps the turn', ['14C', '14D'], ['1 14C', '2 14D'], true, 2],
  ])('a press on %s', (_, pressed, expected, hasChanged, next) => {
    for (const code of pressed) press(code);
    expect(seats()).toEqual(expected);
    expect(select(getSelectionHasChanged)).toBe(hasChanged);
    expect(select(getActivePassenger)).toBe(next);
  });

  test('leaving a flight puts back its booked seats alone', () => {
    press('14C');
    store.dispatch(setActiveLeg(1));
    press('5A');
    store.dispatch(clearSegmentSelection());
    expect(seats()).toEqual([]);
    expect(select((state) => getSelectedSeatsByIndex(state, 0, 0))?.[0]?.seat).toBe('14C');
    expect(select((state) => getSelectedSeatsByIndex(state, 4, 0))).toBeUndefined();
  });

  test('the answer brings its prices and marks who got no seat, and the earlier selection stays as it was', () => {
    press('14C');
    store.dispatch(setActivePassenger(2));
    press('14D');
    const before = select(getSeatsSelection);
    const copy = JSON.stringify(before);
    const selectedSegment = { origin: 'AEP', destination: 'COR', departure: '2031-05-01T10:00:00' };
    store.dispatch(
      selectSeatsSuccess({
        totalAmount: 1200,
        operation: {
          selections: [
            { successful: true, selectedSegment, passengerIndex: 1, price: { total: 1200, currency: 'ARS' } },
            // An answer may name another time of departure: the seat is refused all the same.
            {
              selectedSegment: { ...selectedSegment, departure: '' },
              passengerIndex: 2,
              price: { total: 5, currency: '' },
            },
          ],
        },
      }),
    );
    expect(JSON.stringify(before)).toBe(copy);
    expect(select(getSeatsSelection)?.[0]?.[0]?.selection).toEqual([
      { passengerIndex: 1, seat: '14C', amount: 1200, currency: 'ARS' },
      { passengerIndex: 2, seat: '14D', amount: 900, currency: 'ARS', error: true },
    ]);
    expect(select(getLegsWithErrors)).toEqual([true, false]);
  });
});
