import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { NameEvent, ParamsEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { useChange } from '@/screens/loyalty/useChange';
import { getLoyaltyLoginMilesNumber, getLoyaltyLoginMilesToken } from '@/store/postbooking/loyalty/login';
import { getLoyaltyMemberCode } from '@/store/postbooking/loyalty/member';
import { getAncillariesSummary } from '@/store/shopping/ancillaries/generationSelectors';
import { fetchAncillaries, fetchAncillariesWithMiles } from '@/store/shopping/ancillaries/offers';
import { openExtrasOf } from '@/store/shopping/ancillaries/trip';
import { fetchAncillariesRules } from '@/store/shopping/rules/ancillariesRules';
import type { AppDispatch, RootState } from '@/store/types';
import type { ExtrasTrip } from './extrasTrip';

/** Loads what a trip is offered when the screen opens: in money, and for a member in miles too. */
export function useExtrasOffer(trip: ExtrasTrip, flow: string) {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const [hasFailed, setFailed] = useState(false);
  /** The session in whose name the offer in miles was asked for. */
  const offeredTo = useRef<string>(undefined);

  const fetchInMiles = async () => {
    const token = getLoyaltyLoginMilesToken(getState());
    if (trip.isCheckout || !token || offeredTo.current === token || !navigation.isFocused()) return;
    offeredTo.current = token;
    const code = getLoyaltyMemberCode(getState()) ?? getLoyaltyLoginMilesNumber(getState());
    const { success } = await dispatch(fetchAncillariesWithMiles(trip.id, token, code));
    // The next press on the switch asks again.
    if (!success) offeredTo.current = undefined;
  };

  const load = async () => {
    setFailed(false);
    offeredTo.current = undefined;
    dispatch(openExtrasOf(trip.isCheckout ? null : trip.id.reservationCode));
    dispatch(fetchAncillariesRules(trip.routes, true));
    // What was sent is part of the purchase's price: a new offer would make the store forget it.
    const isSent = trip.isCheckout && getAncillariesSummary(getState());
    const { success } = isSent ? { success: true } : await dispatch(fetchAncillaries(trip.id));
    setFailed(!success);
    if (success) fetchInMiles();
  };

  const isOpen = useRef(false);
  const open = useRef(() => {});
  open.current = () => {
    if (!isOpen.current) {
      isOpen.current = true;
      const record = { [ParamsEvent.TYPE]: TypeEvent.SCREEN_VIEW, [ParamsEvent.FLOW]: flow };
      load().then(() => trackEventAnalytics(NameEvent.BOOKING_ANCILLARIES, record));
      return;
    }
    fetchInMiles();
  };
  useFocusEffect(useCallback(() => open.current(), []));

  // The dialog of a sign-in reads the member, and with that replaces the headers that the offer sets.
  useChange(
    useSelector((state: RootState) => state.loyaltyMember),
    ({ isFetching }) => {
      if (!isFetching) fetchInMiles();
    },
  );

  return { hasFailed, retry: load, fetchInMiles };
}
