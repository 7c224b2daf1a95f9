import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useCallback, useEffect, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { NameEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { formatDateShort } from '@/helpers/dates';
import {
  ACTIVITY_DISPATCH,
  selectaHasRatedApp,
  selectHasCompletedPurchase,
  selectHashModalShown,
  selectLastActivityDate,
  selectUserActivity,
  THREE_WEEKS,
  updateModalState,
} from '@/store/home/userReviewApp';
import type { RootState } from '@/store/types';
import type { ReviewModalHandle } from './ReviewModal';

const afterStart = 3_000;
const afterPurchase = 4_000;

/** Whether this start of the app is one to ask at. */
function isTimeToAsk(state: RootState): boolean {
  if (selectaHasRatedApp(state) || selectHashModalShown(state)) return false;
  const day = new Date();
  day.setDate(day.getDate() - THREE_WEEKS);
  return (
    selectUserActivity(state) === ACTIVITY_DISPATCH ||
    selectLastActivityDate(state) === formatDateShort(day, true)
  );
}

/** Asks for a rating: early on, and after a purchase. Gives the place for the prompt that it opens. */
export function useReviewPrompt(): RefObject<ReviewModalHandle | null> {
  const modal = useRef<ReviewModalHandle>(null);
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const isFocused = useIsFocused();
  const hasBought = useSelector(
    (state: RootState) => selectHasCompletedPurchase(state) && !selectaHasRatedApp(state),
  );

  const showReviewModal = useCallback(() => {
    if (!modal.current) return;
    modal.current.showModal();
    trackEventAnalytics(NameEvent.USER_INITIATES_REVIEW);
    dispatch(updateModalState());
  }, [dispatch]);

  // Not over a check-in or a payment: whoever goes on at once is asked back at home.
  useEffect(() => {
    if (!isFocused || !isTimeToAsk(store.getState())) return;
    const timer = setTimeout(showReviewModal, afterStart);
    return () => clearTimeout(timer);
  }, [store, isFocused, showReviewModal]);

  // Whoever has just bought reads the confirmation first. An answer in the meantime takes the question back.
  useEffect(() => {
    if (!hasBought || !isFocused) return;
    const timer = setTimeout(showReviewModal, afterPurchase);
    return () => clearTimeout(timer);
  }, [hasBought, isFocused, showReviewModal]);

  return modal;
}
