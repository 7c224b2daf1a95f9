import type { Airline, Airport } from '@/api/types/catalogs';

/** An airport that the catalog may not know: then it has a code and no names. */
export type AirportPlace = Omit<Airport, 'city'> & { city?: Partial<NonNullable<Airport['city']>> };

type City = { iataCode: string; name: string };

const byCode = <Item extends { iataCode: string }>(list: readonly Item[], code: string) =>
  list.find(({ iataCode }) => iataCode === code);

const byCity = (airports: readonly Airport[], cityCode: string) =>
  airports.find(({ city }) => city?.iataCode === cityCode);

export const getAirportName = (code: string, airports: readonly Airport[]): string =>
  byCode(airports, code)?.name ?? '';

export const getAirportCityName = (code: string, airports: readonly Airport[]): string =>
  byCode(airports, code)?.city?.name ?? '';

export const getCityNameByIataCode = (cityCode: string, airports: readonly Airport[]): string =>
  byCity(airports, cityCode)?.city?.name ?? '';

/** The code may be a city's or an airport's; a city's goes first. */
export const getCountryNameByIataCode = (code: string, airports: readonly Airport[]): string =>
  byCity(airports, code)?.city?.country?.name || byCode(airports, code)?.city?.country?.name || '';

export const getAirportByIataCode = (airports: readonly Airport[], code: string): AirportPlace =>
  byCode(airports, code) ?? { iataCode: code, name: '', city: { iataCode: '' } };

export function getCityCodeByIataCodeAiport(airports: readonly Airport[], code: string): string | undefined {
  const airport = byCode(airports, code);
  return airport ? airport.city?.iataCode : code;
}

export const getAirlineName = (code: string, airlines: readonly Airline[]): string =>
  byCode(airlines, code)?.name ?? '';

export const getCityNameByIata = (code: string, cities: readonly City[]): string =>
  byCode(cities, code)?.name ?? '';

export const getCityDetailsByIata = (code: string, cities: readonly City[]) => ({
  cityCode: code,
  cityName: getCityNameByIata(code, cities),
});
