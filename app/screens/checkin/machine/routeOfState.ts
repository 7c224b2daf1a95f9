import type { CheckInState } from './events';

/** Every state is a screen. */
export const routeOfState = {
  searchReservation: 'SearchReservation',
  restrictedElements: 'RestrictedElements',
  selectPassengers: 'SelectPassengers',
  flightState: 'FlightState',
  passengerForm: 'PassengerForm',
  additionalInformationForm: 'AdditionalInformation',
  seatSelection: 'SeatSelection',
  confirmSelection: 'ConfirmSelection',
  interlineOrCodeShare: 'InterlineOrCodeShareScreen',
  confirmLegSelection: 'ConfirmLegSelection',
  successfulConfirmSelection: 'SuccessfulConfirmSelection',
  errorPassengerForm: 'ErrorScreen',
} as const satisfies Record<CheckInState, string>;
