import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { ancillaryGroupCodes } from '@/config/ancillaries';
import { getBookingPassengerSegments } from '@/store/postbooking/booking/selectors';
import { fetchAncillariesRules } from '@/store/shopping/rules/ancillariesRules';
import type { AppDispatch, RootState } from '@/store/types';

/** Whether the partner's travel assistance is sold on the first flight of the booking: asked once it is there. */
export function useAssistanceOffer(isBookingThere: boolean): boolean {
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const [isOffered, setOffered] = useState(false);
  const wasAsked = useRef(false);

  const ask = useCallback(async () => {
    const segment = getBookingPassengerSegments(getState())[0]?.segment;
    if (!segment) return;
    const { response } = await dispatch(fetchAncillariesRules([segment]));
    const [rules] = Object.values(response?.data?.ancillaryRules ?? {});
    setOffered(rules?.ancillaries?.some(({ code }) => code === ancillaryGroupCodes.ASSIST_CARD) ?? false);
  }, [dispatch, getState]);

  // In front only: the extras above this screen have rules of their own in the same place.
  useFocusEffect(
    useCallback(() => {
      if (!isBookingThere || wasAsked.current) return;
      wasAsked.current = true;
      ask();
    }, [isBookingThere, ask]),
  );
  return isOffered;
}
