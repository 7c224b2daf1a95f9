import type { SelectionGrid } from '@/store/postbooking/seatsPurchase/grid';
import { mapSelection } from './mapSelection';

const flight = { origin: 'AEP', destination: 'MDZ', departure: '2031-05-01T10:00:00' };
type Seats = Record<number, string | null>;
const entries = (seats: Seats) =>
  Object.entries(seats).map(([index, seat]) => ({ passengerIndex: Number(index), seat }));

test.each<[string, Seats, Seats, Seats]>([
  ['who keeps a seat', { 1: '9A' }, { 1: '9A' }, {}],
  ['who changes it', { 1: '9A', 2: '9B' }, { 1: '3C', 2: '9B' }, { 1: '3C' }],
  ['who had none', {}, { 2: '3C' }, { 2: '3C' }],
  ['who gives it up', { 1: '9A' }, { 1: null }, { 1: null }],
  ['who never had one and takes none', {}, { 1: null }, {}],
  ['who is not in the selection', { 1: '9A' }, {}, {}],
  ['who gives it to somebody else', { 1: '9A', 2: '9B' }, { 2: '9A' }, { 1: null, 2: '9A' }],
])('%s', (_, booked, chosen, sent) => {
  const cell = { ...flight, seatsAlreadyBooked: entries(booked), selection: entries(chosen) };
  expect(mapSelection([[cell]] as unknown as SelectionGrid, 'VIAJES', 'Paz')).toEqual({
    reservationCode: 'VIAJES',
    lastName: 'Paz',
    selections: entries(sent).map(({ passengerIndex, seat }) => ({
      selectedSegment: flight,
      passengerIndex,
      seatCode: seat,
    })),
  });
});
