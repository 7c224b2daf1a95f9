import type { BookingSegment } from '@/api/types/booking';
import type { NoResultsParams } from '@/components/errors/NoResults';
import type { BookingParams } from '@/store/postbooking/checkin/bookingsToCheckinParams';
import type { PassengerDetailsParams } from '../confirmation/routes';
import type { GenericErrorParams } from '../extras/routes';
import type { FareConditionsParams, FlightItineraryParams } from '../search/routes';
import type { ChangeSeatParams } from './changeSeat/routes';

export type { BookingParams };

/** With its dates, which the list on the phone keeps too. */
export interface DatedBookingParams extends BookingParams {
  expirationDate?: string;
  departureDate?: string | null;
}

/** My trips, and what can be done with each. */
export type MyBookingsRoutes = {
  /** Back from a booking, the list learns what was missing in its entry. */
  BookingsList: DatedBookingParams | undefined;
  AddBooking: undefined;
  Ancillaries: BookingParams;
  /** Without parameters after another flow has ended: the store says which booking it was. */
  Booking: DatedBookingParams | undefined;
  BookingFlightDetails: { segments: readonly BookingSegment[]; legIndex: number; brandId: string };
  BookingFareConditions: FareConditionsParams;
  BookingFlightItinerary: FlightItineraryParams;
  FlightStatusDetails: { fromBookingScreen?: boolean } | undefined;
  PassengerDetails: PassengerDetailsParams;
  BookingFlightStatusNoResults: NoResultsParams;
  ErrorScreen: undefined;
  ChangeSeatNavigator: ChangeSeatParams;
  ExchangeNavigator: BookingParams;
  AssistCardOffersScreen: { pnr: string };
  AssistCardErrorScreen: GenericErrorParams;
  SeatsPurchaseNavigator: BookingParams;
};
