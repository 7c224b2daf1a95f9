import type { RootState } from '@/store/types';
import { getSeatsPurchaseDetails } from './details';

const flight = (origin: string, destination: string, selection: object[]) => ({
  origin,
  destination,
  selection,
});

const details = (selection: object | null) =>
  getSeatsPurchaseDetails({
    seatsPurchaseSelection: { selection },
    booking: {
      data: {
        passengersData: [
          { passengerIndex: 1, firstName: 'ANA', lastName: 'PAZ' },
          { passengerIndex: 2, firstName: 'juan', lastName: 'paz' },
        ],
      },
    },
  } as unknown as RootState);

test('seats are paid flight by flight, and who keeps a seat pays nothing', () => {
  const kept = { passengerIndex: 1, seat: '12A' };
  const bought = { passengerIndex: 2, seat: '12B', amount: 3500, currency: 'ARS' };
  const grid = [
    [flight('AEP', 'MDZ', [kept, bought]), flight('MDZ', 'SCL', [])],
    [flight('SCL', 'AEP', [bought])],
  ];
  expect(details(grid)).toEqual({
    totalSeatsPurchaseAmount: 7000,
    currency: 'ARS',
    details: [
      {
        title: 'AEP - MDZ',
        price: 'ARS 3.500',
        entries: [
          { title: '12A   Ana Paz', price: 'ARS 0' },
          { title: '12B   Juan Paz', price: 'ARS 3.500' },
        ],
      },
      { title: 'SCL - AEP', price: 'ARS 3.500', entries: [{ title: '12B   Juan Paz', price: 'ARS 3.500' }] },
    ],
  });
  const seatless = details([[flight('AEP', 'MDZ', [{ passengerIndex: 1, seat: null }])]]);
  expect(seatless.details?.[0]?.entries[0]?.title).toBe('Ana Paz');
  expect(details(null)).toEqual({ totalSeatsPurchaseAmount: 0, currency: 'ARS', details: undefined });
});
