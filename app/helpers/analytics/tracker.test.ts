/*
 * Runs `trackEventAnalytics` with its real builders, replacing only the sending call and the hash,
 * so the assertions cover what finally leaves the app. A test passes an event name, the caller's
 * parameters and usually a flow record, then reads the arguments of the last `logEvent` call
 * through `sent`. Flows with a builder get its fields laid over the caller's parameters, and other
 * flows pass through unchanged. The clock is fixed before each test, because several expected
 * values count from now.
 */
import { logEvent } from '@/platform/analytics';
import { trackEventAnalytics } from './tracker';

// Jest hoists these mocks above the imports, so the tracker loads with the fakes already in place.
jest.mock('@/platform/analytics', () => ({ logEvent: jest.fn() }));
// The fake hash keeps its input readable, so an assertion shows exactly which text was hashed.
jest.mock('@/platform/hash', () => ({ sha256: async (text: string) => `hash of ${text}` }));

/**
 * Undefined when nothing was sent, hence the `?.` at the assertions.
 */
const sent = () => jest.mocked(logEvent).mock.lastCall;

beforeEach(() => {
  // Neither this time nor the flight times name a zone, so the differences hold on a machine in
  // any time zone. From here to 10 March 08:00 is 4 days and 23 hours, which rounds down to the 4
  // of `days_to_start`.
  jest.useFakeTimers({ now: new Date('2024-03-05T09:00:00') });
  // A reset drops the recorded calls and also the rejection that the failure test installs, which
  // would otherwise reach the tests after it.
  jest.mocked(logEvent).mockReset();
});
afterEach(() => jest.useRealTimers());

const buy = { type: 'ui_interaction', flow: 'buy' };
const member = { email: ' Ana@example.com', membershipCode: '123', tier: 'GOLD' };
const flight = (origin: string, destination: string, departure: string) => ({
  origin,
  destination,
  departure,
});
const segments = [flight('AEP', 'COR', '2024-03-10T08:00:00'), flight('COR', 'MDZ', '2024-03-10T11:00:00')];
/**
 * The way back departs on the 20th and its second flight on the 21st, which tells apart the fields
 * that take the first flight's date from those that take the last one's.
 */
const back = [flight('MDZ', 'COR', '2024-03-20T08:00:00'), flight('COR', 'AEP', '2024-03-21T01:00:00')];

test('a name alone is sent without parameters', async () => {
  await trackEventAnalytics('activeUser');
  expect(sent()).toEqual(['activeUser', {}]);
});

// None of these flows has a builder, so the record's origin "offer" never replaces the caller's
// "mine".
test.each(['milesExchange', 'home', 'contact', 'Loyvex', 'screen_view', undefined])(
  'the flow %p adds nothing',
  async (flow) => {
    await trackEventAnalytics('buyButton', { flow, origin: 'mine' }, { origin: 'offer' });
    expect(sent()).toEqual(['buyButton', { flow, origin: 'mine' }]);
  },
);

// An empty object counts as no record. A single field is enough to change that, as the test of a
// record without a flow shows.
test.each([undefined, null, {}])(
  'a purchase without a record (%p) sends what the caller gives',
  async (record) => {
    await trackEventAnalytics('searchBox', buy, record);
    expect(sent()).toEqual(['searchBox', buy]);
  },
);

// The tracker has to await the sending inside its `try`; otherwise the rejection would escape the
// `catch`.
test('a failure of the service is nobody else’s', async () => {
  jest.mocked(logEvent).mockRejectedValue(new Error('off'));
  await expect(trackEventAnalytics('searchBox', buy)).resolves.toBeUndefined();
});

test('a purchase tells its whole story, over what the caller gives', async () => {
  // The calendar's Date is sent as ISO text in UTC, while the arrival, already text, is sent as it
  // stands.
  const searchFlight = {
    flightOrigin: 'BUE',
    fligthDestination: 'MDZ',
    // As the calendar gives it.
    departure: new Date('2024-03-10T03:00:00Z'),
    arrival: '2024-03-20',
    totalPassengers: 3,
    passengerType: '2ADT-0CHD-1INF',
    price: 1234.5,
    creditCardFees: 0,
    flightInformation: {
      legs: [{ segments }, { segments: back }],
      offersSelected: [
        { cabinClass: 'Economy', brandId: 'EE' },
        { cabinClass: 'Business', brandId: 'EB' },
      ],
    },
  };
  // The record's "header" wins over the caller's "mine", and `type` survives because the builder
  // sets no such name.
  const record = { flow: 'buy', origin: 'header', loyaltyMember: member, searchFlight };
  await trackEventAnalytics('checkoutSummary', { ...buy, origin: 'mine' }, record);
  // The stop in COR appears once in the product, though the way back passes it again; the final
  // AEP is repeated because the trip ends where it began. Luggage that the record lacks is sent as
  // 0, other gaps as null.
  expect(sent()).toEqual([
    'checkoutSummary',
    {
      type: 'ui_interaction',
      aditional_luggage: 0,
      loyvex: '123',
      brand_family: 'EE-EB',
      cabin: 'Economy-Business',
      card: null,
      category: null,
      country: null,
      credit_card_fees: 1,
      days_to_start: 4,
      end_date: '21/03/2024',
      flex_date_toggle: false,
      flight_destination: 'MDZ',
      flight_origin: 'BUE',
      flow: 'buy',
      loyalty: 'GOLD',
      mail: 'hash of  Ana@example.com',
      miles: null,
      origin: 'header',
      passengers: 3,
      passenger_type: '2ADT-0CHD-1INF',
      price: 1234.5,
      product: 'AEP-COR-MDZ-AEP',
      search_end_date: '2024-03-20',
      search_start_date: '2024-03-10T03:00:00.000Z',
      special_luggage: 0,
      start_date: '10/03/2024',
      tax: null,
      utm: null,
      payment_option: null,
    },
  ]);
});

