import { checkArraysMatching } from '@/helpers/lists';

export const reservationNotIssuedWarningMessages = [
  'gds.booking.warn.unticketedWarning',
  'gds.booking.warn.bookingUpdatedNotTicketedWarning',
  'gds.booking.warn.authorizationFailure',
];

export const reservationNotIssuedConfirmationSuccessMessage = ['gds.booking.info.confirmationsuccess'];

/** The reservation was made, and its tickets were not: these messages say so, and no others. */
export const isReservationNotIssued = (warnings?: readonly string[], infoMessages?: readonly string[]) =>
  checkArraysMatching(warnings && [...warnings], [...reservationNotIssuedWarningMessages]) &&
  checkArraysMatching(infoMessages && [...infoMessages], [...reservationNotIssuedConfirmationSuccessMessage]);
