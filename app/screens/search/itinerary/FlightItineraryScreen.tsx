import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { useHeader } from '@/components/navigation/useHeader';
import { Screen } from '@/components/Screen';
import { theme } from '@/components/theme';
import type { FlightItineraryParams } from '../routes';
import { FlightItineraryDetails } from './FlightItineraryDetails';
import { Itinerary } from './Itinerary';

const Leg = styled.View`
  padding: 15px;
  border-bottom-width: 1px;
  border-bottom-color: ${({ theme }) => theme.colors.mercury};
`;

const Flights = styled.View`
  padding: 20px 15px;
  row-gap: 20px;
`;

/** One leg of a trip, flight by flight. */
export function FlightItineraryScreen({ route }: { route: { params: FlightItineraryParams } }) {
  const { segments = [], title, headerTitle, brandId } = route.params;

  useHeader(headerTitle);

  return (
    <Screen bottom color={theme.colors.white}>
      {title && (
        <Leg>
          <FlightItineraryDetails title={title} segments={segments} />
        </Leg>
      )}
      <ScrollView>
        <Flights>
          {segments.map((segment) => (
            <Itinerary key={`${segment.origin} ${segment.departure}`} segment={segment} brandId={brandId} />
          ))}
        </Flights>
      </ScrollView>
    </Screen>
  );
}
