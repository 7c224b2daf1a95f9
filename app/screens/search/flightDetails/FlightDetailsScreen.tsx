import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { useHeader } from '@/components/navigation/useHeader';
import { Screen } from '@/components/Screen';
import { translate } from '@/i18n/translate';
import type { SearchRoutes } from '../routes';
import { ItineraryCard } from './ItineraryCard';

const FlightSummaryWrapper = styled.View`
  padding: 20px 10px;
`;

/** One leg of the summary. */
export function FlightDetailsScreen({ route }: NativeStackScreenProps<SearchRoutes, 'FlightDetails'>) {
  useHeader(translate('screenNames.flight-summary'), { blue: true });
  return (
    <Screen bottom>
      <ScrollView>
        <FlightSummaryWrapper>
          <ItineraryCard {...route.params} />
        </FlightSummaryWrapper>
      </ScrollView>
    </Screen>
  );
}
