import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import styled from 'styled-components/native';
import {
  MutableConfirmationModal,
  type MutableConfirmationModalHandle,
} from '@/components/modals/MutableConfirmationModal';
import { serverMessageCodes } from '@/config/serverMessageCodes';
import type { StoredBooking } from '@/helpers/myBookings';
import { translate } from '@/i18n/translate';
import { hasLooked } from '@/store/answer';
import { getBookingErrorCode, getBookingErrorMessage } from '@/store/postbooking/booking/selectors';
import { fetchBooking } from '@/store/postbooking/booking/slice';
import type { AppDispatch, RootState } from '@/store/types';
import { Booking } from './Booking';
import { isLongOver } from './bookingsOrder';

const { NO_ITINERARY, EXPIRED_PNR } = serverMessageCodes.BOOKING.ERROR;

const Bookings = styled.View`
  padding-top: 16px;
`;

interface Props {
  bookings: readonly StoredBooking[];
  onRemoveBooking: (code: string) => void;
}

/** The cards of the trips, one of them open at the most. */
export function BookingsList({ bookings, onRemoveBooking }: Props) {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const isPast = useSelector(getBookingErrorMessage) === EXPIRED_PNR;
  const [expandedPNR, setExpandedPNR] = useState<string | null>(null);
  const [disablePNRS, setDisablePNRS] = useState<string[]>([]);
  const dialog = useRef<MutableConfirmationModalHandle>(null);
  /** The card whose booking is waited for. */
  const opened = useRef<string | null>(null);

  // Whoever comes back finds the list closed.
  useEffect(
    () =>
      navigation.addListener('blur', () => {
        opened.current = null;
        setExpandedPNR(null);
      }),
    [navigation],
  );

  /** Closed for good, also while it is the chosen one. */
  const isExpired = (booking: StoredBooking) => isPast && isLongOver(booking);

  const toggle = async (booking: StoredBooking) => {
    const { pnr, lastName } = booking;
    opened.current = pnr === expandedPNR && !isExpired(booking) ? null : pnr;
    setExpandedPNR(opened.current);
    if (!opened.current) return;

    // Its card says that it failed. An error page would close it, and with it the way to the boarding passes.
    await dispatch(fetchBooking(pnr, lastName, { isQuiet: true }));
    if (opened.current !== pnr || !navigation.isFocused()) return;
    const state = getState();
    // What nobody has looked for may be there.
    if (!hasLooked(getBookingErrorCode(state))) return;
    const message = getBookingErrorMessage(state);
    if (message === NO_ITINERARY) dialog.current?.showModalType('notFound');
    else if (message !== EXPIRED_PNR) dialog.current?.showModalType('invalidRequest');
    else if (isLongOver(booking)) dialog.current?.showModalType('expired');
  };

  const remove = () => {
    if (expandedPNR) onRemoveBooking(expandedPNR);
  };
  const notFound = {
    message: translate('modal.confirmation.booking-not-found'),
    acceptText: translate('label.accept'),
    noCancelButton: true,
  };

  return (
    <Bookings>
      {bookings.map((booking) => (
        <Booking
          key={booking.pnr}
          booking={booking}
          expanded={booking.pnr === expandedPNR}
          onPress={toggle}
          disableStatus={disablePNRS.includes(booking.pnr)}
          onRemoveButtonPressed={() => dialog.current?.showModalType('confirmation')}
          isExpired={isExpired(booking)}
        />
      ))}
      <MutableConfirmationModal
        ref={dialog}
        modals={{
          confirmation: { message: translate('modal.confirmation.remove-booking'), onAccept: remove },
          notFound: { ...notFound, onAccept: remove },
          invalidRequest: {
            ...notFound,
            onAccept: () => setDisablePNRS((codes) => [...codes, expandedPNR ?? '']),
          },
          expired: {
            message: translate('expiration-modal.message'),
            acceptText: translate('expiration-modal.delete-button'),
            cancelText: translate('expiration-modal.cancel-button'),
            onAccept: remove,
          },
        }}
      />
    </Bookings>
  );
}
