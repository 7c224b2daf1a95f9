import type { AxiosInstance } from 'axios';
import { setHeaders } from '@/api/client';
import { channelId } from '@/config/buildConfig';
import { endpoints } from '@/config/endpoints';

interface Session {
  reservationCode: string;
  lastName: string;
  token: string;
  /** Whether the booking is still in view once its session is there. */
  isWanted: () => boolean;
}

/** Opens a session for a booking, in which every later request takes part. */
export async function openSession(
  api: AxiosInstance,
  { reservationCode, lastName, token, isWanted }: Session,
): Promise<void> {
  const { data } = await api.post(endpoints.BOOKING_TOKEN, { reservationCode, lastName });
  // The session of another booking is open by now: its requests must not go out in this one's.
  if (!isWanted()) throw new Error('Another booking is in view');
  const bookingToken = data?.bookingToken;
  if (typeof bookingToken !== 'string' || !bookingToken) throw new Error('The answer holds no session');
  setHeaders({
    common: {
      Authorization: `Bearer ${token}`,
      'X-CHANNEL-ID': channelId.MOBILE_QY,
      'X-Booking-Session': `Bearer ${bookingToken}`,
    },
  });
}
