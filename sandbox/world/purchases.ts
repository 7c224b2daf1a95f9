// From the passengers to a paid booking.
//
// - `registerPassengers(shopping, request)`: who travels; needed before anything is bought.
// - `book(shopping, payments, isPaid)`: each call makes another booking, which waits for its payment or has its tickets.
// - `lacksMeal(shopping)`: somebody asked for a meal that can't be had.
// - `issue(booking, payments)`: the tickets of a booking that was waiting.
// - `changeFlights(booking, shopping, payments)`: the same booking with other flights.

import type { Booking, BookingPassenger } from '../../app/api/types/booking';
import type { PassengerTypeCode } from '../../app/api/types/catalogs';
import type { PassengerRequest, PassengersRequest } from '../../app/api/types/passengers';
import type { PurchasePayment } from '../../app/api/types/purchase';
import { newBooking, saveBooking } from './bookings';
import { documentTypes, meals, specialServiceRequests } from './catalogs';
import { findOffer, type Offer, type Shopping } from './offers';
import { changesOf } from './summaries';

const passengers = new Map<string, PassengersRequest>();

export const registerPassengers = (request: PassengersRequest) => passengers.set(request.shoppingId, request);
export const findPassengers = (shopping: Shopping) => passengers.get(shopping.id);

/** The kitchen can't make it: whoever asks for it is booked without, and is told so. */
const missingMeal = 'KSML';

export const lacksMeal = (shopping: Shopping): boolean =>
  findPassengers(shopping)?.passengersData?.some(
    ({ specialPreferences }) => specialPreferences?.mealPreference === missingMeal,
  ) ?? false;

const describe = (list: { code: string; name: string }[], code: string) =>
  list.find((item) => item.code === code)?.name ?? code;

/** As the booking keeps them: documents by the catalog's codes, services with their names. */
function booked({ document, specialPreferences, ...passenger }: PassengerRequest): BookingPassenger {
  const { passengerIndex, passengerType, firstName = '', lastName = '' } = passenger;
  const catalogType = documentTypes.find(
    ({ code, codeGds }) => (codeGds ?? code) === document?.documentType,
  )?.code;
  const { mealPreference, specialServiceRequests: requests = [] } = specialPreferences ?? {};
  return {
    passengerIndex,
    passengerType: passengerType as PassengerTypeCode,
    firstName,
    lastName,
    document: document && {
      documentType: catalogType ?? document.documentType,
      documentNumber: document.documentNumber,
    },
    specialPreferences: specialPreferences && {
      mealPreference:
        mealPreference && mealPreference !== missingMeal
          ? { mealDescription: describe(meals, mealPreference) }
          : null,
      specialServiceRequests: requests.map(({ code }) => ({
        code,
        description: describe(specialServiceRequests, code),
      })),
    },
  };
}

const soldLegs = ({ legs, brand }: Offer) => legs.map(({ segments }) => ({ brandId: brand.code, segments }));

export function book(
  shopping: Shopping,
  payments: PurchasePayment[],
  bookingStatus: 'CONFIRMED' | 'NOT_ISSUED' | 'UNTICKETED',
  expirationDate?: string,
): Booking {
  const { passengersData = [], contactInformation } = findPassengers(shopping) ?? {};
  return saveBooking(
    newBooking({
      legs: shopping.selectedFlights.flatMap((offerId) => findOffer(offerId) ?? []).flatMap(soldLegs),
      passengersData: passengersData.map(booked),
      payments,
      emails: contactInformation?.emails ?? [],
      metadata: { bookingStatus, cabinClass: shopping.search.cabinClass, expirationDate },
    }),
  );
}

type Legs = Parameters<typeof newBooking>[0]['legs'];

const endsOf = (leg?: Legs[number]) => `${leg?.segments[0]?.origin}-${leg?.segments.at(-1)?.destination}`;

/** A bag stays with its leg, also when that leaves from another airport now. */
const extrasOn = (booking: Booking, legs: Legs): Booking['ancillaryInformation'] => ({
  ancillaryPassengers: booking.ancillaryInformation.ancillaryPassengers.map((passenger) => ({
    ...passenger,
    ancillaryGroups: passenger.ancillaryGroups.map((group) => ({
      ...group,
      ancillaryLegs: group.ancillaryLegs.map((extras) => {
        const route = `${extras.leg.origin}-${extras.leg.destination}`;
        const position = booking.legs.findIndex((leg) => endsOf(leg) === route);
        const [origin = '', destination = ''] = endsOf(legs[position]).split('-');
        return { ...extras, leg: { origin, destination } };
      }),
    })),
  })),
});

const again = (
  booking: Booking,
  legs: Legs,
  payments: PurchasePayment[],
  bookingStatus = 'CONFIRMED',
): Booking =>
  saveBooking({
    ...newBooking({
      legs,
      payments,
      passengersData: booking.passengersData,
      emails: booking.contactInformation.emails,
      metadata: { ...booking.bookingMetadata, bookingStatus, expirationDate: undefined },
    }),
    ancillaryInformation: extrasOn(booking, legs),
  });

export const issue = (booking: Booking, payments: PurchasePayment[]): Booking =>
  again(booking, booking.legs, payments);

export function changeFlights(
  booking: Booking,
  shopping: Shopping,
  payments: PurchasePayment[],
  status: string,
): Booking {
  const changes = changesOf(shopping, booking);
  const legs = booking.legs.flatMap((leg) => {
    const change = changes.find((candidate) => candidate.leg === leg);
    return change ? soldLegs(change.offer) : [leg];
  });
  return again(booking, legs, [...booking.payments, ...payments], status);
}
