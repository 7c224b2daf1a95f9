/*
 * Loads the seeded bookings afresh on seven dates in a row, and checks how many have both flights
 * and payments, and that their departures, segments and totals hold together.
 */
import type { Booking } from '../../app/api/types/booking';

afterEach(() => jest.useRealTimers());

// The timetable differs from one day of the week to the next.
test.each([1, 2, 3, 4, 5, 6, 7])('a sandbox that starts on day %i of a week has its bookings', (day) => {
  // This comes before the require, because the seeds take their date from the clock while they
  // load.
  jest.useFakeTimers({ now: new Date(2031, 11, day + 20, 23, 50) });
  jest.isolateModules(() => {
    require('./seededBookings');
    const bookings: Booking[] = require('./bookings').allBookings();
    // Fifteen are seeded; PRECIO has no payments and VACIOS no flights, which leaves 13.
    const paid = bookings.filter(({ legs, payments }) => legs.length && payments.length);
    expect(paid).toHaveLength(13);
    for (const { legs, revenueData, passengerSegments } of paid) {
      const segments = legs.flatMap((leg) => leg.segments);
      expect(segments.map(({ departure }) => departure)).toEqual(
        segments.map(({ departure }) => departure).sort(),
      );
      expect(passengerSegments).toHaveLength(segments.length);
      expect(revenueData.total).toBeGreaterThan(0);
    }
  });
});
