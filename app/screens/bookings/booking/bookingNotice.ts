import type { BookingSegment } from '@/api/types/booking';
import { type AlertType, AlertTypes } from '@/components/Alert';
import { IconNames } from '@/config/icons';
import { formatDateShort } from '@/helpers/dates';
import { type TextKey, translate } from '@/i18n/translate';
import { BookingFlightStatus } from '@/store/postbooking/booking/options';
import {
  getBookingCancelledSegmentStatus,
  getBookingFlightStatus,
  getBookingMetadata,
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
