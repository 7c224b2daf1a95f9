/*
 * Checks the timetable as a whole rather than flight by flight: which places can be reached,
 * whether times add up, whether seats remain and whether flight numbers are unique. The dates are
 * fixed, so the results do not depend on the clock.
 */
import { brands, seatsLeft } from './fares';
import { clockDifference, findAirport, worldAirports } from './places';
import { arrivalOf, daysAfter, departureOf, findFlight, journeyOf, journeys, journeyText } from './timetable';

const day = '2027-03-05';
/**
 * Both texts are local times read as UTC, so the result still contains the time difference between
 * the two places.
 */
const minutes = (from: string, to: string) => (Date.parse(`${to}Z`) - Date.parse(`${from}Z`)) / 60_000;

test('every town but one can be reached from Buenos Aires and left again within a week', () => {
  // A whole week, because some routes fly on only a few days of it.
  const week = Array.from({ length: 7 }, (_, index) => daysAfter(day, index));
  const unreached = worldAirports.filter(({ code, city }) => {
    if (city.code === 'BUE') return false;
    return !(
      week.some((date) => journeys('BUE', code, date).length > 0) &&
      week.some((date) => journeys(code, 'BUE', date).length > 0)
    );
  });
  expect(unreached.map(({ code }) => code)).toEqual(['RCU']);
});

test.each([
  ['BUE', 'MDZ'],
  ['MDZ', 'SLA'],
  ['BUE', 'BCN'],
  ['LAX', 'BUE'],
])('the journeys from %s to %s keep their time, across time zones and changes of plane', (from, to) => {
  const found = journeys(from, to, day);
  expect(found.length).toBeGreaterThan(0);
  for (const leg of found) {
    const [first, last] = [leg.segments[0], leg.segments.at(-1)];
    const [origin, destination] = [findAirport(first?.origin ?? ''), findAirport(last?.destination ?? '')];
    // An unknown airport gives NaN, which equals no duration, so the check below fails instead of
    // passing unnoticed.
    const shift = origin && destination ? clockDifference(origin, destination, day) : Number.NaN;
    expect(minutes(departureOf(leg), arrivalOf(leg)) - shift).toBe(leg.totalDuration);
    // The first segment has no wait before it; 45 minutes is the shortest change that withChange
    // allows.
    expect(leg.segments.slice(1).every(({ layoverDuration }) => layoverDuration >= 45)).toBe(true);
    expect(journeyOf(journeyText(leg))).toEqual(leg);
  }
});

test('whoever flies where there is one flight a day finds it at every fare, whatever the day', () => {
  const year = Array.from({ length: 365 }, (_, index) => daysAfter(day, index));
  // One sold-out brand on one journey is enough to list the day.
  const soldOut = year.filter((date) =>
    journeys('COR', 'MDZ', date).some((leg) => brands.some((brand) => seatsLeft(leg, brand) === 0)),
  );
  expect(soldOut).toEqual([]);
});

test('a flight number is one flight, and has the four digits that the app asks for', () => {
  // Aeroparque and Ezeiza together have sixteen direct flights, so no journeys with a change are
  // added that could repeat a number.
  const numbers = journeys('BUE', 'COR', day).map(({ segments }) => segments[0]?.flightNumber ?? '');
  expect(new Set(numbers).size).toBe(numbers.length);
  for (const number of numbers) expect(findFlight(number)?.number).toMatch(/^\d{4}$/);
  // Well formed, but numbering starts at 1100, so no such flight exists.
  expect(journeyOf('0000.20270305')).toBeUndefined();
});