// The builder's null is spread over the caller's "buy" like any other value, so the flow is lost.
test('a purchase whose record names no flow sends none', async () => {
  await trackEventAnalytics('searchBox', buy, { origin: 'home' });
  expect(sent()?.[1]).toMatchObject({
    flow: null,
    origin: 'home',
    mail: null,
    product: null,
    end_date: null,
  });
});

test('an existing booking', async () => {
  // Types are counted from the list, and only those present are named: "2ADT-1CHD", without the
  // zero counts that a purchase carries. With a single leg there is no end date.
  const booking = {
    bookingMetadata: { cabinClass: 'Economy', pcc: 'AR', market: 'CABOTAGE' },
    legs: [{ brandId: 'EE', segments }],
    passengersData: [{ passengerType: 'ADT' }, { passengerType: 'CHD' }, { passengerType: 'ADT' }],
  };
  const processed = { aditional_luggage: 2, product: 'AEP-MDZ', order_value: 99 };
  await trackEventAnalytics('bookingInfo', { flow: 'booking' }, { booking, processed });
  expect(sent()?.[1]).toEqual({
    flow: 'booking',
    aditional_luggage: 2,
    loyvex: null,
    brand_family: 'EE',
    cabin: 'Economy',
    card: null,
    category: 'CABOTAGE',
    country: 'AR',
    credit_card_fees: 0,
    days_to_start: 4,
    end_date: null,
    flight_destination: 'MDZ',
    flight_origin: 'AEP',
    loyalty: null,
    luggage: false,
    mail: null,
    origin: 'home',
    passengers: 3,
    passenger_type: '2ADT-1CHD',
    price: 99,
    product: 'AEP-MDZ',
    special_luggage: 0,
    start_date: '2024-03-10T08:00:00',
  });
});

test('a check-in, and one without its reservation', async () => {
  // From 09:00 to 14:15 is 5.25 hours, sent as "5:25": the digits after the colon are hundredths
  // of an hour.
  const enabledSegment = {
    origin: 'AEP',
    destination: 'MDZ',
    departure: '2024-03-05',
    departureTime: '14:15',
  };
  const passengersDetails = [{ passengerType: 'ADT' }, { passengerType: 'INF' }];
  const reservation = {
    market: 'CABOTAGE',
    object: [{ passengerDataItineraries: [{ enabledSegment, passengersDetails }] }],
  };
  await trackEventAnalytics('checkinSearch', { flow: 'checkIn' }, { reservation, passengersSelected: 1 });
  expect(sent()?.[1]).toEqual({
    flow: 'checkIn',
    loyvex: null,
    cabin: null,
    category: 'CABOTAGE',
    country: null,
    end_date: null,
    flight_destination: 'MDZ',
    flight_origin: 'AEP',
    loyalty: null,
    mail: null,
    origin: 'home',
    passengers: '2',
    passengers_selected: 1,
    passenger_type: '1ADT-1INF',
    product: 'AEP-MDZ',
    start_date: '2024-03-05',
    time_to_start: '5:25',
  });
  // A member alone is not enough here: without a reservation even the loyalty fields stay out.
  await trackEventAnalytics('checkinSearch', { flow: 'checkIn' }, { loyaltyMember: member });
  expect(sent()?.[1]).toEqual({ flow: 'checkIn' });
});

test('a flight change sends nothing as null', async () => {
  // The price of 0 and the false `reacomm` are sent as null too. The original inbound date is that
  // of the returning leg's first flight, the 20th.
  const record = {
    newOutboundDate: '20240401',
    legsData: [{ segments }, { segments: back }],
    price: 0,
    reacomm: false,
  };
  await trackEventAnalytics('exchangeConfirm', { flow: 'exchanges' }, record);
  expect(sent()?.[1]).toEqual({
    card: null,
    category: null,
    country: null,
    flight_destination: null,
    flight_origin: null,
    flow: 'exchanges',
    new_outbound_date: '01/04/2024',
    new_inbound_date: null,
    original_outbound_date: '10/03/2024',
    original_inbound_date: '20/03/2024',
    price: null,
    reacomm: null,
    total_passengers: null,
  });
});

// Each row gives the legs, then the expected product, start and end. Legs may come as JSON text or
// as an array, and unreadable text counts as no legs. Airport codes are put in capitals,
// departures pass unchanged, and the end comes from the second leg.
test.each([
  ['[{"from":"bue","to":"mdz","departure":"20240310"}]', 'BUE-MDZ', '20240310', null],
  [[{ from: 'bue', to: 'mdz', departure: '1' }, { departure: '2' }], 'BUE-MDZ', '1', '2'],
  ['[{"to":"mdz"}]', null, null, null],
  ['not json', null, null, null],
  [undefined, null, null, null],
])('a message with the legs %j', async (legs, product, start, end) => {
  const record = {
    title: 'Promo',
    notificationData: { notificationType: 'SEARCH_FLIGHT', legs, flexDates: 'true' },
  };
  await trackEventAnalytics('openOnNotificationBar', { flow: 'notification' }, record);
  expect(sent()?.[1]).toMatchObject({
    origin: 'offer',
    utm: 'Promo',
    cabin: null,
    flex_date_toggle: 'true',
    product,
    search_start_date: start,
    search_end_date: end,
  });
});
