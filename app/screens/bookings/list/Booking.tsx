import { useNavigation } from '@react-navigation/native';
import { useDispatch, useSelector } from 'react-redux';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { SpinnerLoader } from '@/components/SpinnerLoader';
import { theme } from '@/components/theme';
import type { FlightType } from '@/config/flightTypes';
import { IconNames } from '@/config/icons';
import type { StoredBooking } from '@/helpers/myBookings';
import { translate } from '@/i18n/translate';
import { Legs } from '@/screens/search/summary/Legs';
import { hasLooked } from '@/store/answer';
import {
  getBookingError,
  getBookingFlightType,
  getBookingLegs,
  isFetchingBooking,
} from '@/store/postbooking/booking/selectors';
import { getBoardingPass } from '@/store/postbooking/checkin/boardingPass';
import { resetCheckinData } from '@/store/postbooking/checkin/checkinItinerary';
import type { AppDispatch } from '@/store/types';
import { Buttons, Card, Code, Content, Failure, Header, Name } from './Booking.styles';
import { isOverdue } from './bookingsOrder';

const { colors } = theme;

interface Props {
  booking: StoredBooking;
  expanded: boolean;
  onPress: (booking: StoredBooking) => void;
  /** Its page can't be opened: the airline didn't give the booking. */
  disableStatus: boolean;
  onRemoveButtonPressed: () => void;
  isExpired: boolean;
}

/** The flights of the booking that was read last, that of the open card, or why there are none. */
function Flights() {
  const failure = useSelector(getBookingError);
  const legs = useSelector(getBookingLegs).map(({ segments }) => ({
    segments: segments ?? [],
    stops: (segments?.length ?? 1) - 1,
  }));
  const flightType = useSelector(getBookingFlightType) as FlightType;
  if (!failure) return <Legs legs={legs} flightType={flightType} />;
  const isMissing = hasLooked(failure.statusCode);
  return (
    <Failure>
      {translate(isMissing ? 'modal.confirmation.booking-not-found' : 'errors.server.description')}
    </Failure>
  );
}

/** A trip of the list. It opens in place. */
export function Booking({
  booking,
  expanded,
  onPress,
  disableStatus,
  onRemoveButtonPressed,
  isExpired,
}: Props) {
  const { pnr, lastName } = booking;
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const isFetching = useSelector(isFetchingBooking);
  const isOpen = expanded && !isExpired;
  const color = isOverdue(booking) ? colors.pickledBluewood : colors.blue;

  const seeBooking = () => {
    // Those of the last check-in, of whatever booking, are not its own.
    dispatch(resetCheckinData());
    dispatch(getBoardingPass({ pnr, lastName, screen: 'Booking' }));
    navigation.navigate('Booking', { pnr, lastName });
  };

  return (
    <Card $color={color}>
      <Header
        $color={color}
        accessibilityState={{ expanded: isOpen }}
        activeOpacity={isFetching ? 1 : 0.8}
        onPress={() => isFetching || onPress(booking)}
        testID="booking"
      >
        <Icon name={IconNames.AirplaneTicket} size={24} color={colors.white} />
        <Code>{pnr.toUpperCase()}</Code>
        <Name>{`(${lastName})`}</Name>
        <Icon name={isOpen ? IconNames.ChevronUp : IconNames.ChevronDown} size={24} color={colors.white} />
      </Header>
      {isOpen && (
        <Content>
          {isFetching ? (
            <SpinnerLoader height={70} />
          ) : (
            <>
              <Flights />
              <Buttons>
                <Button
                  primary
                  text={translate('my-bookings.bookings-list.see-booking')}
                  disabled={disableStatus}
                  onPress={seeBooking}
                  testID="booking-details-button"
                />
                <Button
                  text={translate('my-bookings.bookings-list.remove-booking')}
                  onPress={onRemoveButtonPressed}
                />
              </Buttons>
            </>
          )}
        </Content>
      )}
    </Card>
  );
}
