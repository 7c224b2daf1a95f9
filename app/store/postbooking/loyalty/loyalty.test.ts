import { api, setHeaders } from '@/api/client';
import { getTokenValue, setToken } from '@/api/token';
import { addAnalyticsCheckoutData, getAnalyticsCheckoutFlow } from '@/store/analytics';
import { lastRequest, startInTest } from '@/store/startInTest';
import { setFaults } from '../../../../sandbox/faults';
import { memberPassword } from '../../../../sandbox/world/members';
import {
  fetchResendVerificationEmailLoyvex,
  getResendVerificationOtpError,
  getSuccessValidateIdentityOtp,
  getValidateIdentityOtpError,
  resendVerification,
  validateIdentityOtp,
} from './identity';
import {
  fetchLoyaltyLoginMiles,
  getLoyaltyLoginMilesAccountBalance,
  getLoyaltyLoginMilesData,
  getLoyaltyLoginMilesError,
  getLoyaltyLoginMilesIsLogged,
  getLoyaltyLoginMilesMilesToCredit,
  getLoyaltyLoginMilesToken,
  getLoyaltyLoginMilesWarnMessages,
} from './login';
import { fetchLoyaltyMember, getLoyaltyMemberName } from './member';
import { endMemberSession } from './session';

const { store, read: select } = startInTest();

afterEach(() => setFaults([]));

const off = { login_comarch: false };
const on = { login_comarch: true };
const common = () => api.defaults.headers.common as Record<string, string>;

async function signIn(number: string) {
  await store.dispatch(fetchLoyaltyLoginMiles(number, memberPassword, null, off));
  const token = select(getLoyaltyLoginMilesToken) ?? '';
  if (token) {
    await store.dispatch(setToken(token));
    await store.dispatch(fetchLoyaltyMember(number, token));
  }
  return token;
}

test('a member passes the identity check, signs in, and after signing out nothing goes out in their name', async () => {
  const number = '20000001';
  await signIn(number);
  expect(select(getLoyaltyLoginMilesIsLogged)).toBe(false);
  expect(select(getLoyaltyLoginMilesWarnMessages)).toEqual([
    'loyalty.security-rule-service.rule-applied.OTP.20000001.tom***@example.com',
  ]);

  await store.dispatch(validateIdentityOtp(`${number}-OTP`, '000000'));
  expect(select(getValidateIdentityOtpError)).toBe('identity-validation-service-OTP.token.not-found');
  await store.dispatch(validateIdentityOtp(`${number}-OTP`, '111111'));
  expect(select(getValidateIdentityOtpError)).toBe('identity-validation-service-OTP.time-exceeded');
  await store.dispatch(resendVerification(number));
  expect(select(getResendVerificationOtpError)).toBeUndefined();
  await store.dispatch(validateIdentityOtp(`${number}-OTP`, '246810'));
  expect(select(getSuccessValidateIdentityOtp)).toBe(true);

  const memberToken = await signIn(number);
  expect(select(getLoyaltyMemberName)).toBe('Tomás Rivas');
  expect(common()).toEqual({ Authorization: `Bearer ${memberToken}`, 'X-CHANNEL-ID': 'MOBILE_QY' });
  setHeaders({ common: { ...common(), 'X-User': number, 'X-Booking-Session': 'Bearer a.b.c' } });

  await store.dispatch(endMemberSession());
  expect(select(getLoyaltyLoginMilesIsLogged)).toBe(false);
  expect(select(getLoyaltyMemberName)).toBe('');
  expect(select(getSuccessValidateIdentityOtp)).toBe(false);
  expect(select(getTokenValue)).toMatch(/^client-/);
  expect(common()).toEqual({
    Authorization: `Bearer ${select(getTokenValue)}`,
    'X-CHANNEL-ID': 'MOBILE_QY',
    'X-Booking-Session': 'Bearer a.b.c',
  });
});

test('signing out without a connection drops the token too, and the next request fetches a new one', async () => {
  const memberToken = await signIn('10000001');
  setFaults([{ path: '/v1/auth/token', status: 0 }]);
  await store.dispatch(endMemberSession());
  expect(JSON.stringify([common(), select(getTokenValue)])).not.toContain(memberToken);

  setFaults([{ path: '/v3/loyalty/accounts', status: 401, times: 1 }]);
  await store.dispatch(fetchResendVerificationEmailLoyvex('10000001'));
  expect(common().Authorization).toMatch(/^Bearer client-/);
});

