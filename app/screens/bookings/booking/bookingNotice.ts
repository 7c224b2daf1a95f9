import type { BookingSegment } from '@/api/types/booking';
import { type AlertType, AlertTypes } from '@/components/Alert';
import { IconNames } from '@/config/icons';
import { paymentTypes } from '@/config/payment';
import { formatDate, formatDateShort, formatTime } from '@/helpers/dates';
import { type TextKey, translate } from '@/i18n/translate';
import { BookingFlightStatus, getAFOPNameByCode } from '@/store/postbooking/booking/options';
import { getBookingPayment } from '@/store/postbooking/booking/payments';
import {
  getBookingCancelledSegmentStatus,
  getBookingFlightStatus,
  getBookingMetadata,
  getBookingPaymentExpirationDate,
  getBookingStatus,
  getBookingTotal,
  isUnticketedBooking,
} from '@/store/postbooking/booking/selectors';
import type { RootState } from '@/store/types';

interface BookingNotice {
  type: AlertType;
  iconName: string;
  label: string;
  /** Once closed, it stays closed for this booking. */
  isClosable: boolean;
}

const flightName = ({ operatingAirline, flightNumber, origin, destination, departure }: BookingSegment) =>
  `${operatingAirline}${flightNumber} ${origin}-${destination} ${formatDateShort(departure, true)}`;

function cancelledLabel(flights: readonly BookingSegment[]) {
  const text = translate(
    flights.length === 1 ? 'exchange.cancelled-segment-singular' : 'exchange.cancelled-segment-plural',
  );
  return text(flights.map(flightName).join(', '));
}

/** Where and until when a booking can be paid in cash; nothing once it is paid, or where the airline doesn't say it. */
function pendingCashLabel(state: RootState): string | null {
  const pending = getBookingPayment(state).find(
    ({ paymentType, afopInformation }) =>
      paymentType === paymentTypes.ALTERNATIVE_FORM_OF_PAYMENTS && afopInformation?.status === 'PENDING',
  );
  const network = pending && getAFOPNameByCode(pending.paymentCode);
  const deadline = getBookingPaymentExpirationDate(state);
  if (!network || !deadline) return null;
  const text = translate('my-bookings.booking.pending-afop');
  return text(formatDate(deadline, 'DD/MM/YYYY'), formatTime(deadline), network);
}

type Texts = Extract<TextKey, `my-bookings.booking.${string}`>;

const { Alert: alertIcon, Checkbox } = IconNames;

const closable = (type: AlertType, key: Texts): BookingNotice => ({
  type,
  iconName: type === AlertTypes.Success ? Checkbox : alertIcon,
  label: translate(key),
  isClosable: true,
});

const fixed = (type: AlertType, label: string): BookingNotice => ({
  type,
  iconName: alertIcon,
  label,
  isClosable: false,
});

/** How the booking stands, the most pressing first. Nothing is said of one that could not be read. */
export function getBookingNotice(state: RootState): BookingNotice | null {
  if (!getBookingMetadata(state)) return null;
  const status = getBookingStatus(state);
  const cancelled = getBookingCancelledSegmentStatus(state);

  if (!getBookingTotal(state)) return closable(AlertTypes.Error, 'my-bookings.booking.not-valued');
  const pendingCash = pendingCashLabel(state);
  if (pendingCash) {
    return { type: AlertTypes.Warning, iconName: IconNames.Cash, label: pendingCash, isClosable: false };
  }
  if (getBookingFlightStatus(state)) {
    return closable(AlertTypes.Error, 'my-bookings.booking.flight-not-confirmed');
  }
  if (status === BookingFlightStatus.NOT_ISSUED) {
    return fixed(AlertTypes.Warning, translate('my-bookings.booking.not-issued'));
  }
  if (status === BookingFlightStatus.MISSING_INFO) {
    return fixed(AlertTypes.Warning, translate('my-bookings.booking.missing-info'));
  }
  if (isUnticketedBooking(state)) return closable(AlertTypes.Error, 'my-bookings.booking.unticketed');
  if (cancelled.length > 0) return fixed(AlertTypes.Error, cancelledLabel(cancelled));
  if (status === BookingFlightStatus.CONFIRMED) {
    return closable(AlertTypes.Success, 'my-bookings.booking.ticket-emitted');
  }
  return null;
}
