import type { EmergencyContact, UpdateInfoRequest, UpdateInfoResponse } from '@/api/types/checkin';
import type { CheckinPassenger, PassengerGrid } from '@/helpers/checkin/passengers';
import { getFirstPassengers } from '@/helpers/checkin/reservation';
import { getPassengersProcessedByPassenger } from '@/helpers/checkin/seats';
import type { CheckInError, CheckInEventOf, FoundReservation, OtherSeats, PreviousState } from './events';
import {
  type AcceptedSeats,
  type FlightsIndex,
  flightAt,
  getPassengersOfFlight,
  incrementToNextFlight,
  isPartnersFlight,
  startOfWalk,
  toNextOwnFlight,
  withHeldSeats,
} from './walk';

/** What the screens of one check-in share. No record in it is ever changed in place. */
export interface CheckInMachineContext {
  reservationData?: FoundReservation;
  /** The travellers as they were chosen. */
  selectedPassengers?: CheckinPassenger[];
  /** Those in work: the chosen ones, or their records of the flight whose seats are being chosen. */
  passengers?: CheckinPassenger[];
  /** Whose form is open, or whose seat is changed. */
  passenger?: { passenger: CheckinPassenger };
  /** By leg and flight, with their seats: these are checked in at the end. */
  passengersProcessed: PassengerGrid;
  acceptedSeats: AcceptedSeats;
  flights: FlightsIndex;
  /** Offered to every passenger. */
  emergencyContact?: { emergencyContact: EmergencyContact };
  error?: CheckInError;
  errorSeatmapNotFound?: boolean;
  previusState?: PreviousState;
  /** One passenger's seat is changed, from a confirmation. */
  editSeat: boolean;
  /** A new record each time that passenger data was saved. */
  statusReservation: false | { statusReservation: true };
  seatsSelectedByOtherPassengers: OtherSeats;
  /** What the airline answered with a demand for a further document, and as it was last sent again. */
  requestDocs?: { requestDocs: UpdateInfoRequest };
  updateRequestDocs?: { updateRequestDocs: UpdateInfoRequest };
  /** The demand itself: one of the four at the most. */
  residenceAddress?: { residenceAddress: UpdateInfoResponse };
  destinationAddress?: { destinationAddress: UpdateInfoResponse };
  visaDocs?: { visaDocs: UpdateInfoResponse };
  passportDocs?: { passportDocs: UpdateInfoResponse };
}

type Context = CheckInMachineContext;
type Change = Partial<Context>;

const noDocuments = {
  residenceAddress: undefined,
  destinationAddress: undefined,
  visaDocs: undefined,
  passportDocs: undefined,
} satisfies Change;

export const initialContext: Context = {
  reservationData: undefined,
  selectedPassengers: undefined,
  passengers: undefined,
  passenger: undefined,
  passengersProcessed: [[], []],
  acceptedSeats: {},
  flights: startOfWalk([]),
  emergencyContact: undefined,
  error: undefined,
  errorSeatmapNotFound: undefined,
  previusState: undefined,
  editSeat: false,
  statusReservation: false,
  seatsSelectedByOtherPassengers: [],
  requestDocs: undefined,
  updateRequestDocs: undefined,
  ...noDocuments,
};

export const legsOf = ({ reservationData }: Pick<Context, 'reservationData'>) =>
  reservationData?.data.object ?? [];

/** What the events change, each as a function from the context and the event to what is new. */

/**
 * A place without a flight would give its passengers to the next one: flights and people line up by position. One of
 * ours without passengers was flown too. A partner's still has its notice, unless everyone is on a later leg. The leg
 * that was flown goes with its flights, and the way back stays one.
 */
export function setReservation(
  _: Context,
  { reservation }: CheckInEventOf<'SET_RESERVATION'>,
): Pick<Context, 'reservationData'> {
  const object = reservation.data.object
    .map(({ passengerDataItineraries }, leg) => ({
      passengerDataItineraries: passengerDataItineraries.flatMap(({ enabledSegment, ...place }) =>
        enabledSegment && (place.passengersDetails.length > 0 || isPartnersFlight(enabledSegment))
          ? { ...place, enabledSegment: { ...enabledSegment, leg } }
          : [],
      ),
    }))
    .filter(
      ({ passengerDataItineraries }, leg, legs) =>
        passengerDataItineraries.length > 0 && getFirstPassengers(legs.slice(0, leg + 1)),
    );
  return { reservationData: { ...reservation, data: { ...reservation.data, object } } };
}

