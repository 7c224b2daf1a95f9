/** The boarding passes of one reservation. */
export interface BoardingPassResponse {
  /** One a flight, in travel order. */
  boardingPassItineraries: BoardingPassItinerary[];
  /** Part of the trip is flown by a partner, who gives out its own passes. */
  interlineOrCodeshareSegment?: boolean;
}

interface BoardingPassItinerary {
  checkinItineraryDetail?: {
    airline: string;
    flightNumber: string;
    /** The gate, once it is known. */
    door?: string | null;
  };
  checkinPassengers: BoardingPassPassenger[];
}

/** A passenger whose detail or picture is missing is checked in, but has no pass to show. */
export interface BoardingPassPassenger {
  name: string;
  lastName: string;
  seatCode?: string | null;
  cabinClassName?: string | null;
  skyPriorityPassenger?: boolean | string | null;
  boardingPassDetail?: BoardingPassDetail | null;
  /** A PNG picture as base64 text. */
  boardingPassQr?: string | null;
}

interface BoardingPassDetail {
  boardingTime: string;
  estimatedDepartureTime: string;
  estimatedDepartureDate: string;
  scheduledArrivalTime: string;
  /** Such as "ZONE 2". */
  groupZone: string;
  bookingClass: string;
  origin: string;
  destination: string;
  vcrNumber: string;
}
