import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { getNetworkError, getServerError } from '@/api/failures';
import { useFeatures } from '@/components/FeatureFlags';
import { FlowEvent, NameEvent, ParamsEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import type { AppDispatch, RootState } from '@/store/types';
import { useSecurityDialogs } from '../security/useSecurityDialogs';
import { signIn } from '../signIn';
import { type Credentials, keepCredentials, readCredentials } from './credentials';

/** `showError` says that something was typed wrong: the answer to every refusal without a dialog of its own. */
export function useLoyaltyLogin(showError: () => void) {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const features = useFeatures();
  const { explain, ...security } = useSecurityDialogs();
  /** What was remembered, then what was typed last; nothing while the phone is still being asked. */
  const [credentials, setCredentials] = useState<Credentials>();

  useEffect(() => {
    readCredentials().then(setCredentials);
  }, []);

  const enter = async (typed: Credentials) => {
    const { answer, refusal } = await dispatch(signIn(typed, features));
    if (refusal && !explain(refusal)) showError();
    // A server or a connection that is down has a screen of its own.
    const isTold = refusal || getServerError(getState()) || getNetworkError(getState());
    if (!answer?.accessToken && !isTold && navigation.isFocused()) navigation.navigate('ServerError');
  };

  const onFormSubmit = async (typed: Credentials) => {
    Keyboard.dismiss();
    setCredentials(typed);
    enter(typed);
    try {
      await keepCredentials(typed);
    } catch {
      return;
    }
    trackEventAnalytics(NameEvent.LOGIN, {
      [ParamsEvent.TYPE]: TypeEvent.UI_INTERACTION,
      [ParamsEvent.FLOW]: FlowEvent.LOYVEX,
    });
  };

  return { credentials, onFormSubmit, security };
}
