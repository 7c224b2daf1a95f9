import { createSelector } from '@reduxjs/toolkit';
import type { BookingLeg, BookingPassenger } from '@/api/types/booking';
import type { BrandConfigurations } from '@/api/types/offers';
import { fullName } from '@/helpers/texts';
import { mapBrandConfigurations } from '@/store/shopping/brandConfigurations';
import type { RootState } from '@/store/types';
import { BookingFlightStatus, mapBookingOptions } from './options';

// One list and one record for every booking that lacks them: a selector's result changes only with its input.
const none: never[] = [];
const nothing = {};

export const isFetchingBooking = (state: RootState) => state.booking.isFetching;
export const getBookingData = (state: RootState) => state.booking.data;
export const getBookingError = (state: RootState) => state.booking.error;
export const getBookingErrorCode = (state: RootState) => getBookingError(state)?.statusCode ?? null;
export const getBookingErrorMessage = (state: RootState) => getBookingError(state)?.errorMessage ?? null;
export const isUnticketedBooking = (state: RootState) => getBookingData(state)?.isUnticketed ?? false;

export const getBookingMetadata = (state: RootState) => getBookingData(state)?.bookingMetadata ?? null;
export const getBookingStatus = (state: RootState) => getBookingMetadata(state)?.bookingStatus ?? '';
export const getBookingFlightType = (state: RootState) => getBookingMetadata(state)?.flightType ?? '';
export const getIsExternalBooking = (state: RootState) => getBookingMetadata(state)?.external ?? false;
export const getBookingReservationCode = (state: RootState) =>
  getBookingMetadata(state)?.reservationCode ?? null;
/** The deadline of a booking that waits for its payment. */
export const getBookingPaymentExpirationDate = (state: RootState) =>
  getBookingMetadata(state)?.expirationDate ?? '';
export const getBookingFlightStatus = (state: RootState) =>
  getBookingMetadata(state)?.delayed === true && BookingFlightStatus.DELAYED;
export const getSummaryMetadataRoutes = (state: RootState) => getBookingMetadata(state)?.routes ?? null;

/** The routes as the query of a rules request. */
export const mapFlightRoutes = createSelector(
  getSummaryMetadataRoutes,
  (routes) =>
    routes
      ?.map((route) => `&route=${route}`)
      .join('')
      .replace('&', '?') ?? null,
);

export const getBookingLegs = (state: RootState): BookingLeg[] => getBookingData(state)?.legs ?? none;

const noLongerFlown = 'WK';

/** The flights that the airline does not fly as booked; of a leg with connections, only the first one counts. */
export const getBookingCancelledSegmentStatus = createSelector(getBookingLegs, (legs) =>
  legs
    .flatMap(({ segments }) => segments?.slice(0, 1) ?? none)
    .filter(({ status }) => status === noLongerFlown),
);

/** The arrival of the last flight: soon after it the booking is past. */
export const getBookingExpirationDate = (state: RootState) =>
  getBookingLegs(state).at(-1)?.segments?.at(-1)?.arrival ?? '';
export const getBookingFirstDepartureDates = (state: RootState) =>
  getBookingLegs(state)[0]?.segments?.[0]?.departure ?? null;

export const getBookingPassengersData = (state: RootState): BookingPassenger[] =>
  getBookingData(state)?.passengersData ?? none;

export const getBookingPassengersDataList = createSelector(
  (state: RootState) => getBookingData(state)?.passengersData,
  (passengers) =>
    passengers?.map(
      ({ firstName, lastName, passengerIndex, passengerType, document, specialPreferences }) => ({
        passengerIndex,
        passengerType,
        name: fullName({ firstName, lastName }),
        document,
        specialPreferences,
      }),
    ),
);

export const getBookingPassengersByIndex = (state: RootState, index: number) => {
  const passengers = getBookingPassengersDataList(state);
  return passengers?.length ? passengers.find(({ passengerIndex }) => passengerIndex === index) : null;
};

/** The passengers' names by their index. */
export const getBookingPassengersWithIndex = createSelector(
  getBookingPassengersDataList,
  (passengers): Record<number, string> =>
    Object.fromEntries((passengers ?? none).map(({ passengerIndex, name }) => [passengerIndex, name])),
);

export const getBookingPassengerSegments = (state: RootState) =>
  getBookingData(state)?.passengerSegments ?? none;
export const getBookingPassengerAncillaries = (state: RootState) => {
  const data = getBookingData(state);
  return data ? data.ancillaryInformation?.ancillaryPassengers : none;
};

export const getBookingPostBookingOptions = (state: RootState) =>
  getBookingData(state)?.postBookingOptions ?? none;
export const getPostBookingOptions = createSelector(getBookingPostBookingOptions, mapBookingOptions);

const extras = ['ADDITIONAL_BAGS', 'SPECIAL_BAGS', 'VIP_LOUNGE'];
export const allowsAncillariesPurchase = (state: RootState) =>
  getBookingPostBookingOptions(state).some(({ option, enabled }) => enabled && extras.includes(option));

export const getBookingPriceBreakdown = (state: RootState) => {
  const data = getBookingData(state);
  return data?.priceBreakdown ?? data?.priceBreakdownMiles ?? null;
};
export const getBookingTotal = (state: RootState) => getBookingPriceBreakdown(state)?.total ?? null;

export const getBrandConfigurations = (state: RootState): BrandConfigurations =>
  getBookingData(state)?.fareRules?.[0]?.brandConfigurations ?? nothing;
export const mapFareRules = createSelector(getBrandConfigurations, mapBrandConfigurations);

export const getBookingEmails = (state: RootState): string[] =>
  getBookingData(state)?.contactInformation?.emails ?? none;

export const isFetchingEmailAddition = (state: RootState) => state.emailAddition.isFetching;
export const getEmailAdditionData = (state: RootState) => state.emailAddition.data;
export const getEmailAdditionError = (state: RootState) => state.emailAddition.error;
