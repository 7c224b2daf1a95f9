// Travel assistance, sold by a partner on a page of its own.
//
// - `quote(booking, host)`: the partner's plans for a booking; nothing when the booking lacks what they ask for.
// - `insure(booking)`, `isInsured(booking)`: whether the booking has a plan.

import type { Booking } from '../../app/api/types/booking';
import type { QuotedProduct, TravelAssistanceQuotes } from '../../app/api/types/travelAssistance';
import { currencyTypes } from '../../app/config/currencies';
import { cents } from './money';
import { daysAfter } from './timetable';

// The price is for a passenger and a day, in the countries around.
const plans = [
  { productCode: 'ESE35', name: 'Esencial', cover: 'USD 35.000', price: 3_150.35 },
  { productCode: 'PLU60', name: 'Plus', cover: 'USD 60.000', price: 4_890.9 },
  { productCode: 'TOT150', name: 'Total', cover: 'USD 150.000', price: 8_240.15 },
];
const farAway = 1.6;
/** For a trip whose way back nobody knows. */
const daysOneWay = 15;

const dayOf = (time = '') => time.slice(0, 10);

export function quote(
  { bookingMetadata, legs, passengersData }: Booking,
  host: string,
): TravelAssistanceQuotes | undefined {
  const beginDate = dayOf(legs[0]?.segments[0]?.departure);
  if (!beginDate || bookingMetadata.bookingStatus === 'MISSING_INFO') return undefined;
  const endDate =
    legs.length > 1 ? dayOf(legs.at(-1)?.segments.at(-1)?.arrival) : daysAfter(beginDate, daysOneWay);
  const days = (Date.parse(endDate) - Date.parse(beginDate)) / 86_400_000 + 1;
  const isFar = bookingMetadata.market === 'INTERNATIONAL';
  return {
    passenger: passengersData.length,
    beginDate,
    endDate,
    quotedProducts: plans.map(({ productCode, name, cover, price }): QuotedProduct => {
      const each = cents(price * days * (isFar ? farAway : 1));
      return {
        productCode,
        rateCode: isFar ? 'MUNDO' : 'REGION',
        name,
        description: `Hasta ${cover} de asistencia médica`,
        total: cents(each * passengersData.length),
        currency: currencyTypes.ARS,
        coverageDetailUrl: `http://${host}/web/asistencia/planes/${productCode}`,
      };
    }),
  };
}

const insured = new Set<string>();

export const insure = (reservationCode: string) => insured.add(reservationCode);
export const isInsured = ({ bookingMetadata }: Booking) => insured.has(bookingMetadata.reservationCode);
