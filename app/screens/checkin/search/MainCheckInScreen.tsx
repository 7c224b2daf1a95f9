import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { HeaderImage } from '@/components/HeaderImage';
import { images } from '@/components/images';
import { KeyboardAvoidingViewHOC } from '@/components/KeyboardAvoidingViewHOC';
import { ConfirmationModal, type ConfirmationModalHandle } from '@/components/modals/ConfirmationModal';
import { Screen } from '@/components/Screen';
import { SpinnerLoader } from '@/components/SpinnerLoader';
import { theme } from '@/components/theme';
import { noop } from '@/helpers/noop';
import { translate } from '@/i18n/translate';
import { isFetchingAnalytics } from '@/store/analytics';
import { resetBookings } from '@/store/postbooking/booking/slice';
import {
  getReservationItinenaryError,
  isFetchingReservationItinenary,
  resetReservationItinerary,
} from '@/store/postbooking/checkin/reservationItinerary';
import { CheckIn } from './CheckIn';
import { LoadingLayer } from './CheckIn.styles';
import { useReservationSearch } from './useReservationSearch';

/** Where a check-in begins. */
export function MainCheckInScreen() {
  const dispatch = useDispatch();
  const isSearching = [useSelector(isFetchingReservationItinenary), useSelector(isFetchingAnalytics)];
  const failure = useSelector(getReservationItinenaryError);
  const dialog = useRef<ConfirmationModalHandle>(null);
  const search = useReservationSearch(() => dialog.current?.showModal());

  useEffect(() => {
    dispatch(resetBookings());
    dispatch(resetReservationItinerary());
  }, [dispatch]);

  return (
    <Screen color={theme.colors.white} noSafeArea>
      <KeyboardAvoidingViewHOC>
        <HeaderImage asset={images.new_checkin_header} />
        <CheckIn onHandleSubmit={search} />
      </KeyboardAvoidingViewHOC>
      {isSearching.some(Boolean) && (
        <LoadingLayer>
          <SpinnerLoader height={100} />
        </LoadingLayer>
      )}
      <ConfirmationModal
        ref={dialog}
        message={failure}
        acceptText={translate('label.accept')}
        onAccept={noop}
        noCancelButton
        bigCloseButton
      />
    </Screen>
  );
}
