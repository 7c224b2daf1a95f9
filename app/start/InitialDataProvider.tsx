import { type ReactNode, useEffect } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { getVersion, localeCodes } from '@/config/buildConfig';
import { isEmpty } from '@/helpers/isEmpty';
import { hideSplash } from '@/platform/splash';
import { getItem } from '@/platform/storage';
import { fetchPromotions } from '@/store/home/promotions';
import { trackUserActivity } from '@/store/home/userReviewApp';
import { getCheckInErrors as selectCheckInErrors } from '@/store/postbooking/checkin/checkInErrorSelectors';
import { getCheckInErrors } from '@/store/postbooking/checkin/checkInErrors';
import { fetchProhibitedItems } from '@/store/postbooking/checkin/prohibitedItems';
import { pushNotificationData } from '@/store/postbooking/inbox';
import { fetchAirlines, getAirlines } from '@/store/shopping/catalogs/airlines';
import { fetchAirports, getAirports } from '@/store/shopping/catalogs/airports';
import { fetchBrands, getBrands } from '@/store/shopping/catalogs/brands';
import { fetchCabins, getCabins } from '@/store/shopping/catalogs/cabins';
import { fetchCharges, getCharges } from '@/store/shopping/catalogs/charges';
import { fetchCountries, getCountries } from '@/store/shopping/catalogs/countries';
import { fetchDocumentTypes, getDocumentTypes } from '@/store/shopping/catalogs/documentTypes';
import { fetchPassengerTypes, getPassengerTypes } from '@/store/shopping/catalogs/passengerTypes';
import { fetchPaymentMethods, getPaymentMethods } from '@/store/shopping/catalogs/paymentMethods';
import {
  fetchSpecialServiceRequests,
  getSpecialServiceRequests,
} from '@/store/shopping/catalogs/specialServiceRequests';
import {
  fetchSearchBoxRules,
  getMinPassengersByType,
  getSearchBoxRules,
} from '@/store/shopping/rules/searchBoxRules';
import { setSelectedPassengers } from '@/store/shopping/searchFilters';
import type { AppDispatch, AppStore, AppThunk, RootState } from '@/store/types';
import { setVersion } from '@/store/version';

/** In the order in which they are asked for; one that is there already is not asked for again. */
const catalogs: [(state: RootState) => unknown, () => AppThunk<Promise<unknown>>][] = [
  [getSearchBoxRules, fetchSearchBoxRules],
  [getAirlines, fetchAirlines],
  [getAirports, fetchAirports],
  [getBrands, fetchBrands],
  [getCabins, fetchCabins],
  [getCharges, fetchCharges],
  [getCountries, fetchCountries],
  [getDocumentTypes, fetchDocumentTypes],
  [getPassengerTypes, fetchPassengerTypes],
  [getPaymentMethods, fetchPaymentMethods],
  [getSpecialServiceRequests, fetchSpecialServiceRequests],
  [selectCheckInErrors, getCheckInErrors],
];

/** Loads what every screen counts on, then takes the launch picture away, whatever came of it. */
export async function fetchInitialData({ dispatch, getState }: AppStore & { dispatch: AppDispatch }) {
  try {
    const started: Promise<unknown>[] = [
      dispatch(fetchPromotions({ langcode: localeCodes.spanish })),
      dispatch(fetchProhibitedItems()),
    ];
    const state = getState();
    for (const [get, fetch] of catalogs) {
      if (isEmpty(get(state))) started.push(dispatch(fetch()));
    }
    dispatch(setVersion(getVersion()));
    dispatch(trackUserActivity());
    const deviceCode = await getItem('@tovi/deviceId').catch(() => null);
    started.push(dispatch(pushNotificationData(deviceCode)));
    await Promise.allSettled(started);
  } finally {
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
  const dispatch = useDispatch();
  const [adults, kids, infants] = useSelector(getMinPassengersByType);

  useEffect(() => {
    if (hasToken) fetchInitialData(store);
  }, [hasToken, store]);

  // The search box starts with the fewest passengers that the rules allow.
  useEffect(() => {
    dispatch(setSelectedPassengers(adults, kids, infants));
  }, [dispatch, adults, kids, infants]);

  return children;
}
