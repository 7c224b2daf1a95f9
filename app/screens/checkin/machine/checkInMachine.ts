import { type ActorRefFrom, assign, type SnapshotFrom, setup } from 'xstate';
import * as change from './context';
import type { CheckInEvent, CheckInEventOf, CheckInState } from './events';
import { flightAt, isPartnersFlight, startOfWalk } from './walk';

type Context = change.CheckInMachineContext;

/** A change of the context as the machine takes it. */
const then = <Event extends CheckInEvent>(next: (context: Context, event: Event) => Partial<Context>) =>
  assign<Context, Event, undefined, CheckInEvent, never>(({ context, event }) => next(context, event));

const isComplete = ({ context }: { context: Context }) => context.flights.checkinCompleted;

const isPartners = ({ context }: { context: Context }) =>
  isPartnersFlight(flightAt(change.legsOf(context), context.flights)?.enabledSegment);

const startsWithPartner = ({ context, event }: { context: Context; event: CheckInEvent }) => {
  const legs = change.legsOf(context);
  const { flights } = event as CheckInEventOf<'GO_TO_SEAT_SELECTION'>;
  return isPartnersFlight(flightAt(legs, startOfWalk(legs, flights))?.enabledSegment);
};

const cameFrom =
  (state: CheckInState) =>
  ({ context }: { context: Context }) =>
    context.previusState?.state === state;

const fails = { target: 'errorPassengerForm', actions: then(change.takeError) } as const;

const asksForDocuments = {
  SET_RESPONSE_RESIDENCE_ADDRESS: { actions: then(change.askForResidence) },
  SET_RESPONSE_DESTINATION_ADDRESS: { actions: then(change.askForDestination) },
  SET_RESPONSE_VISA_DOCS: { actions: then(change.askForVisa) },
  SET_RESPONSE_PASSPORT_DOCS: { actions: then(change.askForPassport) },
} as const;

const leavesConfirmation = {
  GO_TO_SEAT_SELECTION: { target: 'seatSelection', actions: then(change.editSeatOf) },
  BACK: [{ guard: cameFrom('flightState'), target: 'flightState' }, { target: 'seatSelection' }],
  ERROR: fails,
} as const;

/**
 * The way through the check-in. Every state is a screen; an event that a state doesn't list changes nothing.
 * Guards see the context as it was before the event.
 */
export const checkInMachine = setup({
  types: {} as { context: Context; events: CheckInEvent },
}).createMachine({
  id: 'checkInMachine',
  context: change.initialContext,
  initial: 'searchReservation',
  // It leads nowhere, and counts wherever the traveller is by now.
  on: { HOLD_SEAT: { actions: then(change.holdSeat) } },
  states: {
    searchReservation: {
      on: {
        SET_RESERVATION: { actions: then(change.startAfresh) },
        SET_PASSENGERS: { actions: then(change.setPassengers) },
        // The search says itself what went wrong.
        ERROR: { actions: then(() => ({ error: { message: undefined } })) },
        NEXT: 'restrictedElements',
      },
    },
    restrictedElements: {
      on: { NEXT: 'selectPassengers', BACK: 'searchReservation' },
    },
    selectPassengers: {
      on: {
        SET_PASSENGERS: { actions: then(change.selectPassengers) },
        SET_EMERGENCY_CONTACT_FOR_ALL: { actions: then(change.setEmergencyContact) },
        NEXT: {
          target: 'flightState',
          actions: [then(change.setPreviousState), then(change.forgetProcessed)],
        },
        BACK: 'restrictedElements',
      },
    },
    flightState: {
      entry: then(change.backAtTheHub),
      on: {
        GO_TO_PASSENGER_FORM: { target: 'passengerForm', actions: then(change.openForm) },
        SET_RESERVATION: { actions: then(change.setReservation) },
        SET_PASSENGERS: { actions: then(change.setPassengers) },
        GO_TO_SEAT_SELECTION: [
          { guard: startsWithPartner, target: 'interlineOrCodeShare', actions: then(change.startWalk) },
          { target: 'seatSelection', actions: then(change.startWalk) },
        ],
        GO_TO_CONFIRM_SELECTION: { target: 'confirmSelection', actions: then(change.skipSeats) },
        BACK: 'selectPassengers',
      },
    },
    passengerForm: {
      on: {
        ...asksForDocuments,
        UPDATE_RESERVATION: { actions: then(change.updateReservation) },
        SET_EMERGENCY_CONTACT_FOR_ALL: { target: 'flightState', actions: then(change.setEmergencyContact) },
        GO_TO_ADDITIONAL_PASSENGER_FORM: {
          target: 'additionalInformationForm',
          actions: then(change.setRequestDocs),
        },
        NEXT: 'flightState',
        BACK: 'flightState',
        ERROR: fails,
      },
    },
    additionalInformationForm: {
      on: {
        ...asksForDocuments,
        UPDATE_REQUEST: { actions: then(change.updateRequest) },
        NEXT: 'flightState',
        BACK: 'passengerForm',
        ERROR: fails,
      },
    },
    seatSelection: {
      on: {
        SET_PASSENGERS: { actions: then(change.takeSeats) },
        SET_FLIGHTS_INDEX: { actions: then(change.goToNextFlight) },
        NEXT: [{ guard: isComplete, target: 'confirmSelection' }, { target: 'confirmLegSelection' }],
        BACK: 'flightState',
        ERROR: fails,
      },
    },
    confirmLegSelection: {
      on: {
        ...leavesConfirmation,
        SET_PASSENGERS: { actions: then(change.leaveLeg) },
        SET_FLIGHTS_INDEX: { actions: then(change.goToNextFlight) },
        NEXT: [
          { guard: isComplete, target: 'confirmSelection' },
          { guard: isPartners, target: 'interlineOrCodeShare' },
          { target: 'seatSelection' },
        ],
      },
    },
    interlineOrCodeShare: {
      on: {
        SET_FLIGHTS_INDEX: { actions: then(change.goToNextOwnFlight) },
        NEXT: [{ guard: isComplete, target: 'confirmSelection' }, { target: 'seatSelection' }],
      },
    },
    confirmSelection: {
      on: { ...leavesConfirmation, NEXT: 'successfulConfirmSelection' },
    },
    successfulConfirmSelection: {},
    errorPassengerForm: {
      on: {
        BACK: [
          {
            guard: cameFrom('passengerForm'),
            target: 'passengerForm',
            actions: then(change.forgetSeatmapError),
          },
          {
            guard: ({ context }) => context.errorSeatmapNotFound === true,
            target: 'searchReservation',
            actions: then(change.forgetSeatmapError),
          },
          { target: 'flightState', actions: then(change.forgetSeatmapError) },
        ],
      },
    },
  },
});

/** One check-in under way. */
export type MachineService = ActorRefFrom<typeof checkInMachine>;
export type MachineSnapshot = SnapshotFrom<typeof checkInMachine>;
