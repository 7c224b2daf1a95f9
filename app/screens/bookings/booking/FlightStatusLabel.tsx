import { useNavigation } from '@react-navigation/native';
import { useDispatch, useStore } from 'react-redux';
import styled from 'styled-components/native';
import type { BookingSegment } from '@/api/types/booking';
import { Icon } from '@/components/Icon';
import { Link } from '@/components/Link';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { isEmpty } from '@/helpers/isEmpty';
import { translate } from '@/i18n/translate';
import { fetchFlightStatus, getFlightStatusData, getFlightStatusError } from '@/store/flightStatus';
import type { AppDispatch, RootState } from '@/store/types';

/** The airline and its sister: nobody else tells how their flights stand. */
const knownAirlines = ['QY', 'QZ'];

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: 6px;
  margin-top: 12px;
`;

/** Leads to how a flight stands now. */
export function FlightStatusLabel({ segment }: { segment: BookingSegment }) {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const { operatingAirline, flightNumber, departure } = segment;
  if (!knownAirlines.includes(operatingAirline)) return null;

  const onLabelPress = async () => {
    await dispatch(fetchFlightStatus({ flightNumber, flightDate: departure }));
    if (!navigation.isFocused()) return;
    if (!isEmpty(getFlightStatusData(getState()))) {
      navigation.navigate('FlightStatusDetails', { fromBookingScreen: true });
      return;
    }
    const hasFailed = getFlightStatusError(getState());
    navigation.navigate('BookingFlightStatusNoResults', {
      headerTitle: translate('status.header-title'),
      title: translate(hasFailed ? 'errors.flight-status.title' : 'errors.no-results.title'),
      subtitle: translate(hasFailed ? 'errors.flight-status.description' : 'errors.no-results.subtitle'),
      hideButton: true,
      fromScreen: 'Booking',
    });
  };

  return (
    <Row>
      <Icon name={IconNames.Clock} size={16} />
      <Link size={theme.sizes.s14} onPress={onLabelPress}>
        {translate('status.see-status')}
      </Link>
    </Row>
  );
}
