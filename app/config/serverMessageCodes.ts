/** Messages of the airline's API that a screen answers with more than their text. */
export const serverMessageCodes = {
  BOOKING: {
    ERROR: {
      NO_ITINERARY: 'gds.booking.error.thereIsNotItinerary',
      INVALID_TAX_PAYER_NUMBER: 'booking.document.document-number.not-valid',
      EXPIRED_PNR: 'gds.booking.error.pnrNotExistOrInformationWrong',
    },
    WARNING: {
      MEALS: 'gds.booking.warn.errorAddingSpecialMealType',
    },
  },
  PASSENGER: {
    ERROR: {
      MEAL_NOT_ALLOWED: 'gds.passenger.meal-preference.not-allowed',
    },
  },
  SEATS_PURCHASE: {
    CHANGE_SEATS_SUCCESS: 'gds.booking.info.ancillariesMTOConfirmationsuccess',
    FAILED_ASIGN_SEATS: 'gds.booking.warn.ssrFailedToAddSomeSeats',
    FAILED_ASIGN_SEATS_REFUND: 'gds.checkout.error.UNABLE_TO_REPRICE_REFUND',
    ERROR_PAYMENT_SEATS: 'gds.booking.warn.error-payment-seat-selection',
    ERROR_PARSING_RESERVATION_ANCILLARIES: 'gds.booking.warn.errorParsingGetReservationAncillaries',
    ERROR_PAYMENT_RESERVING: 'gds.booking.warn.errorReservingAncillaries',
    ERROR_PAYMENT_REFUND: 'gds.booking.warn.errorAerMtoAncillaryRefund',
  },
} as const;
