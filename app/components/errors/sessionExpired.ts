/** What the server says when the traveller took longer than the search, the checkout or the booking lasts. */
export const SessionExpiredError = {
  CHECKOUT: 'gds.checkout.session.expired',
  BOOKING: 'gds.booking.session.expired',
  FLIGHT: 'gds.flight.session.expired',
} as const;
