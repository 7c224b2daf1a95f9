import { shallowEqual, useSelector } from 'react-redux';
import { Alert } from '@/components/Alert';
import { getAlertsData } from '@/store/postbooking/alerts';
import { getBookingNotice } from './bookingNotice';

/** The one notice under the picture: how the booking stands. */
export function BookingAlert({ pnr }: { pnr: string }) {
  const notice = useSelector(getBookingNotice, shallowEqual);
  const stored = useSelector(getAlertsData).find(({ code }) => code === pnr);
  if (!notice) return null;

  const { isClosable, ...look } = notice;
  // A notice only looks at `visible` when it is drawn first.
  return isClosable ? (
    <Alert key={`${pnr} ${look.label}`} {...look} isModal pnr={pnr} visible={stored?.isOpen ?? false} />
  ) : (
    <Alert key={`${pnr} ${look.label}`} {...look} />
  );
}
