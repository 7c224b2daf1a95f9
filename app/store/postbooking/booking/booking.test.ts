import type { BookingResponse } from '@/api/types/booking';
import { getAnalyticsData } from '@/store/analytics';
import { startInTest } from '@/store/startInTest';
import type { RootState } from '@/store/types';
import { setFaults } from '../../../../sandbox/faults';
import { getAFOPNameByCode, mapBookingOptions } from './options';
import {
  getBookingPaymentCurrencyByIndex,
  getBookingPaymentStatus,
  getBookingPaymentTotalByIndex,
  getBookingTotalPrice,
  getPaymentCodeName,
  getPaymentTypeName,
} from './payments';
import {
  allowsAncillariesPurchase,
  getBookingCancelledSegmentStatus,
  getBookingData,
  getBookingEmails,
  getBookingError,
  getBookingErrorCode,
  getBookingErrorMessage,
  getBookingExpirationDate,
  getBookingFirstDepartureDates,
  getBookingFlightStatus,
  getBookingFlightType,
  getBookingPassengerAncillaries,
  getBookingPassengersByIndex,
  getBookingPassengersDataList,
  getBookingStatus,
  getBookingTotal,
  getEmailAdditionError,
  isUnticketedBooking,
  mapFareRules,
  mapFlightRoutes,
} from './selectors';
import {
  addBookingEmail,
  fetchBooking,
  fetchBookingSuccess,
  resetBookings,
  setIsUnticketedBooking,
} from './slice';

const { store, read: select } = startInTest();

afterEach(() => {
  setFaults([]);
  store.dispatch(resetBookings());
});

const holding = (data: BookingResponse) => store.dispatch(fetchBookingSuccess({ data } as never));

test('a family reads its booking, whatever the case and the accents of the name', async () => {
  await store.dispatch(fetchBooking('viajes', 'fernandez'));
  expect(select(getBookingStatus)).toBe('CONFIRMED');
  expect(select(getBookingFlightType)).toBe('ROUND_TRIP');
  expect(select(mapFlightRoutes)).toBe('?route=AEP-MDZ&route=MDZ-AEP');
  expect(select(getAnalyticsData)).toEqual({ route: 'AEP-MDZ' });
  expect(select((state) => getBookingPassengersByIndex(state, 4))).toMatchObject({
    name: 'Benicio Fernández',
    passengerType: 'INF',
  });
  expect(select(getBookingTotalPrice)).toBe(select(getBookingTotal));
  expect(Date.parse(select(getBookingExpirationDate))).toBeGreaterThan(
    Date.parse(select(getBookingFirstDepartureDates) ?? ''),
  );
  expect(select(mapFareRules)[0]?.EP?.length).toBeGreaterThan(0);
  expect(select(allowsAncillariesPurchase)).toBe(true);

  await store.dispatch(addBookingEmail('VIAJES', 'lucia@example.com'));
  await store.dispatch(fetchBooking('VIAJES', 'Fernández'));
  expect(select(getBookingEmails)).toContain('lucia@example.com');
});

test.each<[string, string, (state: RootState) => unknown, unknown]>([
  ['IMPAGA', 'Ibarra', getBookingStatus, 'NOT_ISSUED'],
  ['IMPAGA', 'Ibarra', (state) => getBookingPaymentStatus(state, 0), 'PENDING'],
  ['IMPAGA', 'Ibarra', (state) => getPaymentCodeName(state, 0), 'Pago Facil'],
  ['FALTAN', 'Ibarra', getBookingStatus, 'MISSING_INFO'],
  ['DEMORA', 'Ibarra', getBookingFlightStatus, 'DELAYED'],
  ['VIAJES', 'Fernández', getBookingFlightStatus, false],
  ['VARIAS', 'Ibarra', getBookingFlightType, 'MULTIDESTINY'],
  ['CAMBIO', 'Aguirre', (state) => getBookingCancelledSegmentStatus(state).length, 2],
  ['PRECIO', 'Ibarra', getBookingTotal, 0],
  ['PAGADA', 'Ibarra', (state) => getPaymentTypeName(state, 0), 'Mercado Pago'],
  ['VOLADO', 'Ibarra', allowsAncillariesPurchase, false],
])('booking %s of %s tells its state', async (code, lastName, selector, expected) => {
  await store.dispatch(fetchBooking(code, lastName));
  expect(select(selector)).toBe(expected);
});

