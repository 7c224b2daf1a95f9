import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { tabsAround } from '@/components/navigation/tabsAround';
import { noop } from '@/helpers/noop';
import { onForeground } from '@/platform/appState';
import { ifConnected } from '@/platform/network';
import { getItem, setItem } from '@/platform/storage';
import { resetParams } from '@/store/postbooking/checkin/bookingsToCheckinParams';
import { clearPushNotificationId } from '@/store/postbooking/deeplink';
import { getCodeFirebase } from '@/store/postbooking/device';
import { pushNotificationData } from '@/store/postbooking/inbox';
import { resetSearchFilters } from '@/store/shopping/searchFilters';
import type { AppDispatch } from '@/store/types';

const myBookings = '@tovi/my-bookings';
const deviceId = '@tovi/deviceId';

/** Whether a purchase may still be under way in another tab: home is drawn anew when one of them leads there. */
const isTabOpen = (navigation: NavigationProp<ParamListBase>, name: 'SearchFlights' | 'MyBookings') =>
  Boolean(tabsAround(navigation)?.routes.find((route) => route.name === name)?.state);

/** What the first screen does besides being there. Gives the stored trips, as text. */
export function useHome(): string | null {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const dispatch = useDispatch<AppDispatch>();
  const deviceCode = useSelector(getCodeFirebase);
  const [bookings, setBookings] = useState<string | null>(null);

  useEffect(() => {
    getItem(myBookings).then(setBookings, noop);
    // Whoever is home starts afresh: nothing is left of the last search, booking or message, unless it is still open.
    if (!isTabOpen(navigation, 'SearchFlights')) dispatch(resetSearchFilters());
    if (!isTabOpen(navigation, 'MyBookings')) dispatch(resetParams());
    dispatch(clearPushNotificationId());

    return onForeground(() =>
      ifConnected(async () => dispatch(pushNotificationData(await getItem(deviceId)))),
    );
  }, [dispatch, navigation]);

  useEffect(() => {
    if (deviceCode) setItem(deviceId, deviceCode).catch(noop);
  }, [deviceCode]);

  return bookings;
}
