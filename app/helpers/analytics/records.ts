import type { BookingResponse } from '@/api/types/booking';
import type { LoyaltyMemberResponse } from '@/api/types/loyalty';
import type { FlightSummaryResponse } from '@/api/types/summary';
import type { ReservationItinerary } from '../checkin/reservation';
import type { DateValue } from '../dates';

/** An answer that may lack anything, at any depth. */
type Loose<Value> = Value extends readonly (infer Item)[]
  ? readonly (Loose<Item> | undefined)[]
  : Value extends object
    ? { readonly [Name in keyof Value]?: Loose<Value[Name]> | null }
    : Value;

/** The signed-in member; each field is empty when there is none. */
export type AnalyticsMember = Loose<Pick<LoyaltyMemberResponse, 'email' | 'membershipCode' | 'tier'>>;
type AnalyticsBooking = Loose<BookingResponse>;
export type AnalyticsFlightInformation = Loose<FlightSummaryResponse['flightInformation']>;

/** How a purchase began and what was chosen on the way. */
export interface CheckoutAnalyticsFlow {
  flow?: string | null;
  origin?: string | null;
  /** The title of the push message that it began with. */
  utm?: string | null;
  loyaltyMember?: AnalyticsMember | null;
  searchFlight?: {
    flightOrigin?: string | null;
    fligthDestination?: string | null;
    departure?: DateValue;
    arrival?: DateValue;
    flexDatesToggle?: boolean | null;
    totalPassengers?: number | null;
    /** "2ADT-0CHD-1INF": all three types. */
    passengerType?: string | null;
    category?: string | null;
    price?: number | null;
    tax?: number | null;
    miles?: number | null;
    flightInformation?: AnalyticsFlightInformation | null;
    additionalLuggage?: number | null;
    specialLuggage?: number | null;
    luggage?: boolean;
    card?: string | null;
    country?: string | null;
    creditCardFees?: number | string | null;
  } | null;
  processed?: { payment_option?: string | null } | null;
}

/** A booking that was made before. */
export interface BookingAnalyticsFlow {
  loyaltyMember?: AnalyticsMember | null;
  booking?: AnalyticsBooking | null;
  processed?: {
    aditional_luggage?: number | null;
    special_luggage?: number | null;
    product?: string | null;
    order_value?: number | null;
    payment_option?: string | null;
  } | null;
  /** One option for each card. */
  paymentData?: {
    selectedOption?: readonly (
      | {
          method?: string;
          installments?: { months?: number | string | null } | null;
        }
      | null
      | undefined
    )[];
  } | null;
}

export interface CheckinAnalyticsFlow {
  reservation?: Partial<ReservationItinerary> | null;
  loyaltyMember?: AnalyticsMember | null;
  booking?: AnalyticsBooking | null;
  passengersSelected?: number;
}

export interface NotificationAnalyticsFlow {
  notificationId?: string | null;
  title?: string | null;
  /** The data of a push message, which holds its legs as JSON, or an entry of the inbox. */
  notificationData?: {
    notificationType?: string;
    legs?: unknown;
    cabinClassType?: string;
    flexDates?: string | boolean;
  } | null;
}

/** A flight change. */
export interface ExchangesAnalyticsFlow {
  flow?: string | null;
  newOutboundDate?: DateValue;
  newInboundDate?: DateValue;
  flightOrigin?: string | null;
  fligthDestination?: string | null;
  category?: string | null;
  flightData?: unknown;
  legsData?: AnalyticsBooking['legs'];
  totalPassengers?: number | null;
  reacomm?: boolean;
  card?: string | null;
  country?: string | null;
  price?: number | null;
}