export const startAfresh = (context: Context, event: CheckInEventOf<'SET_RESERVATION'>): Change => ({
  ...initialContext,
  ...setReservation(context, event),
});

export const setPassengers = (_: Context, { passengers }: CheckInEventOf<'SET_PASSENGERS'>): Change => ({
  passengers,
});

export const selectPassengers = (_: Context, { passengers }: CheckInEventOf<'SET_PASSENGERS'>): Change => ({
  passengers,
  selectedPassengers: passengers,
});

export const setPreviousState = (
  _: Context,
  { previusState }: CheckInEventOf<'NEXT' | 'GO_TO_CONFIRM_SELECTION'>,
): Change => ({ previusState: { state: previusState?.state } });

export const forgetProcessed = (): Change => ({ passengersProcessed: initialContext.passengersProcessed });

/** After a walk, or in the middle of one, the hub shows again who was chosen there. */
export const backAtTheHub = ({ selectedPassengers, acceptedSeats }: Context): Change => ({
  passengers: selectedPassengers && withHeldSeats(selectedPassengers, acceptedSeats),
  flights: initialContext.flights,
  editSeat: false,
  seatsSelectedByOtherPassengers: [],
});

export const setEmergencyContact = (
  _: Context,
  { emergencyContact }: CheckInEventOf<'SET_EMERGENCY_CONTACT_FOR_ALL'>,
): Change => ({ emergencyContact: { emergencyContact } });

/** No earlier passenger's documents are asked for. */
export const openForm = (_: Context, { passenger }: CheckInEventOf<'GO_TO_PASSENGER_FORM'>): Change => ({
  passenger: { passenger },
  updateRequestDocs: undefined,
  ...noDocuments,
});

export const setRequestDocs = (
  _: Context,
  { requestDocs }: CheckInEventOf<'GO_TO_ADDITIONAL_PASSENGER_FORM'>,
): Change => ({ requestDocs: { requestDocs }, updateRequestDocs: undefined });

export const updateRequest = (
  _: Context,
  { updateRequestDocs }: CheckInEventOf<'UPDATE_REQUEST'>,
): Change => ({ updateRequestDocs: { updateRequestDocs } });

export const updateReservation = (
  _: Context,
  { statusReservation }: CheckInEventOf<'UPDATE_RESERVATION'>,
): Change => ({ statusReservation: { statusReservation } });

export const askForResidence = (
  _: Context,
  { residenceAddress }: CheckInEventOf<'SET_RESPONSE_RESIDENCE_ADDRESS'>,
): Change => ({ ...noDocuments, residenceAddress: { residenceAddress } });

export const askForDestination = (
  _: Context,
  { destinationAddress }: CheckInEventOf<'SET_RESPONSE_DESTINATION_ADDRESS'>,
): Change => ({ ...noDocuments, destinationAddress: { destinationAddress } });

export const askForVisa = (_: Context, { visaDocs }: CheckInEventOf<'SET_RESPONSE_VISA_DOCS'>): Change => ({
  ...noDocuments,
  visaDocs: { visaDocs },
});

export const askForPassport = (
  _: Context,
  { passportDocs }: CheckInEventOf<'SET_RESPONSE_PASSPORT_DOCS'>,
): Change => ({ ...noDocuments, passportDocs: { passportDocs } });

/** Nothing of an earlier failure stays. */
export const takeError = (
  _: Context,
  { error, previusState, errorSeatmapNotFound = false }: CheckInEventOf<'ERROR'>,
): Change => ({
  error: { message: error?.message },
  previusState: { state: previusState?.state },
  errorSeatmapNotFound,
});

export const forgetSeatmapError = (): Change => ({ errorSeatmapNotFound: false });

