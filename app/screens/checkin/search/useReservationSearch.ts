import { useRoute } from '@react-navigation/native';
import { useDispatch, useStore } from 'react-redux';
import { getNetworkError, getServerError } from '@/api/failures';
import { useFeatures } from '@/components/FeatureFlags';
import { NameEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { getFirstPassengers, type ReservationItinerary } from '@/helpers/checkin/reservation';
import {
  addAnalyticsCheckinData,
  clearAnalyticsData,
  fetchBookingForAnalytics,
  isFetchingAnalytics,
} from '@/store/analytics';
import {
  getReservationItinerary,
  isFetchingReservationItinenary,
} from '@/store/postbooking/checkin/reservationItinerary';
import { resetFlightSeats } from '@/store/postbooking/checkin/seatsMap';
import { resetPassengers } from '@/store/postbooking/checkin/setPassengers';
import {
  getLoyaltyMemberCode,
  getLoyaltyMemberEmail,
  getLoyaltyMemberTier,
} from '@/store/postbooking/loyalty/member';
import type { AppDispatch, RootState } from '@/store/types';
import { pressed } from '../analytics';
import { isDoneBefore, keepTrip } from '../doneBefore';
import { useCheckInMachineContext } from '../machine/service';
import type { SearchValues } from './CheckIn';
import { goesOnInWeb, isMarketOff, openWebCheckIn } from './webCheckIn';

/** Looks a reservation up, and sends the traveller on: in the app, in the web check-in, or nowhere. */
export function useReservationSearch(showFailure: () => void) {
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const { name: screen } = useRoute();
  const features = useFeatures();
  const { machineService, wasLeft, goNext, goError } = useCheckInMachineContext();

  /** What analytics is told of the trip during the whole check-in. */
  const rememberTrip = async (reservation: ReservationItinerary) => {
    const { pnr = '', lastName = '' } = reservation;
    const booking = await dispatch(fetchBookingForAnalytics(pnr, lastName));
    const state = getState();
    const trip = {
      reservation,
      loyaltyMember: {
        email: getLoyaltyMemberEmail(state),
        membershipCode: getLoyaltyMemberCode(state),
        tier: getLoyaltyMemberTier(state),
      },
      booking: booking.success ? booking.data : undefined,
    };
    return () => {
      dispatch(addAnalyticsCheckinData(trip));
      trackEventAnalytics(NameEvent.CHECK_IN, pressed, trip);
    };
  };

  return async (values: SearchValues) => {
    const isSearching = isFetchingReservationItinenary(getState()) || isFetchingAnalytics(getState());
    if (isSearching || wasLeft()) return;
    const pnr = values.pnr.toUpperCase();
    const lastName = values.lastName.toUpperCase().trim();

    dispatch(clearAnalyticsData());
    trackEventAnalytics(NameEvent.CHECK_IN_SEARCH, pressed);
    const found = await dispatch(getReservationItinerary({ pnr, lastName, screen }));
    if (wasLeft()) return;

    if (found.status === 'success') {
      const tellTrip = await rememberTrip(found.data);
      if (wasLeft()) return;
      tellTrip();
      dispatch(resetPassengers());
      dispatch(resetFlightSeats());
      machineService.send({ type: 'SET_RESERVATION', reservation: found });
      if (isMarketOff(found.data.market, features)) {
        trackEventAnalytics(NameEvent.CHECK_IN_REDIRECT, pressed);
        openWebCheckIn(pnr, lastName);
        return;
      }
      const passengers = getFirstPassengers(found.data.object) ?? [];
      if (passengers.some(({ alreadyCheckin }) => alreadyCheckin)) keepTrip(pnr, lastName);
      machineService.send({ type: 'SET_PASSENGERS', passengers });
      goNext();
      return;
    }

    if (isDoneBefore(getState().reservationItinerary.error)) keepTrip(pnr, lastName);
    goError(found.error);
    if (goesOnInWeb(found)) {
      openWebCheckIn(pnr, lastName);
      trackEventAnalytics(NameEvent.CHECK_IN_REDIRECT, pressed);
      return;
    }
    trackEventAnalytics(NameEvent.CHECK_IN_MISS, pressed);
    // A server or a connection that is down has a screen of its own.
    if (!getServerError(getState()) && !getNetworkError(getState())) showFailure();
  };
}
