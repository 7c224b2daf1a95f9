import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { getNetworkError } from '@/api/failures';
import { isABaby } from '@/components/passengerTypes';
import { getFlightSeatsParams } from '@/helpers/checkin/confirmation';
import { type CheckinPassenger, getPassengerByPassengerId } from '@/helpers/checkin/passengers';
import { getEnabledSegmentByPassengerId, getHeldSeat } from '@/helpers/checkin/reservation';
import { getAvailableSeatBySeat } from '@/helpers/checkin/seats';
import { getReservationItinenaryData } from '@/store/postbooking/checkin/reservationItinerary';
import { selectSeatData } from '@/store/postbooking/checkin/selectSeat';
import type { AppDispatch, RootState } from '@/store/types';
import {
  editSeatSelector,
  flightsSelector,
  passengerSelector,
  passengersSelector,
  reservationSelector,
  seatsSelectedByOtherPassengersSelector,
} from '../machine/selectors';
import { useCheckInMachineContext, useCheckInValue } from '../machine/service';
import { flightAt, startOfWalk } from '../machine/walk';
import { reloadPassengers } from '../passengerForm/reloadPassengers';
import type { PassengerSeatChoice } from './map/SeatsMapComponent';
import { useFlightMap } from './useFlightMap';

const seatOf = ({ seat, seatCode }: CheckinPassenger) => seat ?? seatCode;
const heldSeatOf = ({ seatConfirmed, seatCode }: CheckinPassenger) => seatConfirmed ?? seatCode;
const isHeld = (passenger: CheckinPassenger) => seatOf(passenger) === heldSeatOf(passenger);

/** A seat that a fellow traveller still holds has to be given up first. */
function whoGoesFirst(passenger: CheckinPassenger, others: readonly CheckinPassenger[]): CheckinPassenger {
  const wanted = seatOf(passenger);
  const rest = others.filter((other) => other !== passenger);
  const holder = rest.find((other) => wanted && heldSeatOf(other) === wanted && !isHeld(other));
  return holder ? whoGoesFirst(holder, rest) : passenger;
}

const nobody: CheckinPassenger[] = [];

/** Those whose seats are chosen on one flight, or the one whose seat is changed, and that flight. */
function useServed() {
  const reservation = useCheckInValue(reservationSelector)?.data;
  const flights = useCheckInValue(flightsSelector) ?? startOfWalk([]);
  const everyone = useCheckInValue(passengersSelector) ?? nobody;
  const edited = useCheckInValue(passengerSelector)?.passenger;
  const isEditing = useCheckInValue(editSeatSelector) === true;
  const legs = reservation?.object ?? [];
  return {
    reservation,
    passengers: isEditing && edited ? [edited] : everyone,
    flight: isEditing
      ? getEnabledSegmentByPassengerId(legs, edited?.passengerId)
      : flightAt(legs, flights)?.enabledSegment,
    isFirstFlight: flights.currentLeg === 0 && flights.currentSegment === 0,
  };
}

