/*
 * Holds a fixed set of loyalty members and the sessions they open. `signIn` finds a member by
 * number or e-mail address, runs its checks in order, and answers either a message key as a string
 * or a session as an object, so callers tell failure from success by the type. The token it hands
 * out is the key by which `signedInMember` later recognises a request. Members are changed in
 * place: wrong passwords and identity checks are counted on the same objects that the sessions
 * point to.
 */
import type { LoyaltyMemberResponse, MilesLoginResponse } from '../../app/api/types/loyalty';
import type { SandboxRequest } from '../http';

/** What a security rule answers in place of a sign-in. */
const rule = (name: string) => `loyalty.security-rule-service.rule-applied.${name}`;

export interface Member extends LoyaltyMemberResponse {
  /** The message that holds every sign-in back. */
  refusal?: string;
  /** The identity check that a sign-in needs first, and whether it has been passed. */
  identity?: { message: string; isConfirmed: boolean; codesSent: number };
  /**
   * Wrong passwords since the last right one; `signIn` refuses the member once it reaches
   * `maximumAttempts`.
   */
  wrongPasswords: number;
}

export const memberPassword = 'volando1';

/**
 * Months past December carry into later years: 14 months from November end in January two years
 * on.
 */
const inMonths = (months: number) => {
  const date = new Date();
  date.setMonth(date.getMonth() + months);
  return date.toISOString().slice(0, 10);
};

function member(
  membershipCode: string,
  name: string,
  [tierCode, tier]: [string, string],
  points: number,
  held: Pick<Member, 'refusal' | 'identity'> = {},
): Member {
  const [firstName = '', lastName = ''] = name.split(' ');
  // Lower case because `findMember` lowers what the user typed before comparing. NFD splits an
  // accented letter into letter and mark, and the replacement drops the mark: `Lucía Fernández`
  // becomes `lucia.fernandez`.
  const plainName = `${firstName}.${lastName}`
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '');
  return {
    membershipCode,
    firstName,
    lastName,
    email: `${plainName}@example.com`,
    points,
    milesExpirationDate: inMonths(14),
    tierCode,
    tier,
    status: 'ACTIVE',
    birthDate: '1986-04-12',
    contactInformation: { address: 'Av. Corrientes 1234, Buenos Aires' },
    wrongPasswords: 0,
    ...held,
  };
}

const classic: [string, string] = ['G', 'Classic'];
/**
 * Builds a new object on each call. `signIn` resets it in place, so a shared one would mix up the
 * checks of two members.
 */
const identity = (message: string) => ({
  identity: { message: rule(message), isConfirmed: false, codesSent: 0 },
});

const members = [
  member('10000001', 'Lucía Fernández', classic, 12_500),
  member('10000002', 'Martín Quiroga', ['O', 'Gold'], 84_300),
  member('10000003', 'Sofía Aguirre', ['P', 'Platinum'], 215_000),
  member('10000004', 'Joaquín Benítez', ['D', 'Diamond'], 1_640_000),
  member('10000005', 'Elena Ibarra', classic, 0),
  member('20000001', 'Tomás Rivas', classic, 31_000, identity('OTP.20000001.tom***@example.com')),
  member('20000002', 'Ana Paz', classic, 8_000, identity('OTP.20000002')),
  member('20000003', 'Bruno Sosa', classic, 5_000, { refusal: rule('login-blocked') }),
  member('20000004', 'Carla Luna', classic, 5_000, {
    refusal: rule('reset-password.carla.luna@example.com'),
  }),
  member('20000005', 'Diego Vega', classic, 5_000, { refusal: rule('reset-password') }),
  member('20000006', 'Inés Molina', classic, 5_000, {
    refusal: 'loyalty.login.user.blocked.for.90.minutes',
  }),
  member('20000007', 'Julia Ríos', classic, 5_000, {
    refusal: rule('validate-identity.julia.rios@example.com'),
  }),
  member('20000008', 'Pablo Ortiz', classic, 5_000, { refusal: rule('validate-identity') }),
];

const sessions = new Map<string, Member>();

/** By number or e-mail address. */
export const findMember = (user: string): Member | undefined =>
  members.find(({ membershipCode, email }) => user === membershipCode || user.toLowerCase() === email);

/** The member in whose name a request comes. */
export const signedInMember = ({ headers }: Pick<SandboxRequest, 'headers'>): Member | undefined =>
  sessions.get((headers.authorization ?? '').replace('Bearer ', ''));

const maximumAttempts = 5;

/** Signs in, or gives the message that says why not. */
export function signIn(user: string, password: string, shoppingId?: string): MilesLoginResponse | string {
  const found = findMember(user);
  // Comes before the password check, so after five wrong passwords even the right one is refused,
  // and the reset below is not reached.
  if (found && found.wrongPasswords >= maximumAttempts) return 'loyalty.login.user.blocked.for.30.minutes';
  // An unknown user and a wrong password get the same message; only a known member has a count to
  // raise.
  if (!found || password !== memberPassword) {
    if (found) found.wrongPasswords += 1;
    return 'loyalty.login.user.invalid-credentials';
  }
  // The right password clears the count even when a refusal or an identity check still stops the
  // sign-in.
  found.wrongPasswords = 0;
  if (found.refusal) return found.refusal;
  if (found.identity && !found.identity.isConfirmed) return found.identity.message;
  // The next sign-in asks again.
  if (found.identity) Object.assign(found.identity, { isConfirmed: false, codesSent: 0 });

  const { membershipCode, firstName, lastName, points, milesExpirationDate } = found;
  // The size is read before the session is stored and grows with each one, so a second sign-in of
  // the same member gets a new token and the earlier one keeps working.
  const accessToken = `member-${membershipCode}-${sessions.size + 1}`;
  sessions.set(accessToken, found);
  return {
    accessToken,
    shoppingId: shoppingId ?? `loyalty-${sessions.size}`,
    milesToCredit: points,
    milesExpirationDate,
    passengersData: [
      { firstName, lastName, frequentFlyerInformation: { number: membershipCode, accountBalance: points } },
    ],
    baseMetadata: { warnMessages: [] },
  };
}