test('nothing waits for the new token to stop naming the member', async () => {
  const memberToken = await signIn('10000001');
  store.dispatch(addAnalyticsCheckoutData({ loyaltyMember: { membershipCode: '10000001' } } as never));
  setFaults([{ path: '/v1/auth/token', delay: 50 }]);
  const signingOut = store.dispatch(endMemberSession());
  await store.dispatch(fetchResendVerificationEmailLoyvex('10000001'));
  expect(JSON.stringify([common(), lastRequest.headers, select(getTokenValue)])).not.toContain(memberToken);
  expect(select(getAnalyticsCheckoutFlow)?.loyaltyMember).toBeNull();
  await signingOut;
  expect(common().Authorization).toMatch(/^Bearer client-/);
});

test('whoever signs in while another one is being signed out stays signed in', async () => {
  await signIn('10000001');
  setFaults([{ path: '/v1/auth/token', delay: 50 }]);
  const signingOut = store.dispatch(endMemberSession());
  const token = await signIn('10000002');
  await signingOut;
  expect(common().Authorization).toBe(`Bearer ${token}`);
  await store.dispatch(endMemberSession());
});

const rule = 'loyalty.security-rule-service.rule-applied';
test.each([
  ['20000002', `${rule}.OTP.20000002`],
  ['20000003', `${rule}.login-blocked`],
  ['20000004', `${rule}.reset-password.carla.luna@example.com`],
  ['20000005', `${rule}.reset-password`],
  ['20000006', 'loyalty.login.user.blocked.for.90.minutes'],
  ['20000007', `${rule}.validate-identity.julia.rios@example.com`],
  ['20000008', `${rule}.validate-identity`],
  ['nobody', 'loyalty.login.user.invalid-credentials'],
])('the sign-in of %s is refused on either platform', async (number, message) => {
  await store.dispatch(fetchLoyaltyLoginMiles(number, memberPassword, null, off));
  expect(select(getLoyaltyLoginMilesWarnMessages)).toEqual([message]);
  expect(select(getLoyaltyLoginMilesIsLogged)).toBe(false);

  await store.dispatch(fetchLoyaltyLoginMiles(number, memberPassword, null, on));
  expect(select(getLoyaltyLoginMilesError)?.description).toEqual([message]);
  expect(select(getLoyaltyLoginMilesData)).toBeNull();
});

test('no miles are a known amount', async () => {
  await signIn('10000005');
  expect(select(getLoyaltyLoginMilesMilesToCredit)).toBe('0');
  expect(select(getLoyaltyLoginMilesAccountBalance)).toBe('0');
});

test.each([
  ['a search', ['shop-1', 'ABCDEF', 'Paz'], { shoppingId: 'shop-1' }],
  ['a booking', [null, 'ABCDEF', 'Paz'], { reservationCode: 'ABCDEF', lastName: 'Paz' }],
  ['a booking without a name', ['', 'ABCDEF', ''], { reservationCode: 'ABCDEF' }],
])(
  'a sign-in for %s sends only what belongs to it, and the password as hexadecimal text',
  async (_, given, sent) => {
    const post = jest.spyOn(api, 'post');
    const [shoppingId, reservationCode, lastName] = given;
    await store.dispatch(
      fetchLoyaltyLoginMiles('10000001', 'ñandú 12', shoppingId, on, reservationCode, lastName),
    );
    expect(post).toHaveBeenCalledWith('/v3/gds-loyalty/accounts/login', {
      username: '10000001',
      password: 'c3b1616e64c3ba203132',
      ...sent,
    });
    post.mockRestore();
  },
);

test('a typed code can not reach another address', async () => {
  const post = jest.spyOn(api, 'post');
  await store.dispatch(validateIdentityOtp('1/../2-OTP', '1&a=b'));
  await store.dispatch(fetchResendVerificationEmailLoyvex('ana.paz@example.com'));
  expect(post.mock.calls.map(([address]) => address)).toEqual([
    '/v3/loyalty/accounts/1%2F..%2F2-OTP/validateIdentityOtp?token=1%26a%3Db',
    'v3/loyalty/accounts/ana.paz@example.com/validateIdentity',
  ]);
  post.mockRestore();
});
