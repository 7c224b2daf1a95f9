import type { ServerError } from '@/api/types/errors';
import type { MilesLoginResponse } from '@/api/types/loyalty';
import { translate } from '@/i18n/translate';

const rule = 'loyalty.security-rule-service.rule-applied';

/** What the programme answers when one of its security rules holds a sign-in back. */
export const LoyvexAccountValidationErrors = {
  accountBlocked: 'loyalty.login.user.blocked.for.xxx.minutes',
  accountBlockedPartial: 'loyalty.login.user.blocked.for',
  resetPassword: `${rule}.reset-password`,
  validationRequiredPartial: `${rule}.validate-identity`,
  blockedAccount: `${rule}.login-blocked`,
} as const;

/** What it answers to a one-time code that it doesn't take. */
export const OtpValidationErrors = {
  validationIdentity: 'identity-validation-service-OTP.token.not-found',
  expiredToken: 'identity-validation-service-OTP.time-exceeded',
} as const;

export const isSecurityRule = (message: string): boolean =>
  Object.values(LoyvexAccountValidationErrors).some((key) => message.includes(key));

/** Why a sign-in was refused: one platform says it in a good answer, the other in a failure. */
export function getRefusal(
  { data, error }: { data?: MilesLoginResponse | null; error?: ServerError | null },
  isComarch: boolean,
): string {
  const reasons =
    isComarch && Array.isArray(error?.description) ? error.description : data?.baseMetadata?.warnMessages;
  return reasons?.[0] ?? '';
}

const domain = '[A-Za-z0-9.-]+\\.[A-Za-z]{2,}';
const escaped = rule.replaceAll('.', '\\.');
const identityCheck = new RegExp(`${escaped}\\.OTP\\.(\\d+)\\.([\\w.*+-]+@${domain})`);
const identityCheckWithoutEmail = new RegExp(`^${escaped}\\.OTP\\.\\d+$`);
const newPassword = new RegExp(`${escaped}\\.reset-password\\.([\\w.%+-]+@${domain})`);
const unverified = new RegExp(`${escaped}\\.validate-identity\\.([\\w.%+-]+@${domain})`);

/** Whom the one-time code was sent to, and where. The address may be masked. */
export function getEmailAndNumberFromErrorMessage(
  message?: string | null,
): { number: string; email: string } | null {
  const [, number, email] = message?.match(identityCheck) ?? [];
  return number && email ? { number, email } : null;
}

export const isOtpErrorWithoutEmail = (message?: string | null): boolean =>
  identityCheckWithoutEmail.test(message ?? '');

export const getEmailFromResetPasswordErrorMessage = (message: string) => message.match(newPassword)?.[1];

export const getEmailFromValidateIdentityErrorMessage = (message: string) => message.match(unverified)?.[1];

/** How long an account stays locked, in words. */
export function getMinutesFromErrorMessage(message: string): string {
  const text = 'security-modal.account-locked';
  const found = message.match(/(\d+)\.minutes/)?.[1];
  if (!found) return translate(`${text}.hours`)(2);
  const minutes = Number(found);
  if (minutes < 60) return translate(`${text}.minutes`)(minutes);
  const hours = Math.floor(minutes / 60);
  return minutes % 60
    ? translate(`${text}.hours-minutes`)(hours, minutes % 60)
    : translate(`${text}.hours`)(hours);
}
