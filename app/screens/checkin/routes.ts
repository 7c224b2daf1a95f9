import type { SelectableListParams } from '@/components/forms/SelectableListScreen';

/** The road of a check-in. The flow machine leads along it: screens send it events, and don't navigate. */
export type CheckInRoutes = {
  SearchReservation: undefined;
  RestrictedElements: undefined;
  FlightState: undefined;
  PassengerForm: undefined;
  SeatSelection: undefined;
  ConfirmSelection: undefined;
  ConfirmLegSelection: undefined;
  SuccessfulConfirmSelection: undefined;
  ErrorScreen: undefined;
  SelectableList: SelectableListParams;
  SelectPassengers: undefined;
  AdditionalInformation: undefined;
  InterlineOrCodeShareScreen: undefined;
};
