import type { CheckinFlight } from '@/api/types/checkin';
import type { CheckInMachineContext } from './context';
import { legsOf } from './context';
import { flightAt } from './walk';

/** Of a running machine. A screen reads them with `useCheckInValue`. */
interface Snapshot {
  context?: CheckInMachineContext;
}

export const reservationSelector = ({ context }: Snapshot) => context?.reservationData;
export const passengersSelector = ({ context }: Snapshot) => context?.passengers;
export const acceptedSeatsSelector = ({ context }: Snapshot) => context?.acceptedSeats;
export const passengerSelector = ({ context }: Snapshot) => context?.passenger;
export const passengersProcessedSelector = ({ context }: Snapshot) => context?.passengersProcessed;
export const flightsSelector = ({ context }: Snapshot) => context?.flights;
export const editSeatSelector = ({ context }: Snapshot) => context?.editSeat;
export const seatsSelectedByOtherPassengersSelector = ({ context }: Snapshot) =>
  context?.seatsSelectedByOtherPassengers;
export const statusReservationSelector = ({ context }: Snapshot) => context?.statusReservation;
export const emergencyContactSelector = ({ context }: Snapshot) => context?.emergencyContact;
export const errorSelector = ({ context }: Snapshot) => context?.error;
export const errorSeatmapNotFoundSelector = ({ context }: Snapshot) => context?.errorSeatmapNotFound;
export const requestDocsSelector = ({ context }: Snapshot) => context?.requestDocs;
export const updatedRequestDocsSelector = ({ context }: Snapshot) => context?.updateRequestDocs;
export const responseBodyResidenceAddressSelector = ({ context }: Snapshot) => context?.residenceAddress;
export const responseBodyDestinationAddressSelector = ({ context }: Snapshot) => context?.destinationAddress;
export const responseBodyVisaDocsSelector = ({ context }: Snapshot) => context?.visaDocs;
export const responseBodyPassportDocsSelector = ({ context }: Snapshot) => context?.passportDocs;

/** The flight whose seats are being chosen. */
export const flightItinerarySelector = async ({ context }: Snapshot): Promise<CheckinFlight | null> =>
  (context && flightAt(legsOf(context), context.flights)?.enabledSegment) ?? null;
