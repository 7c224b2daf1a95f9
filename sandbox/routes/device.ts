/*
 * Registers phones and serves their inboxes from the records that the devices world keeps. A
 * device is found by its code and a message by its own id, and changes are written to the record
 * found, with no separate save. A device or message that isn't found gets one shared 404.
 */
import type { ServerError } from '../../app/api/types/errors';
import { ok, type Route, type Routes, type SandboxAnswer } from '../http';
import { findDevice, findMessage, registerDevice } from '../world/devices';

const unknownDevice: SandboxAnswer = {
  status: 404,
  body: {
    statusCode: 404,
    errorMessage: 'NOT_FOUND',
    description: ['service.device.entity.not-found'],
  } satisfies ServerError,
};

const change: Route = ({ params, body }) => {
  const device = findDevice(params.code);
  // Fields in the body overwrite those of the found device and the others stay; a keep-alive works
  // the same way.
  return device ? ok(Object.assign(device, body)) : unknownDevice;
};

/** The phones that the airline writes to, and their inboxes. */
export const device: Routes = {
  'POST /v2/device/mobile': ({ body }) => {
    const { code } = registerDevice(String((body as { fcmToken: string }).fcmToken));
    return ok({ code, resources: [] });
  },
  'PUT /v2/device/mobile/:code': change,
  'PUT /v2/device/mobile/:code/keep-alive': change,

  'POST /v2/device/unfinished-shopping': () => ok({}),

  // Nobody has to be reminded of a purchase that is finished.
  'DELETE /v2/notification/pushNotifications/:code': () => ({ status: 204 }),

  'GET /v2/device/inbox': ({ query }) => {
    const found = findDevice(query.get('deviceCode') ?? undefined);
    return found ? ok({ totalElements: found.inbox.length, resources: found.inbox }) : unknownDevice;
  },
  'PUT /v2/device/inbox/:id/read-status': ({ params }) => {
    const found = findMessage(params.id);
    if (!found) return unknownDevice;
    found.message.isRead = true;
    return ok(found.message);
  },
  'DELETE /v2/device/inbox/:id': ({ params }) => {
    const found = findMessage(params.id);
    if (!found) return unknownDevice;
    // findMessage hands back the inbox along with the message, so the very object can be located
    // there and cut out in place.
    found.inbox.splice(found.inbox.indexOf(found.message), 1);
    return { status: 204 };
  },
};
