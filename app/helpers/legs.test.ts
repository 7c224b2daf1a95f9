import type { Airport } from '@/api/types/catalogs';
import * as airports from './airports';
import * as legs from './legs';

describe('airports', () => {
  const place = (iataCode: string, name: string, city?: Airport['city']) => ({ iataCode, name, city });
  const country = (name: string) => ({ code: name.slice(0, 2), name });
  const catalog: Airport[] = [
    place('EZE', 'Ezeiza', { iataCode: 'BUE', name: 'Buenos Aires', country: country('Argentina') }),
    // Its code is also that of a city elsewhere.
    place('SCL', 'Aeropuerto', { iataCode: 'XXX', name: 'Otra', country: country('Otro país') }),
    place('ZZZ', 'Arturo Merino', { iataCode: 'SCL', name: 'Santiago', country: country('Chile') }),
    place('NOC', 'Sin ciudad'),
  ];

  test('are found by their code or by their city', () => {
    expect(airports.getAirportName('EZE', catalog)).toBe('Ezeiza');
    expect(airports.getAirportCityName('NOC', catalog)).toBe('');
    expect(airports.getCityNameByIataCode('BUE', catalog)).toBe('Buenos Aires');
    expect(airports.getCountryNameByIataCode('SCL', catalog)).toBe('Chile');
    expect(airports.getCountryNameByIataCode('EZE', catalog)).toBe('Argentina');
    expect(airports.getCityCodeByIataCodeAiport(catalog, 'EZE')).toBe('BUE');
    expect(airports.getCityCodeByIataCodeAiport(catalog, 'MDZ')).toBe('MDZ');
  });

  test('that the catalog does not know keep their code', () => {
    const flight = { airlineCode: 'QY', flightNumber: '1420', departure: 'first', arrival: 'landed' };
    const details = legs.getItineraryDetailsFromSegments(
      [
        { ...flight, origin: 'EZE', destination: 'COR' },
        {
          ...flight,
          flightNumber: '7',
          origin: 'COR',
          destination: 'MDZ',
          departure: 'later',
          arrival: 'last',
        },
      ],
      catalog,
    );
    expect(details).toEqual({
      airlineCode: 'QY',
      flightNumber: '1420',
      departure: { airport: catalog[0], date: 'first' },
      arrival: { airport: { iataCode: 'MDZ', name: '', city: { iataCode: '' } }, date: 'last' },
      stops: 1,
    });
  });
});

test.each([
  [legs.getLegTitle('ROUND_TRIP', 0), 'ida'],
  [legs.getLegTitle('ROUND_TRIP', 2), 'vuelta'],
  [legs.getLegTitle('MULTIDESTINY', 1), 'Tramo 2'],
  [legs.getFlightStops(undefined), 'Directo'],
  [legs.getFlightStops(1), '1 escala'],
  [legs.getFlightStops(2), '2 escalas'],
])('a leg is called %p', (text, expected) => {
  expect(text).toBe(expected);
});
