/** Milliseconds in a second. */
export const ONE_THOUSAND = 1000;
/** Seconds in a minute. */
export const MINUTE = 60;
