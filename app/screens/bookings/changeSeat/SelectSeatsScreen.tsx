import { useIsFocused } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCallback, useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { CustomModal } from '@/components/modals/CustomModal';
import { useHeader } from '@/components/navigation/useHeader';
import { IconNames } from '@/config/icons';
import { getFlightSeatsParams } from '@/helpers/checkin/confirmation';
import { getHeldSeat } from '@/helpers/checkin/reservation';
import { noop } from '@/helpers/noop';
import { translate } from '@/i18n/translate';
import { SelectSeatsLayout } from '@/screens/checkin/seats/SelectSeatsLayout';
import { changeSeatData } from '@/store/postbooking/checkin/changeSeat';
import { fetchReservationAfterCheckin } from '@/store/postbooking/checkin/reservationAfterCheckin';
import { getFlightSeats, getSeatsMap, isFetchingSeatsMap } from '@/store/postbooking/checkin/seatsMap';
import type { AppDispatch } from '@/store/types';
import type { ChangeSeatRoutes } from './routes';
import { changeSeatRequest } from './seatChange';

const screen = 'SelectSeatsScreen';

type Props = NativeStackScreenProps<ChangeSeatRoutes, 'SelectSeats'>;

/** Another seat on one flight for one passenger. */
export function SelectSeatsScreen({ navigation, route }: Props) {
  const { pnr, selectedPassenger, passengers, flightItinerary } = route.params;
  const { passengerId, seatCode, lastName = '' } = selectedPassenger;
  const dispatch = useDispatch<AppDispatch>();
  const isInFront = useIsFocused();
  const seatsMap = useSelector(getSeatsMap);
  const isLoadingMap = useSelector(isFetchingSeatsMap);
  const [seat, setSeat] = useState(seatCode);
  const [isChanging, setChanging] = useState(false);
  const [successVisible, setSuccessVisible] = useState(false);

  const loadSeats = useCallback(() => {
    dispatch(getFlightSeats(pnr, getFlightSeatsParams(flightItinerary), screen));
  }, [dispatch, pnr, flightItinerary]);
  useEffect(loadSeats, [loadSeats]);

  const handleGoBack = () => {
    if (!isChanging) navigation.goBack();
  };
  useHeader(translate('checkin.select-seats'), { blue: true, onBack: handleGoBack });

  // An infant sits with its adult, and has the same id.
  const seatPassengers = passengers.map((passenger) =>
    passenger.passengerId === passengerId ? { ...passenger, seat } : passenger,
  );
  const passengersSeats = seatPassengers.map((passenger) => ({
    passengerId: passenger.passengerId,
    seat: passenger.seat ?? passenger.seatCode,
  }));

  const handleSeatPress = (pressed: { seat: string }) => {
    const isTheirs = passengersSeats.some((other) => other.seat === pressed.seat);
    if (!isTheirs) setSeat(pressed.seat);
  };

  const readReservation = () => dispatch(fetchReservationAfterCheckin(pnr, lastName, screen));

  /** The answer may be lost on its way: the reservation knows. */
  const wasChanged = async () => {
    const now = await readReservation();
    return now.status === 'success' && getHeldSeat(now.data, passengerId) === seat;
  };

  const changeSeat = async () => {
    setChanging(true);
    const change = changeSeatRequest(flightItinerary, { assignedSeat: seatCode, requestedSeat: seat });
    const answer = await dispatch(changeSeatData(pnr, change, route.name));
    setSuccessVisible('success' in answer || (await wasChanged()));
    setChanging(false);
  };

  const finish = () => {
    setSuccessVisible(false);
    readReservation();
    navigation.navigate('ChangeSeatFlightSummary', { seatChanged: true });
  };

  return (
    <>
      <SelectSeatsLayout
        isCheckIn={false}
        isLoading={isLoadingMap || isChanging}
        selectedPassenger={passengerId}
        seatsMap={seatsMap}
        passengersSeats={passengersSeats}
        seatsSelectedByOtherPassengers={[]}
        passengers={seatPassengers}
        flightItinerary={flightItinerary}
        canContinue={seat !== seatCode}
        handleContinuePress={changeSeat}
        handlePassengerSeatPress={handleSeatPress}
        handlePassengerTabPress={noop}
        handleGoBack={handleGoBack}
        handleRetry={loadSeats}
      />
      <CustomModal
        isVisible={successVisible && isInFront}
        icon={IconNames.Checkbox}
        title={translate('checkin.ready')}
        message={translate('checkin.change-seat-success')}
        buttonText={translate('checkin.accept')}
        onButtonPress={finish}
        onClose={finish}
      />
    </>
  );
}
