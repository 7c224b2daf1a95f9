/*
 * Runs purchases from the flight search to the booking read back, through one store that the tests
 * share. The helpers build on each other: reachPayment chooses flights, fetches payment options
 * and sends the passengers; payWith stores a card choice with its form and sends the purchase;
 * readBack fetches the booking under the code that was answered. Later steps take ids, prices and
 * choices from what earlier ones left in the store, so their order matters. In the failure tests
 * the card or document number entered decides the outcome.
 */
import axios from 'axios';
import { getApi } from '@/api/client';
import type { CitySuggestion } from '@/api/types/catalogs';
import type { SeatsMapPurchase } from '@/api/types/seats';
import { endpoints } from '@/config/endpoints';
import { paymentProducts } from '@/config/payment';
import { getBookingData, getBookingPassengerAncillaries } from '../postbooking/booking/selectors';
import { fetchBooking } from '../postbooking/booking/slice';
import { startInTest } from '../startInTest';
import { sendAncillaries } from './ancillaries/generation';
import { getAncillariesSummaryTotal } from './ancillaries/generationSelectors';
import { getAdditionalAncillariesPassengers, getAncillariesGroups } from './ancillaries/offerSelectors';
import { fetchAncillaries, updateAncillary } from './ancillaries/offers';
import { fetchPaymentMethods } from './catalogs/paymentMethods';
import {
  getFlightSummaryData,
  getFlightSummaryTotal,
  getSummaryMetadataLastArrivalDate,
  getSummaryMetadataShoppingId,
} from './flightSummary/selectors';
import { fetchFlightExchangeSummary, fetchFlightSummary } from './flightSummary/slice';
import { sendPassengersData } from './passengers/slice';
import {
  createPassengersInitialStructure,
  resetPassengersData,
  updateContactInformationFormValues,
  updatePassengerFormValues,
} from './passengersData';
import type { PaymentOptionItem } from './paymentOptions/normalise';
import {
  getAmount,
  getCurrency,
  normalizeMultiplePaymentOptions,
  normalizePaymentOptions,
} from './paymentOptions/selectors';
import { fetchPaymentOptions } from './paymentOptions/slice';
import {
  getCreditCardFormValues,
  getSelectedPaymentOptions,
  mapFixedInstallmentsByIndex,
} from './payments/selectors';
import {
  type CardFormValues,
  resetPayments,
  updateCreditCardValues,
  updateMultipleOptions,
  updateSelectedPaymentOptions,
} from './payments/slice';
import {
  getMercadoPagoEpochExpirationDateReserve,
  getMercadoPagoRedirectUrl,
  getPurchaseGenerationInfoMessages,
  getPurchaseGenerationWarning,
  getPurchaseStatus,
  mapBookingPurchaseData,
} from './purchaseGeneration/selectors';
import {
  sendAncillariesPurchase,
  sendBookingExchanges,
  sendBookingPurchase,
  sendIssuePurchase,
  sendMercadoPagoPurchase,
  sendSeatPurchase,
} from './purchaseGeneration/slice';
import { fetchMercadoPagoReservation, getPurchaseMercadoPagoTotalPrice } from './purchaseMercadoPago';
import { fetchExchangeFlightSearchResults, fetchSearchResults } from './searchResults';

const { dispatch, read } = startInTest();

const now = new Date('2024-03-05T12:00:00-03:00');
beforeAll(async () => {
  // The timetable and the fares go by the day: on this one there are flights, and seats.
  jest.useFakeTimers({
    now,
    doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate', 'setTimeout', 'clearTimeout'],
  });
  // Loaded once for the whole run: the resets before each test touch the payments and the
  // passengers, not this catalogue.
  await dispatch(fetchPaymentMethods());
});
beforeEach(() => {
  // Some tests move the clock forward to let a session or a reservation expire. Without this line
  // the tests after them would start in that later time.
  jest.setSystemTime(now);
  // This also switches two-card payment off again. Left on by an earlier test, it would make
  // updateCreditCardValues store a single form bare, where a list by card is expected.
  dispatch(resetPayments());
  dispatch(resetPassengersData());
});

const city = (id: string): CitySuggestion => ({ id, cityCode: id.toUpperCase(), cityName: '' });

