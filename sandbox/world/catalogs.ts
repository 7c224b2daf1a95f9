// The lists that hardly ever change.
//
// - `airlines`, `cabins`, `documentTypes`, `passengerTypes()`, `specialServiceRequests`, `meals`.

import type {
  Airline,
  Cabin,
  DocumentType,
  PassengerType,
  SpecialServiceRequest,
} from '../../app/api/types/catalogs';

/**
 * ZJ leaves teamMember out, so it reads as undefined there and not as false.
 */
export const airlines: Airline[] = [
  { iataCode: 'QY', name: 'Corvana Solvane', teamMember: true },
  { iataCode: 'IW', name: 'Ibermar', teamMember: true },
  { iataCode: 'NZ', name: 'Nortaza', teamMember: true },
  { iataCode: 'ZJ', name: 'Aerovías del Litoral' },
];

/**
 * The code Economy is also written out in newBooking and in bookingClassOf, so a new spelling has
 * to reach those two as well.
 */
export const cabins: Cabin[] = [
  { code: 'Economy', name: 'Economy', active: true },
  { code: 'PremiumEconomy', name: 'Premium Economy', active: true },
  { code: 'Business', name: 'Business', active: true },
];

/**
 * minDigits and maxDigits repeat the lengths that validationExpression allows, so they change
 * together. For CUIT the two digits of the prefix count too: 2 + 8 gives 10 and 2 + 9 gives 11. LE
 * stays in the list with active set to false, so being listed does not mean being on offer.
 */
export const documentTypes: DocumentType[] = [
  {
    code: 'DNI',
    codeGds: 'NI',
    name: 'DNI',
    active: true,
    validationExpression: '^[0-9]{7,8}$',
    minDigits: 7,
    maxDigits: 8,
    expires: false,
  },
  {
    code: 'P',
    codeGds: 'PP',
    name: 'Pasaporte',
    active: true,
    validationExpression: '^[A-Za-z0-9]{6,12}$',
    minDigits: 6,
    maxDigits: 12,
    expires: true,
  },
  {
    code: 'CI',
    name: 'Cédula de identidad',
    active: true,
    showInPassengerData: true,
    validationExpression: '^[A-Za-z0-9]{5,12}$',
    minDigits: 5,
    maxDigits: 12,
    expires: true,
  },
  {
    code: 'CUIT',
    name: 'CUIT',
    active: true,
    showInCheckout: true,
    showInPassengerData: false,
    validationExpression: '^(20|23|24|27)[0-9]{8,9}$',
    minDigits: 10,
    maxDigits: 11,
    expires: false,
  },
  {
    code: 'LE',
    name: 'Libreta de enrolamiento',
    active: false,
    validationExpression: '^[0-9]{6,8}$',
    minDigits: 6,
    maxDigits: 8,
    expires: false,
  },
];

/** A day so many years before today, and some days later. */
function bornAgo(years: number, days = 0): string {
  // Today is read at each call, which is why passengerTypes is a function and not a fixed list.
  const date = new Date();
  // A 29 February without a counterpart rolls over: two years before 2028-02-29 comes out as
  // 2026-03-01.
  date.setFullYear(date.getFullYear() - years);
  // The extra day keeps neighbouring types from overlapping. On 2025-06-30 the youngest adult is
  // born on 2013-06-30 and the oldest child on 2013-07-01. setDate carries past the end of a month
  // by itself.
  date.setDate(date.getDate() + days);
  return date.toISOString().slice(0, 10);
}

/** Infants are under two, children under twelve. */
export const passengerTypes = (): PassengerType[] => [
  {
    code: 'ADT',
    active: true,
    frequentFlyerAllowed: true,
    ssrAllowed: true,
    earliestBirthdate: bornAgo(120),
    latestBirthdate: bornAgo(12),
  },
  {
    code: 'CHD',
    active: true,
    frequentFlyerAllowed: true,
    ssrAllowed: true,
    earliestBirthdate: bornAgo(12, 1),
    latestBirthdate: bornAgo(2),
  },
  {
    code: 'INF',
    active: true,
    frequentFlyerAllowed: false,
    ssrAllowed: false,
    earliestBirthdate: bornAgo(2, 1),
    latestBirthdate: bornAgo(0),
  },
];

/**
 * The three wheelchair codes differ in how far the help goes: to the plane, over the stairs or to
 * the seat.
 */
export const specialServiceRequests: SpecialServiceRequest[] = [
  { code: 'WCHR', name: 'Silla de ruedas hasta el avión' },
  { code: 'WCHS', name: 'Silla de ruedas y ayuda con las escaleras' },
  { code: 'WCHC', name: 'Silla de ruedas hasta el asiento' },
  { code: 'BLND', name: 'Asistencia para persona ciega' },
  { code: 'DEAF', name: 'Asistencia para persona sorda' },
  { code: 'DPNA', name: 'Asistencia para persona con discapacidad intelectual' },
];

/**
 * Same type as the requests above but a list apart, so a meal code is not found among
 * specialServiceRequests.
 */
export const meals: SpecialServiceRequest[] = [
  { code: 'VGML', name: 'Vegetariana' },
  { code: 'GFML', name: 'Sin gluten' },
  { code: 'DBML', name: 'Para diabéticos' },
  { code: 'KSML', name: 'Kosher' },
  { code: 'LSML', name: 'Baja en sodio' },
  { code: 'CHML', name: 'Para chicos' },
];
