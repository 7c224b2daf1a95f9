import { dialogFor } from './dialogs';
import { getMinutesFromErrorMessage, getRefusal } from './securityRules';

const rule = 'loyalty.security-rule-service.rule-applied';
const unverified = { showVerificationModal: true };
const newPassword = { showPasswordResetModal: true, showPasswordResetWithoutEmailModal: false };

test.each([
  [
    `${rule}.OTP.123.ana***@mail.example.com`,
    {
      showAuthenticationModal: true,
      authenticationModalEmail: 'ana***@mail.example.com',
      userNumber: '123',
    },
  ],
  [`${rule}.OTP.123`, { showMissingEmailModal: true }],
  [`${rule}.OTP.123.ana@example`, null],
  [`${rule}.login-blocked`, { blockedAccount: true }],
  [`${rule}.login-blocked.now`, null],
  [`${rule}.reset-password.ana@example.com`, newPassword],
  [`${rule}.reset-password`, newPassword],
  [
    'loyalty.login.user.blocked.for.45.minutes',
    { showAccountLockedModal: true, accountLockedTimeLeft: '45 minutos.' },
  ],
  [
    `${rule}.validate-identity.ana@example.com`,
    { ...unverified, verificationModalEmail: 'ana@example.com', showVerificationWithoutEmailModal: false },
  ],
  [
    `${rule}.validate-identity.ana***@example.com`,
    { ...unverified, verificationModalEmail: '', showVerificationWithoutEmailModal: true },
  ],
  ['loyalty-login-user-blocked-for-45.minutes', null],
  ['', null],
])('"%s" has its dialog', (refusal, dialog) => {
  expect(dialogFor(refusal, false)).toEqual(dialog);
});

test('only the other platform asks members without an e-mail address to write for a new password', () => {
  const withoutEmail = { ...newPassword, showPasswordResetWithoutEmailModal: true };
  expect(dialogFor(`${rule}.reset-password`, true)).toEqual(withoutEmail);
  expect(dialogFor(`${rule}.reset-password.ana@example.com`, true)).toEqual(newPassword);
});

test.each([
  ['0', '0 minutos.'],
  ['59', '59 minutos.'],
  ['60', '1 horas.'],
  ['90', '1 horas y 30 minutos.'],
  ['120', '2 horas.'],
  ['xxx', '2 horas.'],
])('locked for %s minutes reads "%s"', (minutes, text) => {
  expect(getMinutesFromErrorMessage(`loyalty.login.user.blocked.for.${minutes}.minutes`)).toBe(text);
});

test('each platform says in its own place why it refused', () => {
  const data = { baseMetadata: { warnMessages: ['warning'] } };
  expect(getRefusal({ data }, false)).toBe('warning');
  expect(getRefusal({ error: { description: ['failure'] } }, true)).toBe('failure');
  expect(getRefusal({ error: { description: ['failure'] } }, false)).toBe('');
  expect(getRefusal({ data: { baseMetadata: { warnMessages: [] } } }, false)).toBe('');
});