/** Searches a round trip for a family and takes a fare each way. */
async function chooseFlights(awardBooking = false) {
  // The filters in the store are the base and the fields below replace their own. One leg with
  // both a departure and an arrival date asks for both directions, which come back as two lists of
  // offers.
  await dispatch(
    fetchSearchResults({
      ...read((state) => state.searchFilters),
      legs: [{ from: city('bue'), to: city('mdz'), departure: '2024-04-09', arrival: '2024-04-16' }],
      passengers: { ADT: 1, CHD: 1, INF: 1 },
      flexDates: false,
      awardBooking,
    }),
  );
  // The first list holds the way out and the second the way back. Missing results become empty
  // lists, so the searches below find nothing instead of throwing.
  const { searchMetadata, brandedOffers = {} } = read((state) => state.searchResults.data) ?? {};
  const [outbound = [], inbound = []] = Object.values(brandedOffers);
  const brandType = awardBooking ? 'M' : 'E';
  // The brand is told by the first letter of its id: M for a booking in miles, E otherwise. An
  // offer that combines with nothing is passed over, because the way back is picked from its
  // combinableOffers.
  const offer = outbound
    .flatMap(({ offers }) => offers)
    .find(({ brand, combinableOffers }) => brand.id.startsWith(brandType) && combinableOffers.length > 0);
  // The two fares must fit together, so the way back is the first inbound offer whose id the
  // outbound one lists. Without an outbound offer nothing matches, and empty ids go to the
  // summary.
  const back = inbound
    .flatMap(({ offers }) => offers)
    .find(({ offerId }) => offer?.combinableOffers.includes(offerId));
  return dispatch(
    fetchFlightSummary(searchMetadata?.shoppingId ?? '', [offer?.offerId ?? '', back?.offerId ?? '']),
  );
}

/**
 * The order counts: the child is taken as the second passenger when a bag is chosen, the names are
 * read back in this order, and validation errors carry the position in this list.
 */
const people = [
  ['ADT', 'Ana', '05/03/1990', '30111222'],
  ['CHD', 'Teo', '05/03/2016', '55111222'],
  ['INF', 'Mora', '05/03/2023', '59111222'],
] as const;

async function enterPassengers(documentNumber?: string) {
  // There is one passenger of each type, so typeIndex is 1 for all three, and type with typeIndex
  // is enough to tell which form is being filled below.
  const values = people.map(([type]) => ({ type, typeIndex: 1, passengerFormValues: {} }));
  dispatch(createPassengersInitialStructure({ values }));
  for (const [type, firstName, birthDate, number] of people) {
    // A number given by the caller replaces that of all three people, which is how one call makes
    // each document wrong. Otherwise each person keeps the number from the list.
    const document = {
      documentType: ['NI'],
      documentNumber: documentNumber ?? number,
      issuingCountry: ['AR'],
      nationality: ['AR'],
      expirationDate: '',
    };
    const form = { firstName, lastName: 'Paz', gender: 'F', birthDate, document };
    dispatch(updatePassengerFormValues({ type, typeIndex: 1, values: form }));
  }
  const phone = { type: ['mobile'], number: '5550100', countryCode: ['032'], areaCode: '261' };
  dispatch(updateContactInformationFormValues({ ...phone, email: 'ana@correo.example' }));
  // The arguments are read after the dispatches above, so they hold the finished forms. The
  // shopping id and the last arrival date come from the flight summary, so flights must be chosen
  // before this is called.
  await dispatch(
    sendPassengersData(
      shoppingId(),
      read((state) => state.passengersData),
      read(getSummaryMetadataLastArrivalDate),
    ),
  );
}

/**
 * Read anew at each call, because a new flight summary brings its own id. It is an empty string
 * while there is no summary.
 */
const shoppingId = () => read(getSummaryMetadataShoppingId) ?? '';

async function reachPayment(awardBooking = false) {
  await chooseFlights(awardBooking);
  // A fare in miles has its money part in totalCurrency, and that is what the card has to pay.
  // Where it is absent, the whole total is used; a totalCurrency of 0 would stay 0.
  const { total = 0, totalCurrency, passengers } = read(getFlightSummaryData) ?? {};
  const product = awardBooking ? paymentProducts.MILES : paymentProducts.TICKET;
  const paymentData = { currency: 'ARS', amount: totalCurrency ?? total };
  await dispatch(
    fetchPaymentOptions({ channel: { code: 'MOBILE_QY' }, paymentData, ...passengers }, product),
  );
  await enterPassengers();
}

