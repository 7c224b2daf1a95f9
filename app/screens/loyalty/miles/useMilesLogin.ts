import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { MilesLoginResponse } from '@/api/types/loyalty';
import { useFeatures } from '@/components/FeatureFlags';
import { FlowEvent, NameEvent, ParamsEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { addAnalyticsCheckoutData, getAnalyticsCheckoutFlow } from '@/store/analytics';
import {
  getSuccessValidateIdentityOtp,
  resetValidateIdentityOtp,
} from '@/store/postbooking/loyalty/identity';
import {
  clearLoyaltyLoginMilesOtp,
  setPasswordOtp,
  setUserNumberOtp,
} from '@/store/postbooking/loyalty/login';
import { fetchLoyaltyMember } from '@/store/postbooking/loyalty/member';
import * as searchResults from '@/store/shopping/searchResults';
import type { AppDispatch, AppThunk, RootState } from '@/store/types';
import {
  getEmailAndNumberFromErrorMessage,
  getRefusal,
  isOtpErrorWithoutEmail,
  isSecurityRule,
} from '../security/securityRules';
import { sendProfile, signIn } from '../signIn';
import { useChange } from '../useChange';
import type { LoginModalProps } from './LoginModal';
import type { MilesCredentials } from './LoyaltyLoginNew';

const isIdentityCheck = (refusal: string) =>
  getEmailAndNumberFromErrorMessage(refusal) !== null || isOtpErrorWithoutEmail(refusal);

const trackSuccess = (flow: string, record?: object | null) =>
  trackEventAnalytics(
    NameEvent.SHOW_LOGIN_SEARCH_WITH_MILES_SUCCESS,
    { [ParamsEvent.TYPE]: TypeEvent.UI_INTERACTION, [ParamsEvent.FLOW]: flow },
    record,
  );

/** What follows a sign-in, whether or not the dialog is still there. */
const followUp =
  ({ accessToken, passengersData }: MilesLoginResponse): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const number = passengersData?.[0]?.frequentFlyerInformation?.number;
    if (!accessToken || !number) return;
    const { data } = await dispatch(fetchLoyaltyMember(number, accessToken, { isQuiet: true }));
    if (!data) return;
    dispatch(sendProfile(data));
    const { email, membershipCode, tier } = data;
    const record = {
      ...getAnalyticsCheckoutFlow(getState()),
      loyaltyMember: { email, membershipCode, tier },
    };
    dispatch(addAnalyticsCheckoutData(record));
    trackSuccess(FlowEvent.BUY, record);
  };

/** The identity check that a dialog has come back for. Each flight of a list has a dialog: one is enough. */
let answeredCheck: unknown;

export function useMilesLogin({
  visible,
  hideModalShow,
  loginData,
  reservationCode,
  lastName,
}: LoginModalProps) {
  const dispatch = useDispatch<AppDispatch>();
  const store = useStore<RootState>();
  const features = useFeatures();
  // Screens below the one in front, and other tabs, have dialogs too: they stay out of it.
  const isInFront = useIsFocused();
  const [isShown, setShown] = useState(visible);
  const [isLoading, setLoading] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const [typed, setTyped] = useState<MilesCredentials>({ userNumber: '', password: '' });
  const refusal = useSelector((state: RootState) =>
    getRefusal(state.loyaltyLoginMiles, features.login_comarch),
  );
  const isConfirmed = useSelector(getSuccessValidateIdentityOtp);

  const close = () => {
    setShown(false);
    hideModalShow();
  };

  useChange(refusal, () => {
    if (!isInFront || !isIdentityCheck(refusal)) return;
    close();
    dispatch(clearLoyaltyLoginMilesOtp());
  });

  useChange(isConfirmed, () => {
    const check = store.getState().validateIdentityOtp;
    if (!isInFront || !isConfirmed || check === answeredCheck) return;
    answeredCheck = check;
    setShown(true);
  });

  const submit = async (values: MilesCredentials) => {
    Keyboard.dismiss();
    setTyped(values);
    setFailed(false);
    setLoading(true);
    dispatch(setUserNumberOtp(values.userNumber));
    dispatch(setPasswordOtp(values.password));
    const shoppingId = searchResults.getSearchMetadataShoppingId(store.getState());
    const signingIn = dispatch(signIn(values, features, { shoppingId, reservationCode, lastName }));
    dispatch(resetValidateIdentityOtp());
    const { answer, refusal: reason } = await signingIn;
    if (answer) {
      loginData(answer);
      dispatch(followUp(answer));
      trackSuccess(FlowEvent.MILES_EXCHANGE);
      close();
      return;
    }
    setLoading(false);
    if (isSecurityRule(reason)) close();
    else setFailed(!isIdentityCheck(reason));
  };

  return {
    isShown: isShown && isInFront,
    isLoading,
    hasFailed,
    canClose: !isConfirmed,
    typed,
    submit,
    close,
  };
}
