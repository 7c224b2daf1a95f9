/**
 * Builds the set of message keys for which a failed check-in request also sends the counter event.
 * Keys are put together from a service prefix and a suffix, and reportCheckinFailure looks them up
 * as whole strings, so a key has to match exactly.
 */
const itinerary = 'checkin.error.itinerary-service';
const flight = 'checkin.error.flight-details-service';
const checkin = 'checkin.error.check-in-service';

/**
 * Each code becomes a key of its own: WCHR gives
 * checkin.error.itinerary-service.forbidden-ssr.WCHR. The bare forbidden-ssr key is no prefix
 * match, so a code that is absent here sends no counter event.
 */
const services = [
  ...['UMNR', 'UNMR', 'BLND', 'BSCT', 'CBBG', 'CKIN', 'DEAF', 'DEPA', 'DEPU', 'DPNA', 'EXST', 'MAAS', 'MEDA'],
  ...['OXYG', 'PETC', 'STCR', 'TWOV', 'WCBD', 'WCBW', 'WCHC', 'WCHR', 'WCHS', 'WCMP', 'WCOB', 'WEAP', 'XBAG'],
];

/** The refusals that the counter at the airport has to handle. They only decide what analytics is told. */
export const CheckInToCounterErrors: ReadonlySet<string> = new Set([
  `${itinerary}.code-share-reservation`,
  `${itinerary}.reservation-from-sublos`,
  `${itinerary}.ps-prefix-in-ticket-info`,
  `${itinerary}.forbidden-ssr`,
  ...services.map((service) => `${itinerary}.forbidden-ssr.${service}`),
  'checkin.passenger-data.service.segment-status-is-sa',
  `${flight}.flight-status-is-CLOSED`,
  `${flight}.flight-status-is-CLOSE`,
  `${flight}.flight-status-is-FINAL`,
  `${flight}.flight-status-is-OPENA`,
  `${flight}.least-less-than-45-minutes`,
  `${flight}.reservation-is-expired`,
  `${flight}.least-less-than-available-minutes`,
  `${checkin}.passenger-in-watchlist`,
  `${checkin}.passenger-not-entitled-to-signature-seat`,
  `${checkin}.invalid-priority-classification-code`,
  'checkin.error.select-seat-service.pre-reserved-seat-not-successful',
  'checkin.error.update-security-info-service.tim-not-ok-to-board',
  'checkin.error.validate-security-info.tim-not-ok-to-board',
]);