/**
 * Has no creditCard, so it can be sent as it is for a payment at MercadoPago, and form adds the
 * card to it for the other purchases.
 */
const payer = {
  billingAddress: {
    country: ['AR'],
    province: ['Mendoza'],
    city: 'Mendoza',
    street: 'San Martín',
    number: '12',
    zipCode: '5500',
  },
  document: { type: ['NI'], number: '30111222' },
  taxPayer: { category: ['CF'], number: '' },
};

/**
 * The amount is given where two cards share the price. With one card it stays undefined, and the
 * price comes from the chosen option.
 */
const form = (number: string, amount?: number): CardFormValues => ({
  ...payer,
  creditCard: { cardCode: ['VI'], number, expirationDate: '09/2030', cvc: '123', holderName: 'ANA PAZ' },
  amount,
});

/** Presses the logo of a card brand in the first row of the payment options, paid in one go. */
function chooseVisa(card = 0, groups = read(normalizePaymentOptions)) {
  // The groups are read at the moment of the call, so the options for the right product and amount
  // must have been fetched before.
  const row = groups?.[0]?.rows?.[0];
  const item = row?.options.find(({ method }) => method === 'VI') as PaymentOptionItem;
  // The fields after the spread win over those of the item. The amount is the whole price of the
  // fetched options, even when two cards pay, and months is the first entry of the row.
  const option = {
    ...item,
    name: row?.option ?? '',
    currency: read(getCurrency),
    amount: Number(read(getAmount)),
    installments: { months: row?.installments[0] ?? null },
  };
  dispatch(updateSelectedPaymentOptions({ option }, card));
  return option;
}

/**
 * Sends whatever choice and forms the store holds at that moment. Calling it again without a
 * change sends the same purchase a second time.
 */
const payWithCards = () =>
  dispatch(
    sendBookingPurchase(
      shoppingId(),
      read(getCreditCardFormValues),
      read((state) => state.passengersData),
      read(getSelectedPaymentOptions),
    ),
  );

/**
 * The choice and the form must both be in the store before the purchase, which reads them from
 * there. The single form is wrapped into a list by the reducer while two-card payment is off.
 */
async function payWith(number: string) {
  chooseVisa();
  dispatch(updateCreditCardValues(form(number)));
  await payWithCards();
}

/** What the airline has under the code that the purchase answered. */
async function readBack() {
  // Fetching replaces the booking in the store. getBookingData and bagsOfBooking read that
  // booking, so the tests call this first and look at routes or bags afterwards.
  const { reservationCode = '', lastName = '' } = read(mapBookingPurchaseData);
  await dispatch(fetchBooking(reservationCode, lastName));
  const booking = read(getBookingData);
  return {
    code: booking?.bookingMetadata?.reservationCode,
    status: booking?.bookingMetadata?.bookingStatus,
    names: booking?.passengersData?.map(({ firstName }) => firstName),
    payments: booking?.payments?.map(({ paymentCode, price }) => [paymentCode, price]),
  };
}

/** Chooses a bag for the child on the way back; gives what there is to pay now. */
async function addBag(trip: Parameters<typeof fetchAncillaries>[0]) {
  await dispatch(fetchAncillaries(trip));
  // The second passenger is the child, and the second leg is the way back. The trip is either a
  // shopping id, before the purchase, or a reservation code with a last name, after it.
  const [, child] = read(getAdditionalAncillariesPassengers);
  const wayBack = child?.ancillaryLegs[1];
  dispatch(
    updateAncillary({
      group: 'BG',
      passengerIndex: child?.passengerIndex ?? 0,
      leg: wayBack?.leg ?? { origin: '', destination: '' },
      ancillaryCode: wayBack?.ancillaries[0]?.ancillaryCode ?? '',
      newValue: 1,
    }),
  );
  // The groups are read after the update, so the new bag is among them. For a shopping id the
  // resulting total covers flights and bag; for a finished booking it is the bag alone.
  await dispatch(
    sendAncillaries({ ...trip, ancillaries: read(getAncillariesGroups), awardAncillaries: false }),
  );
  return read(getAncillariesSummaryTotal) ?? 0;
}

