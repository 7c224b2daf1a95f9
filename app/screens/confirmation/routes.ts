import type { BookingPassenger, PassengerAncillaries } from '@/api/types/booking';
import type { FareConditionsParams, FlightItineraryParams } from '@/screens/search/routes';

/** One passenger of a purchase or of a stored booking, as the lists show them. */
export type PassengerRecord = Pick<
  BookingPassenger,
  'passengerIndex' | 'passengerType' | 'document' | 'specialPreferences'
> & { name: string };

/** One flight of one passenger. */
export interface PassengerFlight {
  ticketNumber: string | null;
  seatCode: string | null;
  origin: string;
  destination: string;
}

export interface PassengerDetailsParams {
  passengerDetail: PassengerRecord & { ancillaries: PassengerAncillaries['ancillaryGroups'] };
  passengerSegments: PassengerFlight[];
  /** In my trips: the passenger is one of the booking in the store. */
  isOfBooking?: boolean;
}

/** What a paid trip shows. My trips open the same pages for a stored booking. */
export type PurchaseRoutes = {
  PurchaseConfirmation: undefined;
  PassengerDetails: PassengerDetailsParams;
  BookingFareConditions: FareConditionsParams;
  BookingFlightItinerary: FlightItineraryParams;
  PurchaseDetails: undefined;
};
