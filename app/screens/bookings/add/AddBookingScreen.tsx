import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { Alert } from '@/components/Alert';
import { HeaderImage } from '@/components/HeaderImage';
import { images } from '@/components/images';
import { KeyboardAvoidingViewHOC } from '@/components/KeyboardAvoidingViewHOC';
import {
  MutableConfirmationModal,
  type MutableConfirmationModalHandle,
} from '@/components/modals/MutableConfirmationModal';
import { useHeader } from '@/components/navigation/useHeader';
import { useOnceInFront } from '@/components/navigation/useOnceInFront';
import { ScreenWithLoader } from '@/components/ScreenLoader';
import { theme } from '@/components/theme';
import { changeMyBookings, getMyBookings, type StoredBooking } from '@/helpers/myBookings';
import { noop } from '@/helpers/noop';
import { translate } from '@/i18n/translate';
import { hasLooked } from '@/store/answer';
import { addAlert } from '@/store/postbooking/alerts';
import {
  getBookingData,
  getBookingError,
  getBookingExpirationDate,
  getBookingFirstDepartureDates,
  isFetchingBooking,
} from '@/store/postbooking/booking/selectors';
import { fetchBooking } from '@/store/postbooking/booking/slice';
import { getBoardingPass } from '@/store/postbooking/checkin/boardingPass';
import { resetCheckinData } from '@/store/postbooking/checkin/checkinItinerary';
import type { AppDispatch, RootState } from '@/store/types';
import type { BookingParams, DatedBookingParams, MyBookingsRoutes } from '../routes';
import { Booking } from './Booking';

const isBookingAlreadyAdded = (bookings: readonly StoredBooking[], code: string) =>
  bookings.some(({ pnr }) => pnr.toUpperCase() === code.toUpperCase());

/** A trip that was bought somewhere else joins the list. */
export function AddBookingScreen({ navigation }: NativeStackScreenProps<MyBookingsRoutes, 'AddBooking'>) {
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const dialog = useRef<MutableConfirmationModalHandle>(null);
  /** From the first press on: a second quick one would take the answer to the first for its own. */
  const isAdding = useRef(false);
  const onceInFront = useOnceInFront();
  useHeader(translate('screenNames.add-booking'), { blue: true });

  useEffect(() => {
    dispatch(resetCheckinData());
  }, [dispatch]);

  const keep = async (booking: StoredBooking & DatedBookingParams) => {
    try {
      await changeMyBookings((stored) => [...stored, booking]);
      navigation.navigate('Booking', booking);
    } catch {
      dialog.current?.showModalType('notAdded');
    }
  };

  const add = async (typed: BookingParams) => {
    if (isBookingAlreadyAdded(await getMyBookings().catch(() => []), typed.pnr)) {
      dialog.current?.showModalType('alreadyAddedBooking');
      return;
    }
    const [pnr, lastName] = [typed.pnr.toUpperCase(), typed.lastName.toUpperCase()];
    dispatch(addAlert(pnr));
    dispatch(getBoardingPass({ ...typed, screen: 'AddBookingScreen' }));
    await dispatch(fetchBooking(pnr, lastName));
    const state = getState();
    if (!getBookingData(state)) {
      const failure = getBookingError(state);
      // An answer without a booking is none.
      const isMissing = !failure || hasLooked(failure.statusCode);
      if (navigation.isFocused()) dialog.current?.showModalType(isMissing ? 'notFoundBooking' : 'notAdded');
      return;
    }
    const booking = {
      pnr,
      lastName,
      expirationDate: getBookingExpirationDate(state),
      departureDate: getBookingFirstDepartureDates(state) ?? undefined,
    };
    // The boarding passes may have opened an error screen meanwhile.
    onceInFront(() => keep(booking));
  };

  const onFormSubmit = async (typed: BookingParams) => {
    if (isAdding.current || isFetchingBooking(getState())) return;
    isAdding.current = true;
    await add(typed).finally(() => {
      isAdding.current = false;
    });
  };

  return (
    <ScreenWithLoader bottom color={theme.colors.white} isLoading={useSelector(isFetchingBooking)}>
      <KeyboardAvoidingViewHOC>
        <HeaderImage asset={images.booking_header} />
        <Alert label={translate('my-bookings.add-booking.alert')} />
        <Booking onSubmit={onFormSubmit} />
      </KeyboardAvoidingViewHOC>
      <MutableConfirmationModal
        ref={dialog}
        modals={{
          alreadyAddedBooking: {
            message: translate('modal.confirmation.already-add-booking'),
            noCancelButton: true,
            onAccept: noop,
          },
          notFoundBooking: {
            message: translate('modal.confirmation.booking-not-found'),
            acceptText: translate('label.accept'),
            noCancelButton: true,
            onAccept: noop,
          },
          notAdded: {
            message: translate('errors.server.description'),
            acceptText: translate('label.accept'),
            noCancelButton: true,
            onAccept: noop,
          },
        }}
      />
    </ScreenWithLoader>
  );
}