/** Every bag of the booking that was read last, as "2 MDZ-AEP 0GP x1". */
const bagsOfBooking = () =>
  read(getBookingPassengerAncillaries)?.flatMap(({ passengerIndex, ancillaryGroups }) =>
    ancillaryGroups.flatMap(({ ancillaryLegs }) =>
      ancillaryLegs.flatMap(({ leg, ancillaries }) =>
        ancillaries.map(
          ({ ancillaryCode, quantity }) =>
            `${passengerIndex} ${leg.origin}-${leg.destination} ${ancillaryCode} x${quantity}`,
        ),
      ),
    ),
  );

/**
 * The number with which a purchase is expected to go through. The other numbers below lead to a
 * refusal, an unpaid reservation or missing tickets.
 */
const paidCard = '4111111111111111';
const names = ['Ana', 'Teo', 'Mora'];

test('a family flies: found, chosen, priced, named, paid with a card and read back', async () => {
  await reachPayment();
  const total = read(getFlightSummaryTotal);
  await payWith(paidCard);
  const booking = await readBack();
  expect(booking).toMatchObject({ status: 'CONFIRMED', names, payments: [['VI', total]] });

  // The airline books whatever it is sent: that a tap sends once is the store's part.
  await payWithCards();
  // The choice and the form are still in the store, so the second sending makes a second booking
  // with a code of its own.
  expect((await readBack()).code).not.toBe(booking.code);
});

test('a bag is paid together with the flights, and flies on its own', async () => {
  await reachPayment();
  const flights = read(getFlightSummaryTotal) ?? 0;
  const total = await addBag({ shoppingId: shoppingId() });
  expect(total).toBeGreaterThan(flights);
  const paymentData = { currency: 'ARS', amount: total };
  // paymentData is looked at when pay runs, not when it is defined, so changing its amount between
  // the two calls changes what the second one asks for and pays.
  const pay = async () => {
    await dispatch(
      fetchPaymentOptions({ channel: { code: 'MOBILE_QY' }, paymentData }, paymentProducts.TICKET, true),
    );
    await payWith(paidCard);
    return (await readBack()).payments;
  };
  expect(await pay()).toEqual([['VI', total]]);
  // Must follow pay, whose readBack has put this booking into the store. The expected line then
  // reads: passenger 2, the child, on the second route, with one bag.
  const wayBack = read(getBookingData)?.bookingMetadata?.routes[1];
  expect(bagsOfBooking()).toEqual([`2 ${wayBack} 0GP x1`]);

  // Who begins the passengers anew sees the price of the flights, and buys no more than them.
  paymentData.amount = flights;
  expect(await pay()).toEqual([['VI', flights]]);
  expect(bagsOfBooking()).toEqual([]);
});

test('a price with interest is what the months add up to', async () => {
  await reachPayment();
  const chosen = chooseVisa();
  const plan = read(mapFixedInstallmentsByIndex(0)).find(({ months }) => months === '9');
  const { months = '', installmentAmount = 0, interestRate, totalInterest = 0, totalAmount = 0 } = plan ?? {};
  // Replaces the one-payment choice with the nine-month plan. The amount becomes the total with
  // interest, and that is the price the booking is expected to show.
  const option = {
    ...chosen,
    name: 'FIXED_INSTALLMENTS',
    amount: totalAmount,
    installments: { months, installmentAmount, interestRate, totalInterest },
  };
  dispatch(updateSelectedPaymentOptions({ option }));
  dispatch(updateCreditCardValues(form(paidCard)));
  await payWithCards();
  // Compared in whole cents, since the decimals may carry rounding noise: nine months times 100
  // gives 900. With 12345.67 a month both sides are 11111103, for a total of 111111.03.
  expect(Math.round(installmentAmount * 900)).toBe(Math.round(totalAmount * 100));
  expect((await readBack()).payments).toEqual([['VI', totalAmount]]);
});

