import type { RouteProp } from '@react-navigation/native';
import { ScrollView } from 'react-native';
import { useHeader } from '@/components/navigation/useHeader';
import { Screen } from '@/components/Screen';
import { theme } from '@/components/theme';
import { translate } from '@/i18n/translate';
import { BookingItineraryCard } from '../confirmation/BookingItineraryCard';
import { FlightSummaryWrapper } from '../search/summary/FlightSummaryScreen.styles';
import type { MyBookingsRoutes } from './routes';

/** One leg of the open booking, with its fare. */
export function BookingFlightDetailsScreen({
  route: { params },
}: {
  route: RouteProp<MyBookingsRoutes, 'BookingFlightDetails'>;
}) {
  useHeader(translate('screenNames.flight-summary'), { blue: true });
  return (
    <Screen bottom color={theme.colors.concrete}>
      <ScrollView>
        <FlightSummaryWrapper>
          <BookingItineraryCard {...params} />
        </FlightSummaryWrapper>
      </ScrollView>
    </Screen>
  );
}
