/*
 * Signs members in, shows them their account and checks one-time codes for their identity. Two
 * wrappers do the shared work: signingIn reads the credentials, and forIdentity finds the member
 * behind an account. The code routes write the confirmation and the count of codes sent to the
 * identity record that findMember leads to.
 */
import type { ServerError } from '../../app/api/types/errors';
import type { MilesLoginRequest, MilesLoginResponse } from '../../app/api/types/loyalty';
import { ok, type Route, type Routes, type SandboxAnswer } from '../http';
import { findMember, type Member, signedInMember, signIn } from '../world/members';

const refused = (status: number, error: Omit<ServerError, 'statusCode'>): SandboxAnswer => ({
  status,
  body: { statusCode: status, ...error } satisfies ServerError,
});

const signingIn =
  (held: (message: string) => SandboxAnswer): Route =>
  ({ body }) => {
    const { username, password, shoppingId } = body as MilesLoginRequest;
    // The password arrives as hex, so "6869" is checked as "hi". signIn answers with text when a
    // rule holds the sign-in back, and with an object otherwise.
    const answer = signIn(username, Buffer.from(password, 'hex').toString(), shoppingId);
    return typeof answer === 'string' ? held(answer) : ok(answer);
  };

const rightCode = '246810';
const oldCode = '111111';
const maximumCodes = 3;
const expired = 'identity-validation-service-OTP.time-exceeded';

const unknownAccount = refused(404, { errorMessage: 'NOT_FOUND' });

/** A one-time code belongs to the member's number with "-OTP" behind it. */
const forIdentity =
  (answer: (identity: NonNullable<Member['identity']>, code: string | null) => SandboxAnswer): Route =>
  ({ params, query }) => {
    const account = params.account ?? '';
    // Cuts off the four characters of the suffix, so "123-OTP" looks for member 123. An account
    // without the suffix, or a member without an identity, counts as unknown.
    const member = account.endsWith('-OTP') ? findMember(account.slice(0, -4)) : undefined;
    return member?.identity ? answer(member.identity, query.get('token')) : unknownAccount;
  };

/** The loyalty programme: its members, and how they prove who they are. */
export const loyalty: Routes = {
  // The two platforms say differently that a rule holds a sign-in back: one in a good answer, one in a refusal.
  'POST /v3/gds-loyalty/login': signingIn((message) =>
    ok({ baseMetadata: { warnMessages: [message] } } satisfies MilesLoginResponse),
  ),
  'POST /v3/gds-loyalty/accounts/login': signingIn((message) =>
    refused(403, { errorMessage: 'FORBIDDEN', description: [message] }),
  ),

  'GET /v3/loyalty/members/:number': (request) => {
    const member = signedInMember(request);
    // Signed-in members can read no account but their own; another number gets the same answer as
    // no sign-in.
    if (!member || member.membershipCode !== request.params.number) {
      return refused(401, { errorMessage: 'UNAUTHORIZED' });
    }
    // These three are taken out by name to keep them from the answer; a new field on a member is
    // sent unless it is added here.
    const { identity, refusal, wrongPasswords, ...details } = member;
    return ok(details);
  },

  'POST /v3/loyalty/accounts/:account/validateIdentityOtp': forIdentity((identity, code) => {
    if (code === oldCode) return refused(400, { errorMessage: expired });
    if (code !== rightCode) {
      return refused(400, { errorMessage: 'identity-validation-service-OTP.token.not-found' });
    }
    identity.isConfirmed = true;
    return { status: 204 };
  }),
  'POST /v3/loyalty/accounts/:account/forwardValidationOtp': forIdentity((identity) => {
    // Counted before the test, so three codes go out and the fourth request is refused.
    identity.codesSent += 1;
    return identity.codesSent > maximumCodes ? refused(400, { errorMessage: expired }) : ok({ sent: true });
  }),
  'POST /v3/loyalty/accounts/:account/validateIdentity': ({ params }) =>
    findMember(params.account ?? '') ? ok({ sent: true }) : unknownAccount,
};
