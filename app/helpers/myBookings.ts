import { getItem } from '@/platform/storage';

/** A trip as the phone remembers it. The online check-in knows no dates. */
export interface StoredBooking {
  pnr: string;
  lastName: string;
  /** When its last flight arrives. */
  expirationDate?: string;
  departureDate?: string;
}

export const getMyBookings = async (): Promise<StoredBooking[]> =>
  JSON.parse((await getItem('@tovi/my-bookings')) ?? '[]');

export const getMyBookingByPnr = async (pnr: string): Promise<StoredBooking | undefined> =>
  (await getMyBookings()).find((booking) => booking.pnr === pnr);
