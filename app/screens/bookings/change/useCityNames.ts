import { useSelector } from 'react-redux';
import { getAirportCityName, getCityNameByIata } from '@/helpers/airports';
import { getAirports } from '@/store/shopping/catalogs/airports';
import { getCities } from '@/store/shopping/catalogs/cities';

/** The city behind a code of the booking's routes, which may be that of an airport; empty where nobody knows it. */
export function useCityNames() {
  const cities = useSelector(getCities);
  const airports = useSelector(getAirports);
  return (code: string) => getCityNameByIata(code, cities) || getAirportCityName(code, airports);
}
