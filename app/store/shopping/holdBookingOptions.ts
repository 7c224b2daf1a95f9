import { endpoints } from '@/config/endpoints';
import { withQuery } from '@/helpers/withQuery';
import { requestSlice } from '../requestSlice';

/** How long a booking can be kept unpaid. */
export const holdBookingOptions = requestSlice<unknown>('FETCH_HOLD_BOOKING_OPTIONS', { error: () => null });
export const {
  start: fetchHoldBookingOptionsStart,
  success: fetchHoldBookingOptionsSuccess,
  error: fetchHoldBookingOptionsError,
} = holdBookingOptions;

export const fetchHoldBookingOptions = (shoppingId: string) =>
  holdBookingOptions.request((api) => api.get(withQuery(endpoints.HOLD_OPTIONS, { shoppingId })));