/** Seats for one flight: one request for each passenger, and then the way on. */
export function useSelectSeatsScreen() {
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const { machineService, send, wasLeft, goBack, goNext } = useCheckInMachineContext();
  const { reservation, passengers, flight, isFirstFlight } = useServed();
  const seatsSelectedByOtherPassengers = useCheckInValue(seatsSelectedByOtherPassengersSelector) ?? [];
  const isInFront = useCheckInValue(({ value }) => value === 'seatSelection');
  const isFocused = useIsFocused();
  const [pickedPassenger, pickPassenger] = useState<string>();
  const [errorSettingSeat, setErrorSettingSeat] = useState(false);
  const [isSending, setSending] = useState(false);
  const isUnderWay = useRef(false);
  const served = useRef(new Set<string>());

  const map = useFlightMap({
    pnr: reservation?.pnr,
    flight,
    // Whoever comes back from the app's error screen has just asked to try again.
    isInFront: isInFront && isFocused,
    onRefused: () => send({ type: 'ERROR', errorSeatmapNotFound: true }),
  });

  // It stays below the confirmations: back in front, it begins with the first passenger again.
  useEffect(() => {
    if (!isInFront) return;
    pickPassenger(undefined);
    served.current.clear();
  }, [isInFront]);

  // An infant has the id, and the seat, of its adult.
  const ids = [...new Set(passengers.map(({ passengerId }) => passengerId))];
  const selectedPassenger = ids.find((id) => id === pickedPassenger) ?? ids[0];
  const passengersSeats = passengers.map((passenger) => ({
    passengerId: passenger.passengerId,
    seat: seatOf(passenger),
  }));
  const totalSeatsSelected = new Set(passengersSeats.flatMap(({ seat }) => seat || [])).size;
  const isLoading = map.isLoading || isSending;

  const changeServed = (id: string, change: Partial<CheckinPassenger>) =>
    send({
      type: 'SET_PASSENGERS',
      passengers: passengers.map((passenger) =>
        passenger.passengerId === id ? { ...passenger, ...change } : passenger,
      ),
    });

  const handlePassengerSeatPress = ({ seat, passengerId }: PassengerSeatChoice) => {
    if (getAvailableSeatBySeat(seat, passengersSeats)) changeServed(passengerId, { seat });
  };

  /** The airline has given the seat all the same: the next request must not give it up unasked. */
  const holdLateSeat = (passengerId: string, seat: string) => {
    const { status, value, context } = machineService.getSnapshot();
    const isSameTrip = context.reservationData?.data === reservation && value !== 'searchReservation';
    if (status !== 'active' || !isSameTrip || !reservation) return;
    machineService.send({ type: 'HOLD_SEAT', passengerId, seat });
    dispatch(reloadPassengers(reservation, 'SeatSelection'));
  };

  /** The answer may be lost on its way: the reservation knows. */
  const wasGiven = async (passengerId: string, seat: string) => {
    if (reservation) await dispatch(reloadPassengers(reservation, 'SeatSelection'));
    return getHeldSeat(getReservationItinenaryData(getState()), passengerId) === seat;
  };

  const sendSeat = async (passenger: CheckinPassenger) => {
    if (!reservation || !flight) return;
    const { passengerId, lastName = '' } = passenger;
    const seat = seatOf(passenger);
    const checkinPassengers = [{ lastName, passengerId, seatCodeNew: seat }];
    const result = await dispatch(
      selectSeatData(reservation.pnr ?? '', {
        segmentList: [{ segment: getFlightSeatsParams(flight), checkinPassengers }],
      }),
    );
    const status = result.success ? 200 : (result.data?.status ?? 0);
    const isServerDown = status >= 500 && status <= 503;
    const isLost = (status === 0 || status > 503) && !getNetworkError(getState());
    const isGiven = result.success || (isLost && !wasLeft() && (await wasGiven(passengerId, seat)));
    if (wasLeft()) {
      if (isGiven) holdLateSeat(passengerId, seat);
      return;
    }
    if (!isGiven) {
      // The app's own error screens tell of a server or a connection that is down: the seat may still be free.
      if (!isServerDown && !getNetworkError(getState())) setErrorSettingSeat(true);
      return;
    }
    changeServed(passengerId, { seat, seatConfirmed: seat });
    served.current.add(passengerId);
    const next = ids.slice(ids.indexOf(passengerId) + 1).find((id) => !served.current.has(id));
    // Who went from tab to tab may have left a seat behind that was chosen and never asked for.
    const forgotten = passengers.find((other) => other.passengerId !== passengerId && !isHeld(other));
    if (next || forgotten) pickPassenger(next ?? forgotten?.passengerId);
    else goNext();
  };

  const handleContinuePress = async () => {
    if (isUnderWay.current || wasLeft()) return;
    // An infant may come first in the list, and has no seat of its own.
    const seated = passengers.filter(({ passengerType }) => !isABaby(passengerType));
    const passenger = getPassengerByPassengerId([...seated, ...passengers], selectedPassenger ?? '');
    if (!passenger || !flight) {
      // None of the travellers flies here.
      goNext();
      return;
    }
    isUnderWay.current = true;
    setSending(true);
    await sendSeat(whoGoesFirst(passenger, seated));
    isUnderWay.current = false;
    setSending(false);
  };

  return {
    isFirstFlight,
    selectedPassenger,
    handlePassengerTabPress: pickPassenger,
    handlePassengerSeatPress,
    passengersSeats,
    totalSeatsToSelect: ids.length,
    totalSeatsSelected,
    seatsMap: map.seatsMap,
    handleRetry: flight && map.ask,
    seatsSelectedByOtherPassengers,
    isLoading,
    passengers,
    flightItinerary: flight,
    handleContinuePress,
    canContinue: ids.length === totalSeatsSelected && !isLoading,
    skipSelectionLink: passengers.length > 1,
    handleGoBack: goBack,
    errorSettingSeat,
  };
}
