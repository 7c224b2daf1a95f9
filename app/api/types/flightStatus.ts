/** One end of a flight. Times are those of the clock at the airport. */
export interface FlightStatusEnd {
  airportCode: string;
  scheduledDateTime: string;
  estimatedDateTime?: string | null;
  actualDateTime?: string | null;
  terminal?: string | null;
  gate?: string | null;
}

/** How a flight stands that was asked for by its number. */
export interface FlightStatusLeg {
  flightNumber: string;
  airlineCode: string;
  /** Minutes. */
  totalDuration?: number | null;
  flights?: { status: string; departureInfo: FlightStatusEnd; arrivalInfo: FlightStatusEnd }[] | null;
}

export interface ScheduledSegment {
  airlineCode: string;
  flightNumber: string;
  origin: string;
  destination: string;
  departure: string;
  arrival: string;
}

/** The flights of a route, each with its connections. */
export interface FlightScheduleResponse {
  flightSchedules?: { segmentSchedules?: ScheduledSegment[] | null }[] | null;
}
