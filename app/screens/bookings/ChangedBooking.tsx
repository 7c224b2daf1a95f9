import { useNavigation } from '@react-navigation/native';
import { type ComponentProps, useEffect, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { resetCheckoutNavigator, resetExchangeNavigator } from '@/components/navigation/resets';
import { useHardwareBack } from '@/components/navigation/useHardwareBack';
import { useHeader } from '@/components/navigation/useHeader';
import { useOnceInFront } from '@/components/navigation/useOnceInFront';
import { IconNames } from '@/config/icons';
import { noop } from '@/helpers/noop';
import { isFetchingBooking } from '@/store/postbooking/booking/selectors';
import { fetchBooking, setIsUnticketedBooking } from '@/store/postbooking/booking/slice';
import { getParamsData } from '@/store/postbooking/checkin/bookingsToCheckinParams';
import { resetPayments } from '@/store/shopping/payments/slice';
import {
  getPassengerLastName,
  getPurchaseGenerationWarning,
  getPurchaseMultiplePayments,
  mapBookingPurchaseData,
} from '@/store/shopping/purchaseGeneration/selectors';
import { resetPurchaseGeneration } from '@/store/shopping/purchaseGeneration/slice';
import type { AppDispatch, RootState } from '@/store/types';
import { ConfirmationPage } from '../confirmation/ConfirmationPage';

/** Which booking was changed, as the answer says or, where it doesn't, whoever opened the change. */
function getChangedBooking(state: RootState) {
  const { reservationCode, lastName } = mapBookingPurchaseData(state);
  const [opened] = getParamsData(state);
  return {
    reservationCode: reservationCode ?? opened?.pnr ?? '',
    lastName: lastName || getPassengerLastName(state) || opened?.lastName || '',
  };
}

type Page = ComponentProps<typeof ConfirmationPage>;

interface Props extends Pick<Page, 'flightType' | 'passengers' | 'ancillaries' | 'children'> {
  title: string;
  /** The news of it may go to one more address. */
  hasMails?: boolean;
}

/** The end of a purchase that has changed a booking: its flights, or its seats. */
export function ChangedBooking({ title, hasMails = false, ...page }: Props) {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const onceInFront = useOnceInFront();
  // The answer leaves the store while the screen is closing.
  const [{ reservationCode, lastName }] = useState(() => getChangedBooking(getState()));

  useHeader(title, {
    blue: true,
    icon: IconNames.Home,
    onBack: () => resetCheckoutNavigator(navigation, 'Home'),
  });
  useHardwareBack(noop);
  useEffect(() => {
    dispatch(setIsUnticketedBooking(getPurchaseGenerationWarning(getState())));
    return () => {
      dispatch(resetPurchaseGeneration());
      dispatch(resetPayments());
    };
  }, [dispatch, getState]);

  /** Back to the booking, once it was read as it is now. */
  const openBooking = async () => {
    await dispatch(fetchBooking(reservationCode, lastName));
    onceInFront(() => resetExchangeNavigator(navigation, 'Booking'));
  };

  return (
    <ConfirmationPage
      {...page}
      isLoading={useSelector(isFetchingBooking)}
      onManageBooking={openBooking}
      mailsOf={hasMails ? reservationCode : undefined}
      isPaid={useSelector(getPurchaseMultiplePayments).length > 0}
    />
  );
}
