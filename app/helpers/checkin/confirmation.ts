import type { CheckinFlight, ConfirmedLeg, ConfirmedPassenger, FlightSeatsParams } from '@/api/types/checkin';
import type { CheckinPassenger, PassengerGrid } from './passengers';

type FlightGrid = readonly (readonly CheckinFlight[])[];
/** A flight that was not walked through has no passengers. */
type Passengers = readonly (CheckinPassenger[] | undefined)[];

/** A partner's flight is checked in with the partner. */
export const isOurs = (flight?: CheckinFlight): boolean => !flight?.interline && !flight?.codeShare;

export const getFlightSeatsParams = (flight: CheckinFlight): FlightSeatsParams => ({
  airline: flight.airline,
  flightNumber: flight.flightNumber,
  departureDate: flight.departure,
  bookingClass: flight.bookingClass,
  destination: flight.destination,
  origin: flight.origin,
});

export const removeItinerariesWhenInterlineOrCodeShare = (flights: FlightGrid): CheckinFlight[][] =>
  flights.map((leg) => leg.filter(isOurs));

/** Lines up with the flights that `removeItinerariesWhenInterlineOrCodeShare` leaves. */
export const removePassengersWhenInterlineOrCodeShare = (
  flights: FlightGrid,
  passengers: readonly Passengers[],
): Passengers[] =>
  flights.map((leg, legIndex) =>
    leg.flatMap((flight, index) => (isOurs(flight) ? [passengers[legIndex]?.[index]] : [])),
  );

function seatToConfirm({ seat, seatCode, seatConfirmed }: CheckinPassenger) {
  if (seatCode) {
    const changed = seatConfirmed && seatConfirmed !== seatCode;
    return changed ? { seatCodePreview: seatCode, seatCodeNew: seatConfirmed } : {};
  }
  if (!seat) return {};
  const chosen = seatConfirmed ?? seat;
  return { seatCodePreview: chosen, seatCodeNew: chosen };
}

/** What the confirmation sends of one flight's passengers. Infants sit with their adults. */
export const getCheckinPassengers = (passengers: readonly CheckinPassenger[]): ConfirmedPassenger[] =>
  passengers
    .filter(({ passengerType }) => passengerType !== 'INF')
    .map((passenger) => ({
      lastName: (passenger.lastName ?? '').toUpperCase(),
      passengerId: passenger.passengerId,
      ...seatToConfirm(passenger),
    }));

/** The legs that the confirmation sends; a leg flown by partners alone stays, empty. */
export const generateLegsData = (
  flights: FlightGrid,
  passengers?: PassengerGrid | null,
): ConfirmedLeg[] | undefined =>
  passengers
    ? flights.map((leg, legIndex) => ({
        segmentList: leg.flatMap((flight, index) =>
          isOurs(flight)
            ? [
                {
                  segment: getFlightSeatsParams(flight),
                  checkinPassengers: getCheckinPassengers(passengers[legIndex]?.[index] ?? []),
                },
              ]
            : [],
        ),
      }))
    : undefined;