test('two cards share the price to the cent', async () => {
  await reachPayment();
  const total = read(getFlightSummaryTotal) ?? 0;
  // Has to come before the forms are stored. The reducer would otherwise take the list for one
  // form and wrap it, giving a list within a list.
  dispatch(updateMultipleOptions(true));
  for (const card of [0, 1]) chooseVisa(card, read(normalizeMultiplePaymentOptions));
  const first = 100_000.37;
  // Subtracting decimals can leave a tiny remainder, so the second part is rounded to the cent. If
  // the total were 250000.50, it would be 150000.13.
  const second = Math.round((total - first) * 100) / 100;
  dispatch(updateCreditCardValues([form(paidCard, first), form('4111111111111129', second)]));
  await payWithCards();
  expect((await readBack()).payments).toEqual([
    ['VI', first],
    ['VI', second],
  ]);
});

test('a fare in miles leaves its taxes to the card', async () => {
  await reachPayment(true);
  // The miles are settled under FF and the money part under VI. It is the same totalCurrency for
  // which reachPayment asked the payment options.
  const { totalMiles, totalCurrency } = read(getFlightSummaryData) ?? {};
  await payWith(paidCard);
  expect(await readBack()).toMatchObject({
    status: 'CONFIRMED',
    payments: [
      ['FF', totalMiles],
      ['VI', totalCurrency],
    ],
  });
});

test('a payment at MercadoPago is waited for', async () => {
  await reachPayment();
  const total = read(getFlightSummaryTotal) ?? 0;
  // No card is chosen and no form is stored: the payer and the price go straight into the call.
  // The booking exists at once, but without tickets until the payment is known.
  await dispatch(
    sendMercadoPagoPurchase(
      shoppingId(),
      [payer],
      read((state) => state.passengersData),
      total,
    ),
  );
  expect((await readBack()).status).toBe('NOT_ISSUED');

  const { reservationCode = '', lastName = '' } = read(mapBookingPurchaseData);
  const ask = () => dispatch(fetchMercadoPagoReservation(reservationCode, lastName));
  const notYet = {
    success: false,
    error: expect.objectContaining({ description: ['gds.booking.error.mercado-pago.response-not-found'] }),
  };
  expect(await ask()).toEqual(notYet);
  // Plays the traveller who pays on the page of the redirect address. The first question after it
  // still finds no payment and the second succeeds, so an early "not found" is no final answer.
  await axios.get(`${read(getMercadoPagoRedirectUrl)}/paid`);
  expect(await ask()).toEqual(notYet);
  expect(await ask()).toEqual({ success: true });
  expect(read(getPurchaseMercadoPagoTotalPrice)).toBe(total);
  expect((await readBack()).status).toBe('CONFIRMED');
});

// The first card is refused inside an answer with status 200, so the status alone doesn't tell
// success from failure. The others come back as 400 with the reason in errorMessage.
test.each([
  [
    '4000000000000002',
    { status: 200, authorization: { messageCode: 'FAILURE', details: 'gds.booking.error.unauthorizedCard' } },
  ],
  ['4000000000000010', { status: 400, errorMessage: 'gds.booking.error.insufficientFunds' }],
  ['4000000000000069', { status: 400, errorMessage: 'gds.booking.session.expired' }],
  ['411111111111', { status: 400, errorMessage: 'gds.booking.error.invalid-card-number' }],
  ['4517000000000007', { status: 400, errorMessage: 'gds.booking.error.invalid-installment-card' }],
])('card %s books nothing', async (number, outcome) => {
  await reachPayment();
  await payWith(number);
  expect(read(getPurchaseStatus)).toMatchObject(outcome);
  // A booking that was made would bring the last name under which it can be read back.
  expect(read(getPurchaseStatus)).not.toHaveProperty('lastName');
});

