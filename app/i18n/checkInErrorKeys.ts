/** Special services that refuse online check-in and have a text of their own. The first one found decides. */
export const ForbiddenSSRErrorCode = {
  UMNR: 'UMNR',
  BLND: 'BLND',
  DEAF: 'DEAF',
  BSCT: 'BSCT',
  CBBG: 'CBBG',
  CKIN: 'CKIN',
  DEPA: 'DEPA',
  DEPU: 'DEPU',
  DPNA: 'DPNA',
  EXST: 'EXST',
  MAAS: 'MAAS',
  MEDA: 'MEDA',
  PETC: 'PETC',
  STCR: 'STCR',
  TWOV: 'TWOV',
  WCBD: 'WCBD',
  WCHR: 'WCHR',
  WCHS: 'WCHS',
  WCHC: 'WCHC',
  WCOB: 'WCOB',
  WCOG: 'WCOG',
  WEAP: 'WEAP',
  WMDR: 'WMDR',
  WCMP: 'WCMP',
  XBAG: 'XBAG',
} as const;
export type ForbiddenSSR = keyof typeof ForbiddenSSRErrorCode;

/** What the check-in service answers when it refuses. */
export const ServiceErrorMessage = {
  PNR_NOT_FOUND: 'checkin.error.service.pnr-not-found',
  FLIGHT_NOT_INITIALIZED: 'checkin.error.service.flight-not-initialized',
  SEGMENTS_NOT_FOUND: 'checkin.error.service.segments-not-found',
  PNR_PATTERN_WRONG: 'checkin.pnr.pattern',
  UNKNOWN_ERROR: 'checkin.error.service.unknown-error',
  SUBLOS_RESERVATION: 'checkin.error.itinerary-service.reservation-from-sublos',
  LEAST_MORE_THAN_48HOURS: 'checkin.error.flight-details-service.least-more-than-48-hours',
  SEGMENT_WITH_CONNECTIONS: 'checkin.error.itinerary-service.segment-with-connections-found',
  SEGMENT_WITH_HIDDEN_STOP: 'checkin.error.itinerary-service.segment-with-hidden-stop',
  SEGMENTS_MULTIDESTITY: 'checkin.error.itinerary-service.segments-multidestiny',
  FORBIDDEN_SSR: 'checkin.error.itinerary-service.forbidden-ssr',
  MARKET_NO_CABOTAGE: 'checkin.error.itinerary-service.market-no-cabotage',
  LASTNAME_DOESNT_MATCH: 'checkin.error.itinerary-service.lastname-doesnt-match-reservations',
  PASSENGER_AMOUNT_EXCEDED: 'checkin.error.service.passenger-amount-exceded',
  RESERVATION_INTERLINE: 'checkin.error.itinerary-service.reservation-is-interline',
  RESERVATION_SUBLOS_CASE_9: 'checkin.passenger-data.service.segment-status-is-sa',
  RESERVATION_SUBLOS_CASE_11: 'checkin.error.itinerary-service.ps-prefix-in-ticket-info',
} as const;

/** The texts for those answers that have one of their own. */
export const ErrorMessageKey = {
  PNR_NOT_FOUND: 'checkin.error.message.pnr-not-found',
  FLIGHT_NOT_INITIALIZED: 'checkin.error.message.flight-not-initialized',
  SEGMENTS_NOT_FOUND: 'checkin.error.message.segments-not-found',
  PNR_PATTERN_WRONG: 'checkin.error.message.pnr-pattern-wrong',
  UNKNOWN_ERROR: 'checkin.error.message.unknown-error',
  SUBLOS_RESERVATION: 'checkin.error.message.reservation-from-sublos',
  LEAST_MORE_THAN_48HOURS: 'checkin.error.message.least-more-than-48-hours',
  SEGMENT_WITH_CONNECTIONS: 'checkin.error.message.segment-with-connections-found',
  SEGMENTS_MULTIDESTITY: 'checkin.error.message.segments-multidestiny',
  FORBIDDEN_SSR: 'checkin.error.message.forbidden-ssr',
  MARKET_NO_CABOTAGE: 'checkin.error.message.market-no-cabotage',
  LASTNAME_DOESNT_MATCH: 'checkin.error.itinerary-service.lastname-doesnt-match-reservations',
  PASSENGER_AMOUNT_EXCEDED: 'checkin.error.message.passenger-amount-exceded',
} as const;

/** From the service's answer to the key of its text. */
export const checkInErrorMessageKeys: Readonly<Record<string, string>> = Object.fromEntries(
  Object.entries(ErrorMessageKey).map(([name, key]) => [
    ServiceErrorMessage[name as keyof typeof ErrorMessageKey],
    key,
  ]),
);
