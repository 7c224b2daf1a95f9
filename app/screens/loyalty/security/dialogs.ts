import {
  getEmailAndNumberFromErrorMessage,
  getEmailFromResetPasswordErrorMessage,
  getEmailFromValidateIdentityErrorMessage,
  getMinutesFromErrorMessage,
  isOtpErrorWithoutEmail,
  LoyvexAccountValidationErrors,
} from './securityRules';

/** The dialogs that answer a refused sign-in. Closing one leaves its texts: it is still fading. */
export interface SecurityDialogsState {
  showAuthenticationModal: boolean;
  authenticationModalEmail: string;
  /** The member's, as the refusal names it. */
  userNumber: string;
  showMissingEmailModal: boolean;
  blockedAccount: boolean;
  showPasswordResetModal: boolean;
  showPasswordResetWithoutEmailModal: boolean;
  showAccountLockedModal: boolean;
  accountLockedTimeLeft: string;
  showVerificationModal: boolean;
  verificationModalEmail: string;
  showVerificationWithoutEmailModal: boolean;
}

export const noDialogs: SecurityDialogsState = {
  showAuthenticationModal: false,
  authenticationModalEmail: '',
  userNumber: '',
  showMissingEmailModal: false,
  blockedAccount: false,
  showPasswordResetModal: false,
  showPasswordResetWithoutEmailModal: false,
  showAccountLockedModal: false,
  accountLockedTimeLeft: '',
  showVerificationModal: false,
  verificationModalEmail: '',
  showVerificationWithoutEmailModal: false,
};

const { accountBlockedPartial, blockedAccount, resetPassword, validationRequiredPartial } =
  LoyvexAccountValidationErrors;

/** The dialog for a refusal, the first that fits; none for one that is no security rule's. */
export function dialogFor(refusal: string, isComarch: boolean): Partial<SecurityDialogsState> | null {
  const identity = getEmailAndNumberFromErrorMessage(refusal);
  if (identity) {
    return {
      showAuthenticationModal: true,
      authenticationModalEmail: identity.email,
      userNumber: identity.number,
    };
  }
  if (isOtpErrorWithoutEmail(refusal)) return { showMissingEmailModal: true };
  if (refusal === blockedAccount) return { blockedAccount: true };
  if (refusal.includes(resetPassword)) {
    const withoutEmail = isComarch && !getEmailFromResetPasswordErrorMessage(refusal);
    return { showPasswordResetModal: true, showPasswordResetWithoutEmailModal: withoutEmail };
  }
  if (refusal.includes(accountBlockedPartial)) {
    return { showAccountLockedModal: true, accountLockedTimeLeft: getMinutesFromErrorMessage(refusal) };
  }
  if (refusal.includes(validationRequiredPartial)) {
    const email = getEmailFromValidateIdentityErrorMessage(refusal);
    return {
      showVerificationModal: true,
      verificationModalEmail: email ?? '',
      showVerificationWithoutEmailModal: !email,
    };
  }
  return null;
}
