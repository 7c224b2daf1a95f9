import { createSelector } from '@reduxjs/toolkit';
import { currencyTitles } from '@/config/currencies';
import { formattedAmount } from '@/helpers/formattedAmount';
import { capitalizeFullName } from '@/helpers/texts';
import { getBookingPassengersWithIndex } from '../booking/selectors';
import { getSeatsSelection } from './selectors';

/** What the chosen seats cost, flight by flight. A seat that a passenger had already costs nothing. */
export const getSeatsPurchaseDetails = createSelector(
  [getSeatsSelection, getBookingPassengersWithIndex],
  (grid, names) => {
    const flights = grid?.flat().filter(({ selection }) => selection.length > 0);
    const seats = flights?.flatMap(({ selection }) => selection) ?? [];
    const currency = seats.find((seat) => seat.currency)?.currency ?? currencyTitles.ARS;
    const sumOf = (chosen: typeof seats) => chosen.reduce((sum, { amount = 0 }) => sum + amount, 0);
    return {
      totalSeatsPurchaseAmount: sumOf(seats),
      details: flights?.map(({ origin, destination, selection }) => ({
        title: `${origin} - ${destination}`,
        price: formattedAmount(sumOf(selection), currency),
        entries: selection.map(({ seat, passengerIndex, amount = 0 }) => ({
          title: [seat, capitalizeFullName(names[passengerIndex])].filter(Boolean).join('   '),
          price: formattedAmount(amount, currency),
        })),
      })),
      currency,
    };
  },
);