test.each([
  ['4000000000000028', 'gds.reservation.issue-vcr.invalid-card'],
  ['4000000000000036', 'gds.booking.error.unableToCreateCardDebt'],
])('what card %s leaves unpaid another card pays', async (number, descriptionMessage) => {
  await reachPayment();
  await payWith(number);
  const status = read(getPurchaseStatus);
  // The purchase fails, yet the answer carries the code of a reservation that was made. Of the
  // card it shows the last four digits: for the first row, XXXX-XXXX-XXXX-0028.
  expect(status).toMatchObject({ status: 400, errorMessage: 'BAD_REQUEST', descriptionMessage });
  expect(status?.cardNumber).toBe(`XXXX-XXXX-XXXX-${number.slice(-4)}`);

  const code = status?.reservationCode ?? '';
  const forms = [form(paidCard)];
  const passengers = read((state) => state.passengersData);
  // Pays the existing reservation under its code instead of booking anew. The form goes in
  // directly, so the refused card in the store is not used, while the earlier choice of option
  // still is.
  await dispatch(
    sendIssuePurchase(shoppingId(), forms, passengers, read(getSelectedPaymentOptions), code, 'Paz'),
  );
  // The same code proves that the first reservation was paid and no second one was made.
  expect(await readBack()).toMatchObject({ code, status: 'CONFIRMED' });
});

test.each<[string, string, string[]?]>([
  ['4000000000000051', 'UNTICKETED', ['gds.booking.warn.unticketedWarning']],
  [
    '4000000000000044',
    'NOT_ISSUED',
    [
      'gds.booking.warn.unticketedWarning',
      'gds.booking.warn.bookingUpdatedNotTicketedWarning',
      'gds.booking.warn.authorizationFailure',
    ],
  ],
  // Refused, and the seats are kept all the same.
  ['4000000000000077', 'NOT_ISSUED', undefined],
])('the booking of card %s has no tickets', async (number, status, warnings) => {
  await reachPayment();
  await payWith(number);
  // Even without tickets there is a reservation to read back. Warnings tell the first two cases
  // apart, and the refused card has none.
  expect(read(getPurchaseGenerationWarning)).toEqual(warnings);
  expect((await readBack()).status).toBe(status);
});

test('an expired reservation takes no payment', async () => {
  await reachPayment();
  // This document number brings a reservation that is already at its time limit when it is made,
  // as the check on the expiration date shows.
  const tooLate = { ...payer, document: { type: ['NI'], number: '40000000' } };
  const total = read(getFlightSummaryTotal) ?? 0;
  await dispatch(
    sendMercadoPagoPurchase(
      shoppingId(),
      [tooLate],
      read((state) => state.passengersData),
      total,
    ),
  );
  expect(read(getMercadoPagoEpochExpirationDateReserve)).toBeLessThanOrEqual(Date.now());
  // The clock is frozen, so the limit may be exactly now. One millisecond more puts it in the
  // past.
  jest.setSystemTime(Date.now() + 1);
  await axios.get(`${read(getMercadoPagoRedirectUrl)}/paid`);
  const { reservationCode = '', lastName = '' } = read(mapBookingPurchaseData);
  // Asked twice because a payment made in time is also missed by the first question and found by
  // the second. A single failure would not show that the reservation had expired.
  for (const _ of [1, 2]) {
    expect(await dispatch(fetchMercadoPagoReservation(reservationCode, lastName))).toMatchObject({
      success: false,
    });
  }
});

test('who waits too long starts again', async () => {
  await reachPayment();
  // The flights and passengers were accepted in time. After 31 minutes both sending the passengers
  // again and paying are refused, each with its own message.
  jest.setSystemTime(now.getTime() + 31 * 60_000);
  await enterPassengers();
  expect(read((state) => state.passengers.error?.data.errorMessage)).toBe('gds.checkout.session.expired');
  await payWith(paidCard);
  expect(read(getPurchaseStatus)?.errorMessage).toBe('gds.booking.session.expired');
});

test('a wrong document is named field by field', async () => {
  await chooseFlights();
  await enterPassengers('99999999');
  const { status, data } = read((state) => state.passengers.error) ?? {};
  expect([status, data?.errorMessage]).toEqual([400, 'VALIDATION_ERROR']);
  // All three passengers got the wrong number, so there is one key for each, in the order of the
  // list: the first is passengersData[0].document.documentNumber.
  expect(Object.keys(data?.validationDetails ?? {})).toEqual(
    people.map((_, index) => `passengersData[${index}].document.documentNumber`),
  );
});

