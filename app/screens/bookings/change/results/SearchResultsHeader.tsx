import { type RouteProp, useRoute } from '@react-navigation/native';
import { theme } from '@/components/theme';
import { BookingItineraryDetails, ItinerarySides } from '@/screens/search/results/BookingItineraryDetails';
import { ItineraryWrapper } from '@/screens/search/results/SearchResultsHeader';
import type { ExchangeRoutes } from '../routes';
import { useCityNames } from '../useCityNames';

/** What was searched; of a way back alone, from where it leaves. */
export function SearchResultsHeader() {
  const { from, to, departureDate, returnDate } =
    useRoute<RouteProp<ExchangeRoutes, 'FlightResults'>>().params.flightsSearchData;
  const cityName = useCityNames();
  const place = (code: string) => ({ id: code, cityCode: code, cityName: cityName(code) });
  const isReturn = !departureDate && returnDate;
  const [origin, destination] = isReturn ? [to, from] : [from, to];
  const leg = {
    from: place(origin),
    to: place(destination),
    departure: isReturn ? returnDate : (departureDate ?? ''),
    arrival: '',
  };
  return (
    <ItineraryWrapper style={{ backgroundColor: theme.colors.white }}>
      <BookingItineraryDetails sidesEnabled={ItinerarySides.BOTH} leg={leg} />
    </ItineraryWrapper>
  );
}
