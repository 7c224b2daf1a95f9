/** The seats on sale for a booking, as GET /v1/checkout/seats answers them. */
export interface SeatsMapPurchase {
  /** One a leg of the booking, in its order. */
  legSeatMaps: LegSeatMaps[];
}

export interface LegSeatMaps {
  segmentSeatmaps: SegmentSeatMap[];
}

export interface SegmentSeatMap {
  segment: {
    origin: string;
    destination: string;
    departure: string;
    arrival: string;
    airline: string;
    flightNumber: string;
    /** The aircraft's name. */
    aircraft: string;
  };
  /** The seats that the booking has. */
  reservations: { seatCode: string; passenger: { index: number } }[];
  /** Seats can be bought on this flight. */
  selectable: boolean;
  emdissued: boolean;
  hasFreeSeats: boolean;
  priceRanges: SeatPriceRange[];
  /** One a passenger: the first belongs to passenger 1. */
  passengerSeatMaps: PassengerSeatMap[];
}

export interface PassengerSeatMap {
  hasFreeSeats: boolean;
  priceRanges: SeatPriceRange[];
  /** Only the first one is drawn. */
  cabins: SeatCabin[];
}

export interface SeatPriceRange {
  index: number;
  minValue: number;
  maxValue: number;
}

interface SeatCabin {
  /** The letters above the seats, and "AISLE". */
  cabinLayout: { columns: string[] };
  seatRows: SeatRow[];
}

export interface SeatRow {
  number?: number;
  seats: SeatSlot[];
}

/** A place in a row: a seat when it has a code, otherwise an aisle, a door, a galley. */
export interface SeatSlot {
  /** Row and letter: "12A". */
  code?: string;
  available?: boolean;
  slotType?: string;
  seatCharacteristics?: string[];
  prices?: { total: number; currency: string; rangeIndex: number };
}

export interface SelectedSegment {
  origin: string;
  destination: string;
  departure: string;
}

export interface SeatsSelectRequest {
  reservationCode: string;
  lastName: string;
  /** The seats that changed; without a code, the passenger gives the seat up. */
  selections: { selectedSegment: SelectedSegment; passengerIndex: number; seatCode: string | null }[];
}

export interface SeatsSelectResponse {
  infoMessages?: string[];
  errorMessages?: string[];
  /** The price of the whole selection. */
  totalAmount: number;
  operation?: {
    selections?: {
      successful?: boolean;
      selectedSegment: SelectedSegment;
      passengerIndex: number;
      seatCode?: string | null;
      price?: { total: number; currency: string };
    }[];
  };
}
