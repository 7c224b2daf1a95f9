/*
 * Draws the seat maps of a booking with a price on every seat, and carries a choice of seats from
 * selection to payment. Both paths price a seat alike: `bandOf` turns its row into a band, and
 * `priceOf` turns the band into money for the booking's market. `chooseSeats` holds an accepted
 * choice in two maps kept by reservation code, where `priceOfChosenSeats` reads the amount due.
 * `confirmChosenSeats` comes after it: it hands the held choices to `assignSeat` and empties both
 * maps, so the amount has to be read before that call.
 */
import type { Booking, BookingSegment } from '../../app/api/types/booking';
import type {
  PassengerSeatMap,
  SeatRow,
  SeatSlot,
  SeatsMapPurchase,
  SeatsSelectRequest,
  SeatsSelectResponse,
  SegmentSeatMap,
} from '../../app/api/types/seats';
import { sum } from './money';
import { assignSeat, type Cabin, cabinOf, freeSeats, seatingOf } from './seats';

type Choice = SeatsSelectRequest['selections'][number];

/** Looks free, and is gone when it is asked for. */
const takenMeanwhile = '30F';
/** Free, but what the old seat cost can't be given back. */
const withoutRefund = '30A';

const abroad = { CABOTAGE: 1, REGIONAL: 2, INTERNATIONAL: 4 };
/** By price band; the first one costs nothing. */
const bandPrices = [0, 4900, 7899.9, 11900, 15900.5, 21900];

/**
 * Exit rows are tested first, as they cost the most wherever they lie. The others go by their
 * share of the cabin's length: of 30 rows, 1 to 3 are band 4, 4 to 9 band 3, 10 to 13 band 2, 14
 * to 22 band 1, and the rest are free.
 */
function bandOf(row: number, { rows, exitRows }: Cabin): number {
  if (exitRows.includes(row)) return 5;
  const place = row / rows;
  if (place <= 0.1) return 4;
  if (place <= 0.3) return 3;
  if (place <= 0.45) return 2;
  return place <= 0.75 ? 1 : 0;
}

/**
 * Band 2 on a REGIONAL booking costs 7899.9 * 2 = 15799.8. A band that the table doesn't have
 * costs nothing.
 */
const priceOf = (booking: Booking, band: number) =>
  (bandPrices[band] ?? 0) * abroad[booking.bookingMetadata.market];

/** The doors and the galley: the same before the first row and behind the last one. */
const ends = (letters: string): SeatRow => ({
  seats: [
    { slotType: 'DOOR', seatCharacteristics: ['LEFT_SIDE'] },
    ...[...letters].slice(1, -1).map((letter, index): SeatSlot => {
      if (letter === '-') return { slotType: 'AISLE' };
      // The index counts from the second letter, since the doors take the places of the two outer
      // ones. With "ABC-DEF" the middle is "BC-DE": index 0 is the galley, and index 4, which is 7
      // - 3, the lavatory.
      return { slotType: index === 0 ? 'GALLEY' : index === letters.length - 3 ? 'LAVATORY' : 'BLANK' };
    }),
    { slotType: 'DOOR', seatCharacteristics: ['RIGHT_SIDE'] },
  ],
});

/** What stands at both sides of a row, and tells that it lies over the wing or at an exit. */
function side(row: number, { exitRows, wing }: Cabin, name: string): SeatSlot[] {
  const overWing = row >= wing.first && row <= wing.last;
  // An empty list, so that spreading it into an ordinary row adds no slot at all.
  if (!overWing && !exitRows.includes(row)) return [];
  const seatCharacteristics = [name];
  if (row === wing.first) seatCharacteristics.push('WING_BEGIN');
  if (row === wing.last) seatCharacteristics.push('WING_END');
  if (exitRows.includes(row)) seatCharacteristics.push('EXIT');
  return [{ slotType: overWing ? 'WING' : 'EXIT', seatCharacteristics }];
}

function seatRow(booking: Booking, cabin: Cabin, row: number, free: Set<string>, adult: boolean): SeatRow {
  const band = bandOf(row, cabin);
  const prices = { total: priceOf(booking, band), currency: 'ARS', rangeIndex: band };
  const seats = [...cabin.letters].map((letter, index): SeatSlot => {
    if (letter === '-') return { slotType: 'AISLE' };
    const code = `${row}${letter}`;
    // The index runs over the letters with their aisle dashes, so a seat's neighbours in the
    // string are its neighbours in the cabin. A seat with both a window and an aisle counts as a
    // window seat.
    const atWindow = index === 0 || index === cabin.letters.length - 1;
    const atAisle = cabin.letters[index - 1] === '-' || cabin.letters[index + 1] === '-';
    return {
      code,
      // Only an adult may sit at an exit.
      available: free.has(code) && (adult || band < 5),
      slotType: 'SEAT',
      seatCharacteristics: [atWindow ? 'WINDOW' : atAisle ? 'AISLE' : 'CENTER'],
      prices,
    };
  });
  return {
    number: row,
    seats: [...side(row, cabin, 'LEFT_SIDE'), ...seats, ...side(row, cabin, 'RIGHT_SIDE')],
  };
}

const airlinesWithSeats = ['QY', 'QZ'];

