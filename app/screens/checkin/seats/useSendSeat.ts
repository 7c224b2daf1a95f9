import { useRef, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { getNetworkError } from '@/api/failures';
import type { CheckinFlight } from '@/api/types/checkin';
import { getFlightSeatsParams } from '@/helpers/checkin/confirmation';
import type { CheckinPassenger } from '@/helpers/checkin/passengers';
import { getHeldSeat, type ReservationItinerary } from '@/helpers/checkin/reservation';
import { getReservationItinenaryData } from '@/store/postbooking/checkin/reservationItinerary';
import { selectSeatData } from '@/store/postbooking/checkin/selectSeat';
import type { AppDispatch, RootState } from '@/store/types';
import { useCheckInMachineContext } from '../machine/service';
import { reloadPassengers } from '../passengerForm/reloadPassengers';

export const seatOf = ({ seat, seatCode }: CheckinPassenger) => seat ?? seatCode;
export const heldSeatOf = ({ seatConfirmed, seatCode }: CheckinPassenger) => seatConfirmed ?? seatCode;
export const isHeld = (passenger: CheckinPassenger) => seatOf(passenger) === heldSeatOf(passenger);

/** A seat that a fellow traveller still holds has to be given up first. */
function whoGoesFirst(passenger: CheckinPassenger, others: readonly CheckinPassenger[]): CheckinPassenger {
  const wanted = seatOf(passenger);
  const rest = others.filter((other) => other !== passenger);
  const holder = rest.find((other) => wanted && heldSeatOf(other) === wanted && !isHeld(other));
  return holder ? whoGoesFirst(holder, rest) : passenger;
}

/** Asks the airline for the seats of one flight, one at a time. */
export function useSendSeat(reservation?: ReservationItinerary, flight?: CheckinFlight) {
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const { machineService, wasLeft } = useCheckInMachineContext();
  const [errorSettingSeat, setErrorSettingSeat] = useState(false);
  const [isSending, setSending] = useState(false);
  const isUnderWay = useRef(false);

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

  /** Ends with the seat that was given, or with none where it was refused or the screen left meanwhile. */
  const sendSeat = async (passenger: CheckinPassenger, others: readonly CheckinPassenger[]) => {
    if (isUnderWay.current || wasLeft() || !reservation || !flight) return null;
    isUnderWay.current = true;
    setSending(true);
    const first = whoGoesFirst(passenger, others);
    const { passengerId, lastName = '' } = first;
    const seat = seatOf(first);
    const checkinPassengers = [{ lastName, passengerId, seatCodeNew: seat }];
    const segmentList = [{ segment: getFlightSeatsParams(flight), checkinPassengers }];
    const result = await dispatch(selectSeatData(reservation.pnr ?? '', { segmentList }));
    const status = result.success ? 200 : (result.data?.status ?? 0);
    const isServerDown = status >= 500 && status <= 503;
    const isLost = (status === 0 || status > 503) && !getNetworkError(getState());
    const isGiven = result.success || (isLost && !wasLeft() && (await wasGiven(passengerId, seat)));
    isUnderWay.current = false;
    setSending(false);
    if (isGiven && !wasLeft()) return { passengerId, seat };
    if (isGiven) holdLateSeat(passengerId, seat);
    // The app's own error screens tell of a server or a connection that is down: the seat may still be free.
    else if (!wasLeft() && !isServerDown && !getNetworkError(getState())) setErrorSettingSeat(true);
    return null;
  };

  return { isSending, errorSettingSeat, sendSeat };
}
