import type { NoResultsParams } from '@/components/errors/NoResults';
import type { CityPickerParams } from '../search/routes';

/** How a flight stands, by its number or by its route. */
export type FlightStatusRoutes = {
  FlightStatusSearch: undefined;
  Dates: FlightDayParams;
  CitySuggestionsScreen: CityPickerParams;
  FlightStatusDetails: { fromBookingScreen?: boolean } | undefined;
  FlightList: undefined;
  FlightStatusNoResults: NoResultsParams;
};

interface FlightDayParams {
  date: Date;
  validStartingDate?: Date;
  /** Called once, with the chosen day. */
  handleDateChange: (day: Date) => void;
}
