import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Box } from '@/components/Box';
import { translate } from '@/i18n/translate';
import { PassengersList } from '@/screens/confirmation/PassengersList';
import { getBookingPayment } from '@/store/postbooking/booking/payments';
import {
  getBookingEmails,
  getBookingPassengerAncillaries,
  getBookingPassengerSegments,
  getBookingPassengersDataList,
  getIsExternalBooking,
} from '@/store/postbooking/booking/selectors';
import { AssociatedMailBox } from './AssociatedMailBox';
import { BookingCollapsibleSection } from './BookingCollapsibleSection';
import { BookingPaymentInfo } from './BookingPaymentInfo';

/** Who gets the news, who travels, and how it was paid. */
export function BookingSummarySection({ pnr }: { pnr: string }) {
  const [emails, setEmails] = useState(useSelector(getBookingEmails));
  const isExternal = useSelector(getIsExternalBooking);
  const payments = useSelector(getBookingPayment);
  return (
    <BookingCollapsibleSection title={translate('my-bookings.booking.booking-summary-section')}>
      <AssociatedMailBox
        pnr={pnr}
        emails={emails}
        onEmailAdded={(email) => setEmails((listed) => [...listed, email])}
      />
      <Box title={translate('my-bookings.booking.travellers')}>
        <PassengersList
          passengers={useSelector(getBookingPassengersDataList)}
          segments={useSelector(getBookingPassengerSegments)}
          ancillaries={useSelector(getBookingPassengerAncillaries)}
        />
      </Box>
      {!isExternal &&
        payments.map((_, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a payment is its place in the booking
          <BookingPaymentInfo key={index} index={index} />
        ))}
    </BookingCollapsibleSection>
  );
}
