/** What a route may want to know beside names and documents. */
export const advancedPassengerInformationCodes = {
  /** Two addresses of everybody who has a seat. */
  DOCA: 'DOCA',
  /** Somebody to call. */
  PCTC: 'PCTC',
  /** The redress number. */
  TSA: 'RTSA',
} as const;
