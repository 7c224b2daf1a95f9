import type { EventParameters } from '@/platform/analytics';
import { sha256 } from '@/platform/hash';
import {
  countAndFormat,
  getFlightRoute,
  getFlightTimeToStart,
  getPassengerTypeFromReservation,
  getTotalPassengers,
} from '../checkin/trip';
import { type DateValue, formatDate } from '../dates';
import { isEmpty } from '../isEmpty';
import { EventOrigin, FlowEvent } from './events';
import { getBrandsData, getCabinsData, getFlightDaysToStart, getFlightRouteCheckout } from './journeys';
import type {
  AnalyticsMember,
  BookingAnalyticsFlow,
  CheckinAnalyticsFlow,
  CheckoutAnalyticsFlow,
  ExchangesAnalyticsFlow,
  NotificationAnalyticsFlow,
} from './records';

/**
 * What a flow's record adds to its events. Every event of a flow has the same parameters: what the record
 * lacks is sent as null, or as the value that stands for nothing. No record, no parameters.
 */
const builder =
  <FlowRecord extends object>(build: (record: FlowRecord) => EventParameters | Promise<EventParameters>) =>
  async (record?: FlowRecord | null): Promise<EventParameters> =>
    record && !isEmpty(record) ? build(record) : {};

/** Nobody's address leaves the phone in the clear. */
const hashedMail = async (member?: AnalyticsMember | null) =>
  member?.email ? sha256(member.email).catch(() => null) : null;

const writtenDay = (date: DateValue) => formatDate(date, 'DD/MM/YYYY') || null;
/** A phone drops what is neither a text nor a number. */
const asText = (date?: DateValue) => (date instanceof Date ? date.toISOString() : (date ?? null));
const last = <Item>(list?: readonly Item[] | null) => list?.[list.length - 1];

export const createBookingAnalyticsObject = builder<BookingAnalyticsFlow>(async (record) => {
  const { booking, loyaltyMember, paymentData, processed } = record;
  const [outbound, inbound] = booking?.legs ?? [];
  const first = outbound?.segments?.[0];
  const passengers = booking?.passengersData ?? [];
  const payment = paymentData?.selectedOption?.[0];
  return {
    aditional_luggage: processed?.aditional_luggage ?? 0,
    loyvex: loyaltyMember?.membershipCode ?? null,
    brand_family: outbound?.brandId ?? null,
    cabin: booking?.bookingMetadata?.cabinClass || null,
    card: payment?.method ?? null,
    category: booking?.bookingMetadata?.market || null,
    country: booking?.bookingMetadata?.pcc || null,
    credit_card_fees: payment?.installments?.months ?? 0,
    days_to_start: first?.departure ? getFlightDaysToStart(first.departure) : null,
    end_date: inbound?.segments?.[0]?.departure ?? null,
    flight_destination: last(outbound?.segments)?.destination ?? null,
    flight_origin: first?.origin ?? null,
    loyalty: loyaltyMember?.tier ?? null,
    luggage: false,
    mail: await hashedMail(loyaltyMember),
    origin: EventOrigin.HOME,
    passengers: passengers.length,
    passenger_type: countAndFormat(passengers.map((one) => one?.passengerType).join('-')) || null,
    price: processed?.order_value ?? null,
    product: processed?.product ?? null,
    special_luggage: processed?.special_luggage ?? 0,
    start_date: first?.departure ?? null,
  };
});

export const createCheckinAnalyticsObject = builder<CheckinAnalyticsFlow>(async (record) => {
  const { booking, loyaltyMember, passengersSelected, reservation } = record;
  if (!reservation || isEmpty(reservation)) return {};
  const [outbound, inbound] = reservation.object ?? [];
  const first = outbound?.passengerDataItineraries?.[0]?.enabledSegment;
  return {
    loyvex: loyaltyMember?.membershipCode ?? null,
    cabin: booking?.bookingMetadata?.cabinClass || null,
    category: reservation.market ?? null,
    country: booking?.bookingMetadata?.pcc || null,
    end_date: inbound?.passengerDataItineraries?.[0]?.enabledSegment?.departure || null,
    flight_destination: last(outbound?.passengerDataItineraries)?.enabledSegment?.destination ?? null,
    flight_origin: first?.origin ?? null,
    loyalty: loyaltyMember?.tier ?? null,
    mail: await hashedMail(loyaltyMember),
    origin: EventOrigin.HOME,
    passengers: getTotalPassengers(reservation),
    passengers_selected: passengersSelected ?? null,
    passenger_type: getPassengerTypeFromReservation(reservation) || null,
    product: getFlightRoute(reservation),
    start_date: first?.departure ?? null,
    time_to_start:
      first?.departure && first.departureTime
        ? getFlightTimeToStart(first.departure, first.departureTime)
        : null,
  };
});

