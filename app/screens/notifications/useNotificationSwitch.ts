import { useCallback, useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { NameEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { noop } from '@/helpers/noop';
import {
  getToken,
  requestUserPermission,
  subscribeToMainTopics,
  unsubscribeFromMainTopics,
} from '@/helpers/notificationPermission';
import { getItem, setItem } from '@/platform/storage';
import {
  fetchNotificationActivePut,
  fetchUploadTokenFirebase,
  getCodeFirebase,
} from '@/store/postbooking/device';
import type { AppDispatch } from '@/store/types';

const read = (key: string) => getItem(key).catch(() => null);
const enableNotification = '@tovi/enableNotification';
const { NOTIFICATION_PERMISSION_DISABLED: disabled, NOTIFICATION_PERMISSION_ENABLED: enabled } = NameEvent;

/** Whether this phone gets messages. It does only where the airline knows it, by its device code. */
export function useNotificationSwitch(onRefused: () => void) {
  const dispatch = useDispatch<AppDispatch>();
  const registered = useSelector(getCodeFirebase);
  const [isOn, setOn] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const code = useRef<string | null>(null);
  const isBusy = useRef(false);

  const show = useCallback(async () => {
    // The code of this start's registration may not be stored yet.
    code.current = registered || (await read('@tovi/deviceId')) || null;
    setOn(Boolean(code.current) && (await read(enableNotification)) === 'true');
  }, [registered]);

  useEffect(() => {
    show();
  }, [show]);

  const register = async () => {
    const token = await getToken();
    if (!token) return false;
    const { response } = await dispatch(fetchUploadTokenFirebase(token));
    if (!response?.data.code) {
      // The token alone has turned it on there.
      await setItem(enableNotification, 'false').catch(noop);
      return false;
    }
    code.current = response.data.code;
    subscribeToMainTopics();
    setOn(true);
    return true;
  };

  const change = async (on: boolean) => {
    const outcome = await dispatch(fetchNotificationActivePut(code.current, on));
    const isForgotten = outcome?.failure?.response?.status === 404;
    if (isForgotten && on) return register();
    if (outcome?.failure && !isForgotten) return false;

    setOn(on);
    const event = on ? enabled : disabled;
    await setItem(enableNotification, String(on)).catch(noop);
    setItem('@tovi/permissionNotificationStatus', event).catch(noop);
    trackEventAnalytics(event);
    if (on) subscribeToMainTopics();
    else unsubscribeFromMainTopics();
    return true;
  };

  const toggle = async () => {
    if (isBusy.current) return;
    isBusy.current = true;
    setFailed(false);
    try {
      if (await requestUserPermission()) setFailed(!(await (code.current ? change(!isOn) : register())));
      else onRefused();
    } catch {
      setFailed(true);
    }
    isBusy.current = false;
  };

  return { isOn, hasFailed, toggle };
}
