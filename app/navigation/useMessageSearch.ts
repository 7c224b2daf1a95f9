import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { clientReady } from '@/api/client';
import { getTokenValue } from '@/api/token';
import type { PushNotificationPayload } from '@/api/types/device';
import { sendNotificationData } from '@/store/postbooking/deeplink';
import { pushNotificationTypes } from '@/store/postbooking/inbox';
import type { AppDispatch } from '@/store/types';

/**
 * Fills the search box from the message that opened the tab: once for each message, as soon as there is a
 * token. A token that only changes starts nothing, or the search would take the traveller out of a checkout.
 */
export function useMessageSearch(message?: PushNotificationPayload) {
  const dispatch = useDispatch<AppDispatch>();
  const hasToken = Boolean(useSelector(getTokenValue));
  const done = useRef<{ message?: PushNotificationPayload }>(null);

  useEffect(() => {
    if (!hasToken || (done.current && done.current.message === message)) return;
    done.current = { message };
    if (message?.notificationType === pushNotificationTypes.GENERAL) return;
    // The first token comes a moment before the client.
    clientReady.then(() => dispatch(sendNotificationData(message)));
  }, [hasToken, message, dispatch]);
}
