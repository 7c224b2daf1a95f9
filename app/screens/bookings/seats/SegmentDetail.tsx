import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { Alert, AlertTypes } from '@/components/Alert';
import { Box } from '@/components/Box';
import { Button } from '@/components/Button';
import { HeaderImage } from '@/components/HeaderImage';
import { Icon } from '@/components/Icon';
import { images } from '@/components/images';
import { InformationModal } from '@/components/modals/InformationModal';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { getAirportCityName } from '@/helpers/airports';
import { FlowEvent, NameEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { translate } from '@/i18n/translate';
import { getBookingPassengersData } from '@/store/postbooking/booking/selectors';
import { resetBookings } from '@/store/postbooking/booking/slice';
import { getSegmentDetails } from '@/store/postbooking/seatsPurchase/map';
import {
  clearSelectionState,
  selectSeats,
  setActiveLeg,
  setActivePassenger,
  setActiveSegment,
} from '@/store/postbooking/seatsPurchase/selection';
import { getSeatsSelection, getSelectionHasChanged } from '@/store/postbooking/seatsPurchase/selectors';
import { getAirports } from '@/store/shopping/catalogs/airports';
import type { AppDispatch, RootState } from '@/store/types';
import type { BookingParams } from '../routes';
import { mapSelection } from './mapSelection';
import { PassengerDetail } from './PassengerDetail';
import {
  Actions,
  Content,
  Description,
  Direction,
  Flight,
  Flights,
  Route,
  Way,
} from './SegmentDetail.styles';
import { seatedPassengers } from './seatedPassengers';

const failedTexts = 'seats-purchase.segment-selection.failed-asign-seats';

/** Has the airline price the chosen seats, and leads on to the payment. */
function useSelectedSeats({ pnr, lastName }: BookingParams) {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const [outcome, setOutcome] = useState<'sending' | 'refused' | 'failed' | null>(null);

  const handleOnSubmit = async () => {
    setOutcome('sending');
    await trackEventAnalytics(NameEvent.PURCHASE_SEATS_SELECTED_SEATS, {
      type: TypeEvent.SCREEN_VIEW,
      flow: FlowEvent.PURCHASE_SEATS,
    });
    const body = mapSelection(getSeatsSelection(getState()) ?? [], pnr, lastName);
    const { success, failedAsignSeats } = await dispatch(selectSeats(body));
    setOutcome(failedAsignSeats ? 'refused' : success ? null : 'failed');
    if (success && !failedAsignSeats && navigation.isFocused()) navigation.navigate('Checkout');
  };

  /** The booking may have lost seats by this: its page reads it again. */
  const hideModalChangeSeatsFailed = () => {
    setOutcome(null);
    dispatch(resetBookings());
    navigation.goBack();
    dispatch(clearSelectionState());
  };

  return { outcome, handleOnSubmit, hideModalChangeSeatsFailed };
}

interface Props {
  reservationParams: BookingParams;
  isFetchingData?: boolean;
  /** The seats could not be read: asks for them again. */
  onRetry?: () => void;
}

/** Every flight with its passengers' seats, and the way to buy those that were changed. */
export function SegmentDetail({ reservationParams, isFetchingData = false, onRetry }: Props) {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const legs = useSelector(getSegmentDetails);
  const grid = useSelector(getSeatsSelection);
  const hasChanged = useSelector(getSelectionHasChanged);
  const airports = useSelector(getAirports);
  const passengers = useSelector(getBookingPassengersData);
  const { outcome, handleOnSubmit, hideModalChangeSeatsFailed } = useSelectedSeats(reservationParams);
  const isLocked = !hasChanged || isFetchingData || outcome === 'sending';

  const handleCardPress = (legIndex: number, segmentIndex: number, passengerIndex: number) => {
    // In this order: a new flight starts with its first passenger.
    dispatch(setActiveLeg(legIndex));
    dispatch(setActiveSegment(segmentIndex));
    dispatch(setActivePassenger(passengerIndex));
    navigation.navigate('SeatSelection');
  };
  const onCancel = () => {
    dispatch(clearSelectionState());
    navigation.goBack();
  };
  const wayOf = (legIndex: number) =>
    translate(legIndex === 0 || (legs?.length ?? 0) > 2 ? 'checkin.outbound-leg' : 'checkin.inbound-leg');

  return (
    <>
      {/* Above what scrolls: the press that has failed may have come from its end. */}
      {(onRetry || outcome === 'failed') && (
        <Alert
          type={AlertTypes.Error}
          iconName={IconNames.Alert}
          label={translate('errors.server.description')}
          button={onRetry && translate('errors.retry')}
          onButtonPress={onRetry}
        />
      )}
      <Content>
        <HeaderImage asset={images.purchase_seats} />
        <Description>{translate('seats-purchase.select-seats.description')}</Description>
        <Flights>
          {legs?.map(({ segmentSeatmaps }, legIndex) =>
            segmentSeatmaps?.map(({ segment, selectable }, segmentIndex) => (
              <Flight key={`${segment.origin} ${segment.departure}`}>
                <Direction>
                  <Icon
                    name={legIndex === 0 ? IconNames.Outbound : IconNames.Inbound}
                    size={16}
                    color={theme.colors.doveGray}
                  />
                  <Way>{wayOf(legIndex).toUpperCase()}</Way>
                </Direction>
                <Route>
                  {[segment.origin, segment.destination]
                    .map((code) => getAirportCityName(code, airports))
                    .join(' - ')}
                </Route>
                {passengers.length > 0 && (
                  <Box title={translate('selected-seats')}>
                    <PassengerDetail
                      passengers={seatedPassengers(passengers, grid?.[legIndex]?.[segmentIndex])}
                      redirectToSelectSeats={handleCardPress}
                      legIndex={legIndex}
                      segmentIndex={segmentIndex}
                      selectable={selectable}
                    />
                  </Box>
                )}
              </Flight>
            )),
          )}
        </Flights>
      </Content>
      <Actions>
        <Button
          primary
          text={translate('buy-seats')}
          disabled={isLocked}
          onPress={handleOnSubmit}
          testID="button"
        />
        <Button text={translate('label.cancel')} disabled={isLocked} onPress={onCancel} testID="button" />
      </Actions>
      <InformationModal
        modalVisible={outcome === 'refused'}
        hideModal={hideModalChangeSeatsFailed}
        title={translate(`${failedTexts}.title`)}
        message={translate(`${failedTexts}.description`)}
        alignMessageCenter
        noIcon
        bigCloseButton
        showButton
      />
    </>
  );
}
