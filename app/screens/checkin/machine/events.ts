import type { EmergencyContact, UpdateInfoRequest, UpdateInfoResponse } from '@/api/types/checkin';
import type { CheckinPassenger, PassengerGrid } from '@/helpers/checkin/passengers';
import type { ReservationItinerary } from '@/helpers/checkin/reservation';
import type { FailureKeys } from '@/store/postbooking/checkin/checkinFailure';
import type { FlightsIndex } from './walk';

export const CheckInState = {
  searchReservation: 'searchReservation',
  restrictedElements: 'restrictedElements',
  selectPassengers: 'selectPassengers',
  flightState: 'flightState',
  passengerForm: 'passengerForm',
  additionalInformationForm: 'additionalInformationForm',
  seatSelection: 'seatSelection',
  confirmLegSelection: 'confirmLegSelection',
  interlineOrCodeShare: 'interlineOrCodeShare',
  confirmSelection: 'confirmSelection',
  successfulConfirmSelection: 'successfulConfirmSelection',
  errorPassengerForm: 'errorPassengerForm',
} as const;
export type CheckInState = keyof typeof CheckInState;

export const CheckInEvents = {
  NEXT: 'NEXT',
  BACK: 'BACK',
  ERROR: 'ERROR',
  SET_RESERVATION: 'SET_RESERVATION',
  SET_PASSENGERS: 'SET_PASSENGERS',
  SET_FLIGHTS_INDEX: 'SET_FLIGHTS_INDEX',
  HOLD_SEAT: 'HOLD_SEAT',
  UPDATE_RESERVATION: 'UPDATE_RESERVATION',
  GO_TO_PASSENGER_FORM: 'GO_TO_PASSENGER_FORM',
  GO_TO_ADDITIONAL_PASSENGER_FORM: 'GO_TO_ADDITIONAL_PASSENGER_FORM',
  GO_TO_SEAT_SELECTION: 'GO_TO_SEAT_SELECTION',
  GO_TO_CONFIRM_SELECTION: 'GO_TO_CONFIRM_SELECTION',
  SET_EMERGENCY_CONTACT_FOR_ALL: 'SET_EMERGENCY_CONTACT_FOR_ALL',
  SET_RESPONSE_RESIDENCE_ADDRESS: 'SET_RESPONSE_RESIDENCE_ADDRESS',
  SET_RESPONSE_DESTINATION_ADDRESS: 'SET_RESPONSE_DESTINATION_ADDRESS',
  SET_RESPONSE_VISA_DOCS: 'SET_RESPONSE_VISA_DOCS',
  SET_RESPONSE_PASSPORT_DOCS: 'SET_RESPONSE_PASSPORT_DOCS',
  UPDATE_REQUEST: 'UPDATE_REQUEST',
} as const;

/** A mark of where the walk came from: it decides where some ways back lead. */
export interface PreviousState {
  state?: CheckInState;
}

export interface CheckInError {
  message?: FailureKeys;
}

export interface FoundReservation {
  status: 'success';
  data: ReservationItinerary;
}

/** The seats of the others on the flight of an edited seat, with nothing in the place of the own one. */
export type OtherSeats = readonly (string | null | undefined)[];

export type CheckInEvent =
  | { type: 'NEXT'; previusState?: PreviousState }
  | { type: 'BACK' }
  | { type: 'ERROR'; error?: CheckInError; previusState?: PreviousState; errorSeatmapNotFound?: boolean }
  | { type: 'SET_RESERVATION'; reservation: FoundReservation }
  | { type: 'SET_PASSENGERS'; passengers: CheckinPassenger[]; editSeat?: boolean }
  | { type: 'SET_FLIGHTS_INDEX' }
  /** The airline gave a seat after the seat map was left. */
  | { type: 'HOLD_SEAT'; passengerId: string; seat: string }
  | { type: 'UPDATE_RESERVATION'; statusReservation: true }
  | { type: 'GO_TO_PASSENGER_FORM'; passenger: CheckinPassenger }
  | { type: 'GO_TO_ADDITIONAL_PASSENGER_FORM'; requestDocs: UpdateInfoRequest }
  | {
      type: 'GO_TO_SEAT_SELECTION';
      /** From the hub: where the walk begins. */
      flights?: Partial<FlightsIndex>;
      /** From a confirmation: whose seat is changed. */
      passenger?: CheckinPassenger;
      editSeat?: boolean;
      seatsSelectedByOtherPassengers?: OtherSeats | null;
      passengers?: CheckinPassenger[];
    }
  | { type: 'GO_TO_CONFIRM_SELECTION'; previusState: PreviousState; passengers: PassengerGrid }
  | { type: 'SET_EMERGENCY_CONTACT_FOR_ALL'; emergencyContact: EmergencyContact }
  | { type: 'SET_RESPONSE_RESIDENCE_ADDRESS'; residenceAddress: UpdateInfoResponse }
  | { type: 'SET_RESPONSE_DESTINATION_ADDRESS'; destinationAddress: UpdateInfoResponse }
  | { type: 'SET_RESPONSE_VISA_DOCS'; visaDocs: UpdateInfoResponse }
  | { type: 'SET_RESPONSE_PASSPORT_DOCS'; passportDocs: UpdateInfoResponse }
  | { type: 'UPDATE_REQUEST'; updateRequestDocs: UpdateInfoRequest };

export type CheckInEventOf<Type extends CheckInEvent['type']> = Extract<CheckInEvent, { type: Type }>;
