/*
 * Takes the passengers of a purchase in progress. The purchase is looked for first, then the form
 * is checked, and only a form without mistakes is registered, so a refused one can be corrected
 * and sent again. The hold options need a live purchase too, and are an empty list.
 */
import type {
  PassengersFailure,
  PassengersRequest,
  PassengersResponse,
} from '../../app/api/types/passengers';
import { serverMessageCodes } from '../../app/config/serverMessageCodes';
import { ok, type Routes, type SandboxAnswer } from '../http';
import { findOffer, findShopping, type Shopping } from '../world/offers';
import { registerPassengers } from '../world/purchases';
import { departureOf } from '../world/timetable';

const refused = (failure: PassengersFailure): SandboxAnswer => ({
  status: 400,
  body: { statusCode: 400, ...failure } satisfies PassengersFailure,
});

const twoDays = 48 * 60 * 60_000;

/**
 * Looks at the first leg of the first flight chosen. A departure 47 hours away is soon, one at 48
 * or more isn't, and one already past counts as soon. If the offer isn't found, the answer is no.
 */
function leavesSoon({ selectedFlights }: Shopping): boolean {
  const firstLeg = findOffer(selectedFlights[0] ?? '')?.legs[0];
  return !!firstLeg && new Date(departureOf(firstLeg)).getTime() - Date.now() < twoDays;
}

/** What the airline finds wrong, field by field. Some values are there to be refused: see README.md. */
function findMistakes(shopping: Shopping, request: PassengersRequest): Record<string, string[]> {
  const { passengersData, contactInformation, emergencyContact } = request;
  // Each row has a field, the key of its message and whether it is wrong. All are tested, so that
  // several mistakes come back together.
  const mistakes: [string, string, boolean][] = [
    ...passengersData.map(({ document }, index): [string, string, boolean] => [
      `passengersData[${index}].document.documentNumber`,
      'form.document-number-pattern',
      document?.documentNumber === '99999999',
    ]),
    [
      'contactInformation.emails',
      'form.email-pattern',
      !!contactInformation.emails?.[0]?.endsWith('@rebota.test'),
    ],
    [
      'contactInformation.phones[0].number',
      'form.number-pattern',
      contactInformation.phones?.[0]?.number === '99999999',
    ],
    ['emergencyContact.phone', 'form.number-pattern', emergencyContact.phone === '99999999'],
    [
      'GENERAL_REQUEST',
      serverMessageCodes.PASSENGER.ERROR.MEAL_NOT_ALLOWED,
      leavesSoon(shopping) &&
        passengersData.some((passenger) => passenger.specialPreferences?.mealPreference),
    ],
  ];
  // If only the second passenger has the refused document number, this gives one entry,
  // "passengersData[1].document.documentNumber", with its key in a list. No mistakes give an empty
  // object, which the route takes as approval.
  return Object.fromEntries(mistakes.flatMap(([field, key, isWrong]) => (isWrong ? [[field, [key]]] : [])));
}

/** Who travels. */
export const checkout: Routes = {
  'POST /v1/checkout/passengers': ({ body }) => {
    const request = body as PassengersRequest;
    const shopping = findShopping(request.shoppingId);
    // Only the first address is looked at. Its ending makes a purchase that is still alive answer
    // as expired.
    const isTooLate = request.contactInformation.emails?.[0]?.endsWith('@vencida.test');
    if (!shopping || isTooLate) return refused({ errorMessage: 'gds.checkout.session.expired' });
    const validationDetails = findMistakes(shopping, request);
    if (Object.keys(validationDetails).length > 0) {
      return refused({ errorMessage: 'VALIDATION_ERROR', validationDetails });
    }
    registerPassengers(request);
    // Just these five fields go back; the rest of what was sent, such as meal preferences, stays
    // out of the answer.
    const passengersData = request.passengersData.map(
      ({ passengerIndex, passengerType, firstName, lastName, document }) => ({
        passengerIndex,
        passengerType,
        firstName,
        lastName,
        document,
      }),
    );
    return ok({ passengersData } as PassengersResponse);
  },
  'GET /v2/booking/holdOptions': ({ query }) =>
    findShopping(query.get('shoppingId'))
      ? ok({ holdOptions: [] })
      : refused({ errorMessage: 'gds.checkout.session.expired' }),
};
