import type { RouteProp } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { useHeader } from '@/components/navigation/useHeader';
import { theme } from '@/components/theme';
import { translate } from '@/i18n/translate';
import { getFlightStatusData } from '@/store/flightStatus';
import { FlightStatusCard } from './FlightStatusCard';
import { FlightStatusScreenContainer } from './FlightStatusScreenContainer';
import type { FlightStatusRoutes } from './routes';
import { SearchAgain } from './SearchAgain';

/** How the flights in the store stand. My trips opens it too, for a flight of a booking. */
export function FlightDetailsScreen({
  route,
}: {
  route: RouteProp<FlightStatusRoutes, 'FlightStatusDetails'>;
}) {
  useHeader(translate('status.header-title'), { blue: true });
  return (
    <FlightStatusScreenContainer color={theme.colors.concrete}>
      <FlightStatusCard data={useSelector(getFlightStatusData)} />
      {!route.params?.fromBookingScreen && <SearchAgain />}
    </FlightStatusScreenContainer>
  );
}
