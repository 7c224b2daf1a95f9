import type { LegSeatMaps, SeatsSelectResponse, SelectedSegment } from '@/api/types/seats';

/** The seat that a passenger has in the booking. */
export interface BookedSeat {
  passengerIndex: number;
  seat: string;
}

/** The seat that a passenger would have. One that comes from the booking has no price. */
export interface SelectionEntry {
  passengerIndex: number;
  seat: string | null;
  amount?: number;
  currency?: string;
  /** The airline refused it. */
  error?: boolean;
}

/** One flight of the booking with its passengers' seats, at most one each. */
export interface SelectionCell extends SelectedSegment {
  airline: string;
  flightNumber: string;
  selectable: boolean;
  seatsAlreadyBooked: BookedSeat[];
  selection: SelectionEntry[];
}

/** By leg, then by flight. */
export type SelectionGrid = SelectionCell[][];

export const generateGrid = (legs: LegSeatMaps[]): SelectionGrid =>
  legs.map(({ segmentSeatmaps }) =>
    (segmentSeatmaps ?? []).map(({ segment, selectable, reservations }) => {
      const { origin, destination, departure, airline, flightNumber } = segment;
      const seatsAlreadyBooked = (reservations ?? []).map(({ passenger, seatCode }) => ({
        passengerIndex: passenger.index,
        seat: seatCode,
      }));
      return {
        origin,
        destination,
        departure,
        airline,
        flightNumber,
        selectable,
        seatsAlreadyBooked,
        selection: seatsAlreadyBooked,
      };
    }),
  );

interface PressedSeat {
  passengerIndex: number;
  seat?: string;
  amount: number;
  currency: string;
}

/** A press takes a seat, changes it, or gives up one's own. Another passenger's seat stays theirs. */
export function toggleSeat(selection: SelectionEntry[], pressed: PressedSeat): SelectionEntry[] {
  const { passengerIndex, seat, amount, currency } = pressed;
  const holder =
    seat && selection.find((entry) => entry.seat === seat && entry.passengerIndex !== passengerIndex);
  if (holder) return selection;
  const own = selection.find((entry) => entry.passengerIndex === passengerIndex);
  if (!seat || own?.seat === seat) return selection.filter((entry) => entry !== own);
  if (!own) return [...selection, { passengerIndex, seat, amount, currency }];
  return selection.map((entry) => (entry === own ? { ...own, seat, amount, currency } : entry));
}

const sameRoute = (cell: SelectionCell, segment: SelectedSegment) =>
  cell.origin === segment.origin && cell.destination === segment.destination;

/**
 * Takes over what the airline answered: its prices, its seats, and who did not get one. Changes the grid that it
 * gets, the draft of a reducer.
 */
export function mergeResultWithSelection(legs: SelectionGrid, { operation }: SeatsSelectResponse): void {
  const answered = operation?.selections ?? [];
  const entryOf = (cell: SelectionCell | undefined, passengerIndex: number) =>
    cell?.selection.find((entry) => entry.passengerIndex === passengerIndex);

  for (const { successful, selectedSegment, passengerIndex } of answered) {
    if (successful) continue;
    for (const leg of legs) {
      const cell = leg.find((candidate) => sameRoute(candidate, selectedSegment));
      const entry = entryOf(cell, passengerIndex);
      if (entry) entry.error = true;
    }
  }
  for (const { selectedSegment, passengerIndex, seatCode, price } of answered) {
    for (const cell of legs.flat()) {
      if (!sameRoute(cell, selectedSegment) || cell.departure !== selectedSegment.departure) continue;
      const entry = entryOf(cell, passengerIndex);
      if (!entry) continue;
      entry.seat = seatCode || entry.seat;
      entry.amount = price?.total || entry.amount;
      entry.currency = price?.currency || entry.currency;
    }
  }
}

/** Seats of the booking that one passenger has given up and another one has taken: they can't both keep them. */
export const givenAway = ({
  seatsAlreadyBooked,
  selection,
}: Pick<SelectionCell, 'seatsAlreadyBooked' | 'selection'>): BookedSeat[] =>
  seatsAlreadyBooked.filter(
    (booked) =>
      booked.seat &&
      selection.some(({ seat }) => seat === booked.seat) &&
      !selection.some(({ passengerIndex }) => passengerIndex === booked.passengerIndex),
  );

/** Whether someone would sit elsewhere. A seat that is only given up does not count. */
export const hasChanged = (grid: SelectionGrid): boolean =>
  grid.flat().some(({ selection, seatsAlreadyBooked }) =>
    selection.some(({ passengerIndex, seat }) => {
      const booked = seatsAlreadyBooked.find((held) => held.passengerIndex === passengerIndex);
      return (seat ?? null) !== (booked?.seat ?? null);
    }),
  );

export const hasError = (cell: SelectionCell): boolean => cell.selection.some(({ error }) => Boolean(error));
