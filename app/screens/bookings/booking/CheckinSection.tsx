import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Button } from '@/components/Button';
import { isEmpty } from '@/helpers/isEmpty';
import { translate } from '@/i18n/translate';
import { getReprintError } from '@/store/postbooking/checkin/boardingPass';
import { getDownloadBoardingPass } from '@/store/postbooking/checkin/downloadBoardingPass';
import { fetchReservationAfterCheckin } from '@/store/postbooking/checkin/reservationAfterCheckin';
import { resetFlightSeats } from '@/store/postbooking/checkin/seatsMap';
import type { AppDispatch } from '@/store/types';
import { BoardingPass } from '../passes/BoardingPass';
import { BoardingPassModal } from '../passes/BoardingPassModal';
import { type ModalType, ModalTypes } from '../passes/modalTypes';
import type { BookingParams } from '../routes';
import { BookingCollapsibleSection } from './BookingCollapsibleSection';

const screen = 'BookingScreen';

/** The boarding passes, and what can be done with them. */
export function CheckinSection({ pnr, lastName }: BookingParams) {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const areOff = !isEmpty(useSelector(getReprintError));
  const [modalType, setModalType] = useState<ModalType | null>(null);

  const handleDownloadPress = async () => {
    const { status } = await dispatch(getDownloadBoardingPass({ pnr, lastName, screen }));
    if (status === 'success') setModalType(ModalTypes.ConfirmDownloaded);
    else if (navigation.isFocused()) navigation.navigate('ErrorScreen');
  };

  const goToChangeSeats = async () => {
    const response = await dispatch(fetchReservationAfterCheckin(pnr, lastName, screen));
    if (!navigation.isFocused()) return;
    if (response.status === 'failed') {
      navigation.navigate('ErrorScreen');
      return;
    }
    // A full flight that was looked at before says nothing about these.
    dispatch(resetFlightSeats());
    navigation.navigate('ChangeSeatNavigator', { response });
  };

  return (
    <>
      <BookingCollapsibleSection title={translate('my-bookings.booking.your-checkin')}>
        <BoardingPass pnr={pnr} />
        <Button
          primary
          text={translate('checkin.download-button')}
          disabled={areOff}
          onPress={handleDownloadPress}
        />
        <Button
          text={translate('checkin.send-email-text')}
          disabled={areOff}
          onPress={() => setModalType(ModalTypes.SendEmail)}
        />
        <Button text={translate('checkin.change-seat')} disabled={areOff} onPress={goToChangeSeats} />
      </BookingCollapsibleSection>
      {modalType && (
        <BoardingPassModal
          modalType={modalType}
          onClose={() => setModalType(null)}
          pnr={pnr}
          lastName={lastName}
        />
      )}
    </>
  );
}
