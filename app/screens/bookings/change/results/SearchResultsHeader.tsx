import { type RouteProp, useRoute } from '@react-navigation/native';
import { theme } from '@/components/theme';
import { BookingItineraryDetails, ItinerarySides } from '@/screens/search/results/BookingItineraryDetails';
import { ItineraryWrapper } from '@/screens/search/results/SearchResultsHeader';
import type { ExchangeRoutes } from '../routes';
import { useCityNames } from '../useCityNames';

/** What was searched, for the way whose flights stand below. A way back that changes alone stands in the first list. */
export function SearchResultsHeader({ inbound = false }: { inbound?: boolean }) {
  const { from, to, departureDate, returnDate } =
    useRoute<RouteProp<ExchangeRoutes, 'FlightResults'>>().params.flightsSearchData;
  const cityName = useCityNames();
  const place = (code: string) => ({ id: code, cityCode: code, cityName: cityName(code) });
  const isReturn = inbound || !departureDate;
  const [origin, destination] = isReturn ? [to, from] : [from, to];
  const leg = {
    from: place(origin),
    to: place(destination),
    departure: (isReturn ? returnDate : departureDate) ?? '',
    arrival: '',
  };
  return (
    <ItineraryWrapper style={{ backgroundColor: theme.colors.white }}>
      <BookingItineraryDetails sidesEnabled={ItinerarySides.BOTH} leg={leg} />
    </ItineraryWrapper>
  );
}
