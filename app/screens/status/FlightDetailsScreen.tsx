import { type RouteProp, useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { Button } from '@/components/Button';
import { useHeader } from '@/components/navigation/useHeader';
import { theme } from '@/components/theme';
import { translate } from '@/i18n/translate';
import { getFlightStatusData } from '@/store/flightStatus';
import { FlightStatusCard } from './FlightStatusCard';
import { FlightStatusScreenContainer } from './FlightStatusScreenContainer';
import type { FlightStatusRoutes } from './routes';
import { Again } from './statusCard.styles';

/** How the flights in the store stand. My trips opens it too, for a flight of a booking. */
export function FlightDetailsScreen({
  route,
}: {
  route: RouteProp<FlightStatusRoutes, 'FlightStatusDetails'>;
}) {
  const navigation = useNavigation();
  useHeader(translate('status.header-title'), { blue: true });
  return (
    <FlightStatusScreenContainer color={theme.colors.concrete}>
      <FlightStatusCard data={useSelector(getFlightStatusData)} />
      {!route.params?.fromBookingScreen && (
        <Again>
          <Button
            primary
            text={translate('SEARCH_searchOtherFlight')}
            fontSize={theme.sizeNumber(16)}
            onPress={navigation.goBack}
          />
        </Again>
      )}
    </FlightStatusScreenContainer>
  );
}
