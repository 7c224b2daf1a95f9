import { useRef, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import type { CheckinFlight, ConfirmedPassenger } from '@/api/types/checkin';
import { NameEvent, ParamsEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { generateLegsData } from '@/helpers/checkin/confirmation';
import { parseReservationAfterCheckinResponse } from '@/helpers/checkin/reservation';
import { getAnalyticsCheckinFlow, getAnalyticsData } from '@/store/analytics';
import { fetchBooking } from '@/store/postbooking/booking/slice';
import { getBoardingPass } from '@/store/postbooking/checkin/boardingPass';
import { addParams } from '@/store/postbooking/checkin/bookingsToCheckinParams';
import { CheckinResponseStatus, sendCheckinData } from '@/store/postbooking/checkin/checkinItinerary';
import { fetchReservationAfterCheckin } from '@/store/postbooking/checkin/reservationAfterCheckin';
import type { AppDispatch, RootState } from '@/store/types';
import { pressed } from '../analytics';
import { isDoneBefore, keepTrip } from '../doneBefore';
import { useCheckInMachineContext } from '../machine/service';

const screen = 'ConfirmSelectionScreen';

/** Everyone is checked in, and some boarding passes are missing. */
const partlyDone = 'CHECKIN PARTIALLY DONE';

/** The last step: checks everyone in, and keeps the trip on the phone. */
export function useConfirmation(flightItinerary: CheckinFlight[][]) {
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const { machineService, wasLeft, goNext, goError } = useCheckInMachineContext();
  const isUnderWay = useRef(false);
  const [isConfirming, setIsConfirming] = useState(false);

  /** Without another reason it is not known whether the airline did it: the reservation knows. */
  const wereCheckedIn = async (pnr: string, lastName: string, sent: readonly ConfirmedPassenger[]) => {
    const reason = getState().checkinItinerary.error;
    if (reason?.length && !isDoneBefore(reason)) return false;
    const now = await dispatch(fetchReservationAfterCheckin(pnr, lastName, screen));
    if (now.status !== 'success') return false;
    const passengers = parseReservationAfterCheckinResponse(now.data)?.flat(2) ?? [];
    return sent.every(({ passengerId }) =>
      passengers.some((passenger) => passenger.passengerId === passengerId && passenger.alreadyCheckin),
    );
  };

  const checkIn = async () => {
    const { reservationData, passengersProcessed } = machineService.getSnapshot().context;
    const { pnr = '', lastName = '' } = reservationData?.data ?? {};
    // The booking that is loaded at the end replaces the record.
    const told = getAnalyticsData(getState());
    const tellSuccess = () =>
      trackEventAnalytics(
        NameEvent.CHECK_IN_SUCCESS,
        {
          ...pressed,
          [ParamsEvent.CANT_PASSENGERS]: told?.passengerCheckIn,
          [ParamsEvent.PRODUCT]: told?.route,
        },
        getAnalyticsCheckinFlow(getState()),
      );

    const legs = generateLegsData(flightItinerary, passengersProcessed) ?? [];
    const passengers = legs
      .flatMap(({ segmentList }) => segmentList)
      .flatMap((flight) => flight.checkinPassengers);
    // Where a partner flies all the way there is nobody to check in, and no success to tell of.
    if (passengers.length === 0) {
      goError(undefined, 'confirmSelection');
      return;
    }
    const result = await dispatch(sendCheckinData({ pnr, legs, screen }));
    const isDone =
      result.status === CheckinResponseStatus.SUCCESS || (await wereCheckedIn(pnr, lastName, passengers));
    if (isDone || isDoneBefore(getState().checkinItinerary.error)) await keepTrip(pnr, lastName);
    if (!isDone) {
      if (result.error === partlyDone) tellSuccess();
      goError(result.error);
      return;
    }

    if (!wasLeft()) {
      dispatch(addParams({ pnr, lastName }));
      // Only the page that follows needs it.
      dispatch(fetchBooking(pnr, lastName, { isQuiet: true }));
      await dispatch(getBoardingPass({ pnr, lastName, screen }));
    }
    tellSuccess();
    goNext();
  };

  const onSubmit = async () => {
    if (isUnderWay.current || wasLeft()) return;
    isUnderWay.current = true;
    setIsConfirming(true);
    await checkIn();
    isUnderWay.current = false;
    setIsConfirming(false);
  };

  return { isConfirming, onSubmit };
}