test.each([
  ['VIAJES', 'Nadie', 'gds.booking.error.pnrNotExistOrInformationWrong'],
  ['NOHAY&', 'Ibarra', 'gds.booking.error.pnrNotExistOrInformationWrong'],
  ['VACIOS', 'Ibarra', 'gds.booking.error.thereIsNotItinerary'],
])('the airline does not show %s to %s', async (code, lastName, message) => {
  await store.dispatch(fetchBooking(code, lastName));
  expect(select(getBookingData)).toBeNull();
  expect([select(getBookingErrorCode), select(getBookingErrorMessage)]).toEqual([400, message]);
});

test('a request without an answer leaves a failure behind too', async () => {
  setFaults([{ path: '/v', status: 0 }]);
  await store.dispatch(fetchBooking('VIAJES', 'Fernández'));
  await store.dispatch(addBookingEmail('VIAJES', 'lucia@example.com'));
  expect(select(getBookingError)).toEqual({ message: 'Network Error' });
  expect(select(getBookingErrorCode)).toBeNull();
  expect(select(getEmailAdditionError)).toEqual({ message: 'Network Error' });
});

test('the mark of a booking without tickets holds until the booking is read again', async () => {
  store.dispatch(setIsUnticketedBooking(['gds.booking.warn.unticketedWarning']));
  expect(select(isUnticketedBooking)).toBe(true);
  expect(select(getBookingTotalPrice)).toBeNull();
  store.dispatch(setIsUnticketedBooking());
  expect(select(isUnticketedBooking)).toBe(false);
  store.dispatch(setIsUnticketedBooking(['gds.booking.warn.unticketedWarning']));
  await store.dispatch(fetchBooking('VIAJES', 'Fernández'));
  expect(select(isUnticketedBooking)).toBe(false);
});

test('money and lists of a booking that lacks them', () => {
  expect(select(getBookingTotalPrice)).toBe(0);
  expect(select(getBookingPassengersDataList)).toBeUndefined();
  expect(select((state) => getBookingPassengersByIndex(state, 1))).toBeNull();
  expect(select(getBookingPassengerAncillaries)).toEqual([]);

  const payment = { paymentType: 'CREDIT_CARD', paymentCode: 'VI', currency: 'USD' };
  holding({
    payments: [
      { ...payment, price: 1500.1 },
      { ...payment, price: 2300.2 },
    ],
    priceBreakdownMiles: { total: 24_000 },
  });
  expect(select(getBookingTotalPrice)).toBe(3800.3);
  expect(select(getBookingTotal)).toBe(24_000);
  expect(select((state) => getBookingPaymentCurrencyByIndex(state, 1))).toBe('USD');
  expect(select((state) => getBookingPaymentCurrencyByIndex(state, 2))).toBe('ARS');
  expect(select((state) => getBookingPaymentTotalByIndex(state, 2))).toBe(0);
  expect(select((state) => getPaymentTypeName(state, 2))).toBe('');
  expect(select(getBookingPassengerAncillaries)).toBeUndefined();
  expect(select(mapFlightRoutes)).toBeNull();
});

test('an option that the app does not know keeps its place, without a label', () => {
  const options = mapBookingOptions([
    { option: 'UPGRADE', enabled: true },
    { option: 'constructor', enabled: true },
    { option: 'CHECK_IN', enabled: false },
  ]);
  expect(options).toEqual([
    { option: 'UPGRADE', enabled: true, icon: 'clipboard' },
    { option: 'constructor', enabled: true, icon: 'clipboard' },
    {
      option: 'CHECK_IN',
      enabled: false,
      icon: 'laptop',
      label: 'Hacer web check-in',
      section: 'ANCILLARIES',
      screen: 'CheckIn',
    },
  ]);
  expect(getAFOPNameByCode('op-102')).toBe('');
});