export const createCheckoutAnalyticsObject = builder<CheckoutAnalyticsFlow>(async (record) => {
  const { loyaltyMember, processed, searchFlight } = record;
  const flights = searchFlight?.flightInformation;
  const legs = flights?.legs ?? [];
  const departure = legs[0]?.segments?.[0]?.departure;
  const fees = searchFlight?.creditCardFees;
  return {
    aditional_luggage: searchFlight?.additionalLuggage ?? 0,
    loyvex: loyaltyMember?.membershipCode ?? null,
    brand_family: getBrandsData(flights),
    cabin: getCabinsData(flights),
    card: searchFlight?.card || null,
    category: searchFlight?.category ?? null,
    country: searchFlight?.country || null,
    credit_card_fees: fees === 0 ? 1 : fees || null,
    days_to_start: departure ? getFlightDaysToStart(departure) : null,
    end_date: legs.length > 1 ? writtenDay(last(last(legs)?.segments)?.departure) : null,
    flex_date_toggle: searchFlight?.flexDatesToggle ?? false,
    flight_destination: searchFlight?.fligthDestination ?? null,
    flight_origin: searchFlight?.flightOrigin ?? null,
    flow: record.flow || null,
    loyalty: loyaltyMember?.tier ?? null,
    mail: await hashedMail(loyaltyMember),
    miles: searchFlight?.miles ?? null,
    origin: record.origin || null,
    passengers: searchFlight?.totalPassengers ?? null,
    passenger_type: searchFlight?.passengerType ?? null,
    price: searchFlight?.price ?? null,
    product: getFlightRouteCheckout(flights),
    search_end_date: asText(searchFlight?.arrival),
    search_start_date: asText(searchFlight?.departure),
    special_luggage: searchFlight?.specialLuggage ?? 0,
    start_date: writtenDay(departure),
    tax: searchFlight?.tax ?? null,
    utm: record.utm || null,
    payment_option: processed?.payment_option || null,
  };
});

export const createExchangesAnalyticsObject = builder<ExchangesAnalyticsFlow>((record) => {
  const legs = record.legsData ?? [];
  return {
    card: record.card || null,
    category: record.category || null,
    country: record.country || null,
    flight_destination: record.fligthDestination || null,
    flight_origin: record.flightOrigin || null,
    flow: FlowEvent.EXCHANGES,
    new_outbound_date: writtenDay(record.newOutboundDate),
    new_inbound_date: writtenDay(record.newInboundDate),
    original_outbound_date: writtenDay(legs[0]?.segments?.[0]?.departure),
    original_inbound_date: legs.length > 1 ? writtenDay(last(legs)?.segments?.[0]?.departure) : null,
    price: record.price || null,
    reacomm: record.reacomm || null,
    total_passengers: record.totalPassengers || null,
  };
});

const notificationOrigins = new Map<unknown, string>([
  ['UNFINISHED_SHOPPING', EventOrigin.CART_ABANDONMENT],
  ['SEARCH_FLIGHT', EventOrigin.OFFER],
  ['LINK_WEB', EventOrigin.DEEPLINK],
  ['GENERAL', EventOrigin.HOME],
]);

type NotificationLeg = { from?: unknown; to?: unknown; departure?: unknown } | null;

/** A push message brings its legs as JSON, the inbox as they are. */
function notificationLegs(legs: unknown): NotificationLeg[] {
  try {
    const read = typeof legs === 'string' ? JSON.parse(legs) : legs;
    return Array.isArray(read) ? read : [];
  } catch {
    return [];
  }
}

const upperCase = (text: unknown) => (typeof text === 'string' ? text.toUpperCase() : null);

export const createNotificationAnalyticsObject = builder<NotificationAnalyticsFlow>((record) => {
  const { notificationData, title } = record;
  const legs = notificationLegs(notificationData?.legs);
  const origin = upperCase(legs[0]?.from);
  const destination = upperCase(legs[0]?.to);
  return {
    cabin: notificationData?.cabinClassType ?? null,
    flex_date_toggle: notificationData?.flexDates ?? null,
    flight_destination: destination,
    flight_origin: origin,
    flow: FlowEvent.NOTIFICATION,
    origin: notificationOrigins.get(notificationData?.notificationType) ?? null,
    product: origin && destination ? `${origin}-${destination}` : null,
    search_start_date: upperCase(legs[0]?.departure),
    search_end_date: legs.length > 1 ? upperCase(last(legs)?.departure) : null,
    utm: title ?? null,
  };
});

export const createPurchaseSeatsAnalyticsObject = builder(() => ({ timestamp: new Date().toISOString() }));
