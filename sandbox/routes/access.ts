import { ok, type Routes } from '../http';

const clientId = 'sandbox';
const clientSecret = 'sandbox-secret';

let issued = 0;

/** The app's own token, and the flags that the airline switches from afar. */
export const access: Routes = {
  'POST /v1/auth/token': ({ body }) => {
    const { client_id, client_secret } = (body ?? {}) as Record<string, unknown>;
    if (client_id !== clientId || client_secret !== clientSecret) {
      return { status: 401, body: { statusCode: 401, errorMessage: 'UNAUTHORIZED' } };
    }
    issued += 1;
    return ok({ access_token: `client-${issued}` });
  },
  'GET /flags': () => ok({ flight_exchanges: true, seats_purchase: true }),
};
