import { changeMyBookings } from '@/helpers/myBookings';
import { noop } from '@/helpers/noop';
import type { FailureKeys } from '@/store/postbooking/checkin/checkinFailure';

/** The airline checks nobody in twice. */
export const isDoneBefore = (reason?: FailureKeys | null) =>
  String(reason).includes('checkin.error.passenger-data.already-for-checkin');

/** Whoever is checked in, now or before, is sent to my trips: the trip has to be there. */
export const keepTrip = (pnr: string, lastName: string) =>
  changeMyBookings((bookings) => [...bookings, { pnr, lastName }]).catch(noop);
