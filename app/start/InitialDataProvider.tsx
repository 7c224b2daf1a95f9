import { type ReactNode, useEffect, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { getNetworkError, getServerError } from '@/api/failures';
import { getVersion, localeCodes } from '@/config/buildConfig';
import { onForeground } from '@/platform/appState';
import { ifConnected } from '@/platform/network';
import { hideSplash } from '@/platform/splash';
import { getItem } from '@/platform/storage';
import { fetchMissingCatalogs } from '@/store/catalogs';
import { fetchPromotions } from '@/store/home/promotions';
import { trackUserActivity } from '@/store/home/userReviewApp';
import { fetchProhibitedItems } from '@/store/postbooking/checkin/prohibitedItems';
import { pushNotificationData } from '@/store/postbooking/inbox';
import { getMinPassengersByType } from '@/store/shopping/rules/searchBoxRules';
import { setSelectedPassengers } from '@/store/shopping/searchFilters';
import type { AppDispatch, AppStore, RootState } from '@/store/types';
import { setVersion } from '@/store/version';

/** The launch picture covers the first wait, but no endless one: the screens have loaders of their own. */
const longestPicture = 10_000;

/** Loads what every screen counts on, then takes the launch picture away, whatever came of it. */
export async function fetchInitialData({ dispatch }: { dispatch: AppDispatch }) {
  const picture = setTimeout(hideSplash, longestPicture);
  try {
    const started: Promise<unknown>[] = [
      dispatch(fetchPromotions({ langcode: localeCodes.spanish })),
      dispatch(fetchProhibitedItems()),
      dispatch(fetchMissingCatalogs()),
    ];
    dispatch(setVersion(getVersion()));
    dispatch(trackUserActivity());
    const deviceCode = await getItem('@tovi/deviceId').catch(() => null);
    started.push(dispatch(pushNotificationData(deviceCode)));
    await Promise.allSettled(started);
  } finally {
    clearTimeout(picture);
    hideSplash();
  }
}

interface Props {
  /** Turns true when the first request may go out. */
  hasToken: boolean;
  children: ReactNode;
}

export function InitialDataProvider({ hasToken, children }: Props) {
  const store = useStore() as AppStore;
  const dispatch = useDispatch<AppDispatch>();
  const [adults, kids, infants] = useSelector(getMinPassengersByType);

  useEffect(() => {
    if (!hasToken) return;
    fetchInitialData(store);
    // What was lost at the start is asked for again.
    return onForeground(() => ifConnected(() => dispatch(fetchMissingCatalogs())));
  }, [hasToken, store, dispatch]);

  const hasFailure = useSelector((state: RootState) => getServerError(state) || getNetworkError(state));
  const hadFailure = useRef(hasFailure);
  useEffect(() => {
    if (hasToken && hadFailure.current && !hasFailure) ifConnected(() => dispatch(fetchMissingCatalogs()));
    hadFailure.current = hasFailure;
  }, [hasToken, hasFailure, dispatch]);

  // The search box starts with the fewest passengers that the rules allow.
  useEffect(() => {
    dispatch(setSelectedPassengers(adults, kids, infants));
  }, [dispatch, adults, kids, infants]);

  return children;
}
