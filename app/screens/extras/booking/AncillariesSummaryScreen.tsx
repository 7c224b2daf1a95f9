import { CommonActions } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import styled from 'styled-components/native';
import { Alert, AlertTypes } from '@/components/Alert';
import { Box } from '@/components/Box';
import { Button } from '@/components/Button';
import { ConfirmationModal, type ConfirmationModalHandle } from '@/components/modals/ConfirmationModal';
import { useHeader } from '@/components/navigation/useHeader';
import { ScreenWithLoader } from '@/components/ScreenLoader';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';
import { useOwnBooking } from '@/screens/bookings/booking/useOwnBooking';
import { PassengersList } from '@/screens/confirmation/PassengersList';
import { Title } from '@/screens/search/summary/Title';
import {
  getBookingPassengerAncillaries,
  getBookingPassengerSegments,
  getBookingPassengersDataList,
} from '@/store/postbooking/booking/selectors';
import { getLoyaltyMemberEmail } from '@/store/postbooking/loyalty/member';
import { getAncillariesSummaryTotalMiles } from '@/store/shopping/ancillaries/generationSelectors';
import { closeOffers } from '@/store/shopping/ancillaries/trip';
import { sendAncillariesWithMilesPurchase } from '@/store/shopping/purchaseGeneration/slice';
import type { AppDispatch, RootState } from '@/store/types';
import type { AncillariesRoutes } from '../routes';
import { extrasInMiles } from './extras';
import { Fare } from './Fare';
import { useExtrasPurchase } from './useExtrasPurchase';

const Content = styled.View`
  row-gap: 15px;
  padding: 15px 10px;
`;

/** Extras of a stored booking are paid with miles: the last look before that. */
export function AncillariesSummaryScreen({
  navigation,
  route: { params: booking },
}: NativeStackScreenProps<AncillariesRoutes, 'AncillariesSummary'>) {
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const question = useRef<ConfirmationModalHandle>(null);
  const [error, setError] = useState<string>();
  const { isPaying, unlessPaying, pay } = useExtrasPurchase(booking, setError);
  // Its passengers are listed here.
  useOwnBooking({ pnr: booking.reservationCode, lastName: booking.lastName });
  const totalMiles = useSelector(getAncillariesSummaryTotalMiles) ?? 0;

  useHeader(translate('screenNames.ancillaries-summary'), {
    blue: true,
    onBack: unlessPaying(() => question.current?.showModal()),
  });

  const buyAncillaries = () => {
    const { reservationCode, lastName } = booking;
    const email = getLoyaltyMemberEmail(getState()) ?? '';
    setError(undefined);
    pay(sendAncillariesWithMilesPurchase(reservationCode, lastName, totalMiles, email), extrasInMiles);
  };
  const backToBooking = () => {
    dispatch(closeOffers());
    navigation.dispatch(CommonActions.navigate('Booking'));
  };

  return (
    <ScreenWithLoader bottom color={theme.colors.alabaster} isLoading={isPaying} shouldNotBlockOnError>
      {error && <Alert type={AlertTypes.Error} iconName={IconNames.Alert} label={error} />}
      <ScrollView>
        <Content>
          <Title />
          <Box title={translate('my-bookings.booking.travellers')}>
            <PassengersList
              passengers={useSelector(getBookingPassengersDataList)}
              segments={useSelector(getBookingPassengerSegments)}
              ancillaries={useSelector(getBookingPassengerAncillaries)}
            />
          </Box>
          <Box title={translate('flight-summary.final-total-fare-box-title')}>
            <Fare />
          </Box>
          <Button
            primary
            text={translate('flight-summary.button-label')}
            disabled={totalMiles === 0}
            onPress={buyAncillaries}
            testID="buy-button"
          />
        </Content>
      </ScrollView>
      <ConfirmationModal
        ref={question}
        message={translate('modal.ancillaries-with-miles.go-back')}
        acceptText={translate('modal.go-back.accept')}
        cancelText={translate('modal.go-back.cancel')}
        onAccept={backToBooking}
      />
    </ScreenWithLoader>
  );
}
