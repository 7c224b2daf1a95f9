import { getItem, setItem } from '@/platform/storage';
import { noop } from './noop';

/** A trip as the phone remembers it. The online check-in knows no dates. */
export interface StoredBooking {
  pnr: string;
  lastName: string;
  /** When its last flight arrives. */
  expirationDate?: string;
  /** A list with the date of each flight, from some versions of the app. */
  departureDate?: string | string[];
}

const key = '@tovi/my-bookings';

/** A text that is no list of trips counts as an empty one. */
function read(text: string | null): StoredBooking[] {
  try {
    const stored: unknown = JSON.parse(text ?? '[]');
    return Array.isArray(stored) ? stored.filter((booking) => typeof booking?.pnr === 'string') : [];
  } catch {
    return [];
  }
}

export const getMyBookings = async (): Promise<StoredBooking[]> => read(await getItem(key));

export const getMyBookingByPnr = async (pnr: string): Promise<StoredBooking | undefined> =>
  (await getMyBookings()).find((booking) => booking.pnr === pnr);

let lastChange: Promise<unknown> = Promise.resolve();

/** Changes the stored trips and gives the new list. Two changes at once come one after the other. */
export function changeMyBookings(
  change: (bookings: StoredBooking[]) => StoredBooking[],
): Promise<StoredBooking[]> {
  const changed = lastChange.then(async () => {
    const before = await getMyBookings();
    const after = change(before);
    // What can't be read stays until there is something to store.
    if (after !== before && (after.length > 0 || before.length > 0))
      await setItem(key, JSON.stringify(after));
    return after;
  });
  lastChange = changed.catch(noop);
  return changed;
}