/** The travellers may be known from a later flight: the first one of a trip can have no passengers. */
export function startWalk(context: Context, event: CheckInEventOf<'GO_TO_SEAT_SELECTION'>): Change {
  const legs = legsOf(context);
  const flights = startOfWalk(legs, event.flights);
  const { selectedPassengers, acceptedSeats } = context;
  return {
    flights,
    passengers: getPassengersOfFlight(flightAt(legs, flights), selectedPassengers, acceptedSeats),
  };
}

export const goToNextFlight = (context: Context): Change => ({
  flights: incrementToNextFlight(legsOf(context), context.flights),
});

/** Ids differ from flight to flight: the travellers go on with those of the new one. */
export function goToNextOwnFlight(context: Context): Change {
  const legs = legsOf(context);
  const flights = toNextOwnFlight(legs, context.flights);
  if (flights.checkinCompleted) return { flights };
  const { selectedPassengers, acceptedSeats } = context;
  return {
    flights,
    passengers: getPassengersOfFlight(flightAt(legs, flights), selectedPassengers, acceptedSeats),
  };
}

/** Who skips the seats has a complete walk. */
export const skipSeats = (context: Context, event: CheckInEventOf<'GO_TO_CONFIRM_SELECTION'>): Change => ({
  ...setPreviousState(context, event),
  passengersProcessed: event.passengers,
  flights: { ...context.flights, checkinCompleted: true },
});

export const editSeatOf = (
  _: Context,
  { passenger, editSeat = false, seatsSelectedByOtherPassengers }: CheckInEventOf<'GO_TO_SEAT_SELECTION'>,
): Change => ({
  passenger: passenger && { passenger },
  editSeat,
  seatsSelectedByOtherPassengers: seatsSelectedByOtherPassengers ?? [],
});

export const leaveLeg = (
  _: Context,
  { passengers, editSeat = false }: CheckInEventOf<'SET_PASSENGERS'>,
): Change => ({ passengers, editSeat, seatsSelectedByOtherPassengers: [] });

/** Who has chosen yet another seat meanwhile keeps that choice, and holds this one until it is asked for. */
export function holdSeat(context: Context, { passengerId, seat }: CheckInEventOf<'HOLD_SEAT'>): Change {
  const holding = (passenger: CheckinPassenger) => {
    if (passenger.passengerId !== passengerId) return passenger;
    const { seatCode, seatConfirmed = seatCode, seat: chosen = seatCode } = passenger;
    return { ...passenger, seat: chosen === seatConfirmed ? seat : chosen, seatConfirmed: seat };
  };
  const { passenger, editSeat } = context;
  return {
    acceptedSeats: { ...context.acceptedSeats, [passengerId]: seat },
    passenger: passenger && editSeat ? { passenger: holding(passenger.passenger) } : passenger,
    passengers: context.passengers?.map(holding),
    passengersProcessed: context.passengersProcessed.map((leg) => leg.map((flight) => flight?.map(holding))),
  };
}

/** A change of one seat touches nobody else's. */
export function takeSeats(context: Context, { passengers }: CheckInEventOf<'SET_PASSENGERS'>): Change {
  const accepted = passengers.flatMap(({ passengerId, seatConfirmed }) =>
    seatConfirmed ? [[passengerId, seatConfirmed]] : [],
  );
  const acceptedSeats = { ...context.acceptedSeats, ...Object.fromEntries(accepted) };
  if (!context.editSeat) {
    const passengersProcessed = getPassengersProcessedByPassenger(context, { passengers });
    return { passengers, passengersProcessed, acceptedSeats };
  }
  const edited = context.passenger?.passenger;
  const served = passengers.find(({ passengerId }) => passengerId === edited?.passengerId);
  if (!edited || !served) return {};
  const { seat, seatConfirmed } = served;
  const seated = (passenger: CheckinPassenger) =>
    passenger.passengerId === edited.passengerId ? { ...passenger, seat, seatConfirmed } : passenger;
  return {
    passenger: { passenger: seated(edited) },
    passengers: context.passengers?.map(seated),
    // A partner's flight has nobody in the grid.
    passengersProcessed: context.passengersProcessed.map((leg) => leg.map((flight) => flight?.map(seated))),
    acceptedSeats,
  };
}