function seatMap(booking: Booking, segment: BookingSegment): SegmentSeatMap {
  const { origin, destination, departure, arrival, airline, flightNumber, aircraft } = segment;
  const cabin = cabinOf(segment);
  // Looked up once for the segment and shared by the maps of all passengers, which differ only in
  // whether an exit seat is open to them.
  const free = freeSeats(segment, booking);
  const rows = Array.from({ length: cabin.rows }, (_, index) => index + 1);
  // The free band 0 is left out. The index is raised by one to make up for it, so that it matches
  // the `rangeIndex` of the seats.
  const priceRanges = bandPrices.slice(1).map((_, index) => {
    // One price, and no range up from it.
    return { index: index + 1, minValue: priceOf(booking, index + 1), maxValue: 0 };
  });
  const offer = { hasFreeSeats: true, priceRanges };
  return {
    ...offer,
    segment: { origin, destination, departure, arrival, airline, flightNumber, aircraft },
    reservations: (seatingOf(booking, segment)?.passengerDetails ?? []).flatMap((detail) =>
      detail.seatCode ? { seatCode: detail.seatCode, passenger: { index: detail.passengerIndex } } : [],
    ),
    selectable: airlinesWithSeats.includes(segment.operatingAirline) && new Date(departure) > new Date(),
    emdissued: false,
    passengerSeatMaps: booking.passengersData.map(
      ({ passengerType }): PassengerSeatMap => ({
        ...offer,
        cabins: [
          {
            cabinLayout: {
              columns: [...cabin.letters].map((letter) => (letter === '-' ? 'AISLE' : letter)),
            },
            seatRows: [
              ends(cabin.letters),
              ...rows.map((row) => seatRow(booking, cabin, row, free, passengerType === 'ADT')),
              ends(cabin.letters),
            ],
          },
        ],
      }),
    ),
  };
}

export const seatMaps = (booking: Booking): SeatsMapPurchase => ({
  legSeatMaps: booking.legs.map(({ segments }) => ({
    segmentSeatmaps: segments.map((segment) => seatMap(booking, segment)),
  })),
});

/**
 * Both maps are written together and cleared together, by reservation code. They live in memory
 * only, so a restart forgets every choice that isn't paid.
 */
const chosen = new Map<string, Choice[]>();
const prices = new Map<string, number>();

/** What the seats cost that a booking has chosen and not paid yet. */
export const priceOfChosenSeats = ({ bookingMetadata }: Booking): number =>
  prices.get(bookingMetadata.reservationCode) ?? 0;

const segmentOf = (booking: Booking, { selectedSegment }: Choice) =>
  booking.legs
    .flatMap(({ segments }) => segments)
    .find(
      ({ origin, destination, departure }) =>
        origin === selectedSegment.origin &&
        destination === selectedSegment.destination &&
        departure === selectedSegment.departure,
    );

/** Holds the seats until they are paid, and says what they cost. */
export function chooseSeats(booking: Booking, choices: Choice[]): SeatsSelectResponse {
  const selections = choices.map((choice) => {
    const { seatCode } = choice;
    const segment = segmentOf(booking, choice);
    // A choice without a seat code needs only a segment that exists. A segment that `segmentOf`
    // can't find makes the choice fail.
    const isFree = segment && (!seatCode || freeSeats(segment, booking).has(seatCode));
    // Parsing stops at the letter, so "12A" gives row 12. Without a seat or a segment the band is
    // 0 and the price nothing.
    const band = segment && seatCode ? bandOf(Number.parseInt(seatCode, 10), cabinOf(segment)) : 0;
    return {
      ...choice,
      successful: Boolean(isFree) && seatCode !== takenMeanwhile,
      price: { total: priceOf(booking, band), currency: 'ARS' },
    };
  });
  const errorMessages: string[] = [];
  if (choices.some(({ seatCode }) => seatCode === withoutRefund)) {
    errorMessages.push('gds.checkout.error.UNABLE_TO_REPRICE_REFUND');
  }
  if (selections.some(({ successful }) => !successful)) {
    errorMessages.push('gds.booking.warn.ssrFailedToAddSomeSeats');
  }
  // All or nothing: one failed seat keeps the whole request from being held, and what was held
  // before stays. A request that is held replaces the earlier one and isn't merged with it.
  const isHeld = errorMessages.length === 0;
  // The seats that succeeded are added up even when nothing is held, so a total above zero doesn't
  // mean that the choice was accepted.
  const totalAmount = sum(selections.map(({ successful, price }) => (successful ? price.total : 0)));
  if (isHeld) {
    chosen.set(booking.bookingMetadata.reservationCode, choices);
    prices.set(booking.bookingMetadata.reservationCode, totalAmount);
  }
  return {
    infoMessages: isHeld ? ['gds.booking.info.ancillariesMTOConfirmationsuccess'] : [],
    errorMessages,
    totalAmount,
    operation: { selections },
  };
}

/** The seats are paid: everyone who chose one sits there from now on. */
export function confirmChosenSeats(booking: Booking): void {
  const { reservationCode } = booking.bookingMetadata;
  // With nothing held the loop is empty, so a second confirmation changes no seat.
  for (const choice of chosen.get(reservationCode) ?? []) {
    const segment = segmentOf(booking, choice);
    if (segment) assignSeat(booking, segment, choice.passengerIndex, choice.seatCode);
  }
  chosen.delete(reservationCode);
  prices.delete(reservationCode);
}
