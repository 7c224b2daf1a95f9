import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { isABaby } from '@/components/passengerTypes';
import { type CheckinPassenger, getPassengerByPassengerId } from '@/helpers/checkin/passengers';
import { getEnabledSegmentByPassengerId } from '@/helpers/checkin/reservation';
import { getAvailableSeatBySeat } from '@/helpers/checkin/seats';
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
import type { PassengerSeatChoice } from './map/SeatsMapComponent';
import { useFlightMap } from './useFlightMap';
import { heldSeatOf, isHeld, seatOf, useSendSeat } from './useSendSeat';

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
  const { send, goBack, goNext } = useCheckInMachineContext();
  const { reservation, passengers, flight, isFirstFlight } = useServed();
  const seatsSelectedByOtherPassengers = useCheckInValue(seatsSelectedByOtherPassengersSelector) ?? [];
  const isInFront = useCheckInValue(({ value }) => value === 'seatSelection');
  const isFocused = useIsFocused();
  const [pickedPassenger, pickPassenger] = useState<string>();
  const served = useRef(new Set<string>());
  const { isSending, errorSettingSeat, sendSeat } = useSendSeat(reservation, flight);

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
    heldSeat: heldSeatOf(passenger),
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

  const handleContinuePress = async () => {
    // An infant may come first in the list, and has no seat of its own.
    const seated = passengers.filter(({ passengerType }) => !isABaby(passengerType));
    const passenger = getPassengerByPassengerId([...seated, ...passengers], selectedPassenger ?? '');
    if (!passenger || !flight) {
      // None of the travellers flies here.
      goNext();
      return;
    }
    const given = await sendSeat(passenger, seated);
    if (!given) return;
    const { passengerId, seat } = given;
    changeServed(passengerId, { seat, seatConfirmed: seat });
    served.current.add(passengerId);
    const next = ids.slice(ids.indexOf(passengerId) + 1).find((id) => !served.current.has(id));
    // Who went from tab to tab may have left a seat behind that was chosen and never asked for.
    const forgotten = passengers.find((other) => other.passengerId !== passengerId && !isHeld(other));
    if (next || forgotten) pickPassenger(next ?? forgotten?.passengerId);
    else goNext();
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
