import type { PassengerCounts } from './catalogs';

export type PushNotificationType = 'GENERAL' | 'SEARCH_FLIGHT' | 'UNFINISHED_SHOPPING' | 'LINK_WEB';

/** One message of the device's inbox; those about a flight carry its search. */
export interface InboxNotification {
  id: string;
  title: string;
  message: string;
  createdDate: string;
  isRead?: boolean;
  deviceCode: string;
  notificationType: PushNotificationType;
  /** The identifier of the push message that it came with. */
  name?: string;
  flightType?: string;
  cabinClassType?: string;
  flexDates?: boolean;
  awardBooking?: boolean;
  legs?: { from: string; to: string; departure: string }[];
  passengerQuantityMap?: PassengerCounts;
}

export interface InboxPage {
  totalElements?: number;
  resources?: InboxNotification[];
}

export interface DeviceRegistrationResponse {
  code: string;
  resources?: unknown[];
}

export interface ClosestAirports {
  totalElements?: number;
  resources?: { city: { iataCode: string } }[];
}

/** The data of a push message; its search travels as JSON texts. */
export interface PushNotificationPayload {
  notificationType?: PushNotificationType;
  pushNotificationId?: string;
  id?: string;
  url?: string;
  flexDates?: string | boolean;
  awardBooking?: string | boolean;
  flightType?: string;
  cabinClassType?: string;
  legs?: string;
  passengers?: string;
}

/** A purchase that was begun: the airline reminds of it when it stays unfinished. */
export interface PurchaseStartedData {
  awardBooking: boolean | null;
  flexDates: boolean | null;
  flightType: string;
  /** "PREMIUM_ECONOMY" */
  cabinClassType: string;
  /** Cities in small letters, days as "20260310". */
  legs: { from: string; to: string; departure: string }[];
  passengerQuantityMap: PassengerCounts | null;
  deviceCode: string | null;
}
