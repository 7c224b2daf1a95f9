import type { SeatsSelectRequest } from '@/api/types/seats';
import { givenAway, type SelectionGrid } from '@/store/postbooking/seatsPurchase/grid';

/** What is asked of the airline: the seats that changed. Without a code, a passenger gives the seat up. */
export const mapSelection = (
  grid: SelectionGrid,
  reservationCode: string,
  lastName: string,
): SeatsSelectRequest => ({
  reservationCode,
  lastName,
  selections: grid.flat().flatMap((cell) => {
    const { origin, destination, departure, seatsAlreadyBooked, selection } = cell;
    const given = givenAway(cell).map(({ passengerIndex }) => ({ passengerIndex, seat: null }));
    return [...given, ...selection].flatMap(({ passengerIndex, seat }) => {
      const booked = seatsAlreadyBooked.find((held) => held.passengerIndex === passengerIndex);
      if ((seat ?? null) === (booked?.seat ?? null)) return [];
      const selectedSegment = { origin, destination, departure };
      return [{ selectedSegment, passengerIndex, seatCode: seat ?? null }];
    });
  }),
});
