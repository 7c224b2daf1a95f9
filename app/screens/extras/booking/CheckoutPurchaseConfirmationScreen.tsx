import { CommonActions } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import styled from 'styled-components/native';
import { Message, MessageBox } from '@/components/MessageBox';
import { resetCheckoutNavigator } from '@/components/navigation/resets';
import { useHardwareBack } from '@/components/navigation/useHardwareBack';
import { useHeader } from '@/components/navigation/useHeader';
import { useSwipeBack } from '@/components/navigation/useSwipeBack';
import { IconNames } from '@/config/icons';
import { FlowEvent, NameEvent } from '@/helpers/analytics/events';
import { translate } from '@/i18n/translate';
import { PurchaseConfirmationScreen } from '@/screens/confirmation/PurchaseConfirmationScreen';
import { fetchBooking } from '@/store/postbooking/booking/slice';
import { endMemberSession } from '@/store/postbooking/loyalty/session';
import { emptyExtras } from '@/store/shopping/ancillaries/trip';
import type { AppDispatch } from '@/store/types';
import type { AncillariesRoutes } from '../routes';

const Title = styled.Text`
  ${({ theme }) => theme.fonts.regular()}
  font-size: ${({ theme }) => theme.sizes.s16};
`;

/** Extras were added to a stored booking. */
export function CheckoutPurchaseConfirmationScreen({
  navigation,
  route: {
    params: { reservationCode, lastName },
  },
}: NativeStackScreenProps<AncillariesRoutes, 'AncillariesPurchaseConfirmation'>) {
  const dispatch = useDispatch<AppDispatch>();

  useHeader(translate('purchase-confirmation.title'), {
    blue: true,
    icon: IconNames.Home,
    onBack: () => resetCheckoutNavigator(navigation, 'Home'),
  });
  useSwipeBack(false);
  useEffect(
    () => () => {
      dispatch(emptyExtras());
      dispatch(endMemberSession());
    },
    [dispatch],
  );

  // After the one of the shared body, which leads home: the last one is asked first.
  useHardwareBack(() => {
    navigation.dispatch(CommonActions.navigate('Booking'));
    // As it was read, it lacks what was bought.
    dispatch(fetchBooking(reservationCode, lastName));
  });

  return (
    <PurchaseConfirmationScreen nameEvent={NameEvent.BOOKING_ANCILLARIES_CONFIRM} flow={FlowEvent.BOOKING}>
      <MessageBox type="success">
        <Message icon>
          <Title>{translate('messageBox.title.successful-purchase')}</Title>
        </Message>
        <Message>{translate('messageBox.message.successful-purchase')}</Message>
      </MessageBox>
    </PurchaseConfirmationScreen>
  );
}
