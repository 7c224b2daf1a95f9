/*
 * Draws the seat map of one flight of a booking, from front to back. The cabin's layout decides
 * which rows and seats exist, while a separate set of free seats decides which of them can be
 * taken. Two reservation codes get special treatment: one is refused outright, the other sees a
 * full plane.
 */
import type { Booking, BookingSegment } from '../../app/api/types/booking';
import type { SeatCharacteristic, SeatsMap, SeatsMapRow, SlotType } from '../../app/api/types/checkin';
import { seatsToChoose } from './checkin';
import { refuse } from './refusal';
import { type Cabin, cabinOf } from './seats';

const furniture = (left: SlotType, right: SlotType): SeatsMapRow => ({
  slotDetail: {
    slotCharacteristics: [
      { slotType: left, characteristic: 'LEFT_SIDE' },
      { slotType: right, characteristic: 'RIGHT_SIDE' },
    ],
  },
});

/**
 * The index counts the aisles in the letters as well. In "ABC-DEF", A (0) and F (6) are at the
 * window, C (2) and D (4) touch the "-" at 3, and B and E are in the center.
 */
function characteristicsOf({ letters, wing }: Cabin, index: number, row: number): SeatCharacteristic[] {
  const atWindow = index === 0 || index === letters.length - 1;
  const atAisle = letters[index - 1] === '-' || letters[index + 1] === '-';
  // The window wins when a seat is next to both.
  const place = atWindow ? 'WINDOW' : atAisle ? 'AISLE' : 'CENTER';
  // Both ends of the wing count: with first 11 and last 18, rows 11 and 18 are over it.
  return row >= wing.first && row <= wing.last ? [place, 'OVER_WING'] : [place];
}

/** The flight's seats, with those free that this booking may take. */
export function seatsMapOf(booking: Booking, segment: BookingSegment): SeatsMap {
  const { reservationCode } = booking.bookingMetadata;
  // This throws, so no map is built for that code.
  if (reservationCode === 'ASIENT')
    refuse('checkin.error.select-seat-service.pre-reserved-seat-not-successful');
  const cabin = cabinOf(segment);
  // An empty set leaves every seat drawn but unavailable, and makes seatsAvailable false below.
  const free = reservationCode === 'LLENOS' ? new Set<string>() : seatsToChoose(booking, segment);
  const rows = Array.from({ length: cabin.rows }, (_, index): SeatsMapRow => {
    const rowNumber = index + 1;
    // An aisle yields no seat, yet still takes up a place, which the neighbour check relies on.
    return {
      rowNumber,
      rowCharacteristics: cabin.exitRows.includes(rowNumber) ? ['X'] : [],
      seats: [...cabin.letters].flatMap((code, place) =>
        code === '-'
          ? []
          : {
              code,
              available: free.has(`${rowNumber}${code}`),
              seatCharacteristics: characteristicsOf(cabin, place, rowNumber),
            },
      ),
    };
  });
  return {
    flightInfo: { aircraftType: segment.aircraft },
    seatMapDetail: {
      seatsAvailable: free.size > 0,
      rows: [
        furniture('LAVATORY', 'GALLERY'),
        furniture('DOOR', 'DOOR'),
        ...rows,
        furniture('DOOR', 'DOOR'),
        furniture('GALLERY', 'LAVATORY'),
      ],
    },
  };
}