test('a booking gets a bag, another flight and a seat, each for its price', async () => {
  await reachPayment();
  await payWith(paidCard);
  const { code = '' } = await readBack();
  const api = await getApi();
  const { data: session } = await api.post(endpoints.BOOKING_TOKEN, {
    reservationCode: code,
    lastName: 'Paz',
  });
  // The options must be fetched before the card is chosen, because chooseVisa takes currency and
  // amount from them. The choice comes back as a list by card, the shape the purchase calls take.
  const price = async (product: string, amount: number) => {
    const paymentData = { currency: 'ARS', amount };
    await dispatch(fetchPaymentOptions({ channel: { code: 'MOBILE_QY' }, paymentData }, product, true));
    return [chooseVisa()];
  };

  const forms = [form(paidCard)];
  const bag = await addBag({ reservationCode: code, lastName: 'Paz' });
  const bagOptions = await price(paymentProducts.ANCILLARIES, bag);
  await dispatch(sendAncillariesPurchase(code, 'Paz', forms, bagOptions));
  expect(read(getPurchaseGenerationInfoMessages)).toEqual([
    'gds.booking.info.ancillariesMTOConfirmationsuccess',
  ]);

  const nextDay = { from: 'BUE', to: 'MDZ', departureDate: '20240410', flightType: 'ROUND_TRIP' } as const;
  await dispatch(fetchExchangeFlightSearchResults(nextDay, 'token', session.bookingToken));
  const { searchMetadata, brandedOffers = {} } = read((state) => state.searchResults.data) ?? {};
  // Takes the last offer of the last flight in the first direction. The test needs a change that
  // costs something, which the check on the price below confirms.
  const offer = Object.values(brandedOffers)[0]?.at(-1)?.offers.at(-1);
  const id = searchMetadata?.shoppingId ?? '';
  // One offer id is enough, as only the way out is changed. From here on getFlightSummaryTotal
  // gives the price of the change, no longer that of the first flights.
  await dispatch(fetchFlightExchangeSummary(id, [offer?.offerId ?? '']));
  const change = read(getFlightSummaryTotal) ?? 0;
  expect(change).toBeGreaterThan(0);
  const changeOptions = await price(paymentProducts.EXCHANGE, change);
  await dispatch(sendBookingExchanges(id, code, 'Paz', forms, changeOptions));
  expect(read(getPurchaseGenerationInfoMessages)).toEqual(['gds.booking.info.flightExchangeConfirmation']);
  // Reads the booking again, since the seat must be chosen on the new flight. The bag on the way
  // back has to survive the change.
  await dispatch(fetchBooking(code, 'Paz'));
  const [firstFlight] = read(getBookingData)?.legs?.[0]?.segments ?? [];
  expect(firstFlight?.departure).toMatch(/^2024-04-10/);
  expect(bagsOfBooking()).toEqual([`2 ${read(getBookingData)?.bookingMetadata?.routes[1]} 0GP x1`]);

  const { data: seats } = await api.get<SeatsMapPurchase>(endpoints.SEATS_PURCHASE_SEATSMAP);
  const rows = seats.legSeatMaps[0]?.segmentSeatmaps[0]?.passengerSeatMaps?.[0]?.cabins[0]?.seatRows;
  const seatCode = rows?.flatMap((row) => row.seats).find(({ available }) => available)?.code;
  // Passengers are counted from 1 here, so this is the adult, whose seat is looked up below at
  // position 0 of the passenger details.
  const selections = [{ passengerIndex: 1, seatCode, selectedSegment: firstFlight }];
  const { data: chosen } = await api.post(endpoints.SEATS_PURCHASE_SELECT, { selections });
  const seatOptions = await price(paymentProducts.PAID_SEATS, chosen.totalAmount);
  const seatPrice = { amount: chosen.totalAmount, currency: 'ARS' };
  await dispatch(sendSeatPurchase(code, 'Paz', seatPrice, forms, seatOptions));
  await dispatch(fetchBooking(code, 'Paz'));
  const { passengerSegments, payments } = read(getBookingData) ?? {};
  expect(passengerSegments?.[0]?.passengerDetails[0]?.seatCode).toBe(seatCode);
  // The first payment is that of the flights and is left out. The rest follow in the order of
  // purchase, each with its own price.
  expect(payments?.map((payment) => payment.price).slice(1)).toEqual([bag, change, chosen.totalAmount]);
});
