import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useFeatures } from '@/components/FeatureFlags';
import { getSuccessValidateIdentityOtp } from '@/store/postbooking/loyalty/identity';
import { useChange } from '../useChange';
import { dialogFor, noDialogs, type SecurityDialogsState } from './dialogs';

type Flag = {
  [Name in keyof SecurityDialogsState]: SecurityDialogsState[Name] extends boolean ? Name : never;
}[keyof SecurityDialogsState];

/** For a screen on which a member signs in: `SecurityDialogs` draws what this keeps. */
export function useSecurityDialogs() {
  const { login_comarch: isComarch } = useFeatures();
  const [dialogs, setDialogs] = useState(noDialogs);

  const close = (flag: Flag) => setDialogs((open) => ({ ...open, [flag]: false }));

  /** Answers a refusal with its dialog. False when it has none. */
  const explain = (refusal: string): boolean => {
    const dialog = dialogFor(refusal, isComarch);
    if (dialog) setDialogs({ ...noDialogs, ...dialog });
    return Boolean(dialog);
  };

  useChange(useSelector(getSuccessValidateIdentityOtp), (isConfirmed) => {
    if (isConfirmed) close('showAuthenticationModal');
  });

  return { dialogs, explain, close };
}
