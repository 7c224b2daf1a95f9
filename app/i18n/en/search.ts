import type { searchTexts as spanish } from '../es/search';
import type { Translated } from '../types';

export const searchTexts = {
  SEARCH_headerTitle: 'Search for your flight',
  SEARCH_from: 'From',
  SEARCH_to: 'To',
  SEARCH_swap: 'Swap origin and destination',
  SEARCH_departure: 'Departure',
  SEARCH_arrival: 'Return',
  SEARCH_flexDates: 'My dates are flexible',
  SEARCH_passengers: 'Passengers',
  SEARCH_promotionCode: 'Promotion code',
  SEARCH_removeLeg: 'X Remove flight',
  SEARCH_addLeg: '+ Add flight',
  SEARCH_searchFlights: 'Search flights',
  SEARCH_searchOtherFlight: 'Search for another flight',
  SEARCH_search: 'Search',
  SEARCH_passengersTitle: 'Choose passengers and class',
  SEARCH_recentSearches: 'Recent searches',
  SEARCH_places: 'Places',
  SEARCH_typePlace: 'Type the first three letters of the city or the airport.',
  SEARCH_placesFailed: 'We could not look for cities. Please try again.',
  SEARCH_noPlaces: 'We found no places with that name. Check the spelling or try another city.',
  SEARCH_flightNumber: 'Flight number',
  SEARCH_flightDate: 'Flight date',
  SEARCH_route: 'Route',
  FLIGHTOFFERCARD_seeDetails: 'See details',
  'flight-offer-card': {
    'available-seats': (seats: number) => (seats > 1 ? `There are ${seats} places left` : '1 place left'),
  },
  itineraries: {
    'fare-per-passenger': 'Fare per passenger',
    'details-of-your-reservation': 'Details of your booking',
    'summary-of-your-flight': 'Summary of your flight',
    'stop-over': 'Stop in',
    'stand-by': 'of waiting',
    'change-of-plane': 'change of plane',
    'sticky-footer': {
      'rates-charges-and-taxes': 'Fees, charges and taxes',
      'base-fare': 'Base fare',
    },
  },
} satisfies Translated<typeof spanish>;
