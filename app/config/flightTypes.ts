/** In the order of the search box, whose first choice is the first one. */
export const flightTypes = {
  ROUND_TRIP: 'ROUND_TRIP',
  ONE_WAY: 'ONE_WAY',
  MULTIDESTINY: 'MULTIDESTINY',
} as const;

export type FlightType = keyof typeof flightTypes;
