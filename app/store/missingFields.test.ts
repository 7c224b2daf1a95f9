import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { paymentProducts } from '@/config/payment';
import { fetchPromotions } from './home/promotions';
import { fetchBooking } from './postbooking/booking/slice';
import { getBoardingPass } from './postbooking/checkin/boardingPass';
import { fetchProhibitedItems } from './postbooking/checkin/prohibitedItems';
import { getReservationItinerary } from './postbooking/checkin/reservationItinerary';
import { fetchUploadTokenFirebase, getCodeFirebase, sendGeolocation } from './postbooking/device';
import { pushNotificationData } from './postbooking/inbox';
import { fetchLoyaltyLoginMiles } from './postbooking/loyalty/login';
import { fetchLoyaltyMember } from './postbooking/loyalty/member';
import { getFlightSeatsPurchase } from './postbooking/seatsPurchase/map';
import { fetchAlternativeOffers } from './shopping/alternativeOffers';
import { sendAncillaries } from './shopping/ancillaries/generation';
import { getAncillariesGroups } from './shopping/ancillaries/offerSelectors';
import { fetchAncillaries } from './shopping/ancillaries/offers';
import { fetchAirlines } from './shopping/catalogs/airlines';
import { fetchAirports } from './shopping/catalogs/airports';
import { fetchBrands } from './shopping/catalogs/brands';
import { fetchCabins } from './shopping/catalogs/cabins';
import { fetchCharges } from './shopping/catalogs/charges';
import { fetchCities } from './shopping/catalogs/cities';
import { fetchCountries } from './shopping/catalogs/countries';
import { fetchDocumentTypes } from './shopping/catalogs/documentTypes';
import { fetchPassengerTypes } from './shopping/catalogs/passengerTypes';
import { fetchPaymentMethods } from './shopping/catalogs/paymentMethods';
import { fetchProvincesByCountry } from './shopping/catalogs/provinces';
import { fetchSpecialServiceRequests } from './shopping/catalogs/specialServiceRequests';
import { fetchFlightSummary } from './shopping/flightSummary/slice';
import { fetchPaymentOptions } from './shopping/paymentOptions/slice';
import { fetchPaymentOptionsOrderRules } from './shopping/paymentOptionsOrder';
import { sendPurchaseSuccess } from './shopping/purchaseGeneration/slice';
import { fetchAncillariesRules } from './shopping/rules/ancillariesRules';
import { fetchDocuments } from './shopping/rules/documentTypesRules';
import { fetchPassengerDataRules } from './shopping/rules/passengerDataRules';
import { fetchSearchBoxRules } from './shopping/rules/searchBoxRules';
import { fetchSpecialPreferences } from './shopping/rules/specialPreferencesRules';
import { fetchSearchFlexResults } from './shopping/searchFlexResults';
import { fetchSearchResults } from './shopping/searchResults';
import { fetchSearchResultsNotifications } from './shopping/searchResultsNotifications';
import { fetchTravelAssistanceOffers } from './shopping/travelAssistance';
import { startInTest } from './startInTest';
import type { RootState } from './types';

const { dispatch, getState, read } = startInTest();

/** Fills the store with an answer of every kind that the app reads. */
async function fill() {
  const place = (id: string) => ({ id, cityCode: id.toUpperCase(), cityName: '' });
  const from = new Date(Date.now() + 40 * 86_400_000);
  const to = new Date(Date.now() + 47 * 86_400_000);
  const search = {
    ...getState().searchFilters,
    legs: [{ from: place('bue'), to: place('mdz'), departure: from, arrival: to }],
    passengers: { ADT: 1, CHD: 0, INF: 0 },
    flexDates: false,
  };
  const trip = { reservationCode: 'VIAJES', lastName: 'Fernández' };
  await dispatch(fetchUploadTokenFirebase('phone'));
  await dispatch(fetchSearchResults(search));
  const { searchMetadata, brandedOffers = {} } = getState().searchResults.data ?? {};
  const [out, back] = Object.values(brandedOffers).map((groups) => groups.flatMap(({ offers }) => offers));
  const fare = out?.find(({ combinableOffers }) => combinableOffers.length > 0);
  const fares = [
    fare?.offerId ?? '',
    back?.find(({ offerId }) => fare?.combinableOffers.includes(offerId))?.offerId ?? '',
  ];
  const checkin = { pnr: 'CABOTA', lastName: 'Gomez', screen: '' };
  const checkedIn = { pnr: 'HECHOS', lastName: 'Nunez', screen: '' };
  await Promise.all(
    [
      fetchAirlines(),
      fetchAirports(),
      fetchBrands(),
      fetchCabins(),
      fetchCharges(),
      fetchCities(),
      fetchCountries(),
      fetchDocumentTypes(),
      fetchPassengerTypes(),
      fetchPaymentMethods(),
      fetchProvincesByCountry('AR'),
      fetchSpecialServiceRequests(),
      fetchAncillariesRules(),
      fetchDocuments(),
      fetchPassengerDataRules(),
      fetchSearchBoxRules(['bue-mdz']),
      fetchSpecialPreferences(),
      fetchPaymentOptionsOrderRules(),
      fetchSearchFlexResults({ ...search, flexDates: true }),
      fetchAlternativeOffers(search),
      fetchSearchResultsNotifications({ ...search, category: 'FLIGHT_OFFERS' }),
      fetchFlightSummary(searchMetadata?.shoppingId ?? '', fares),
      fetchPaymentOptions(
        { channel: { code: 'MOBILE_QY' }, paymentData: { currency: 'ARS', amount: 9 } },
        paymentProducts.TICKET,
      ),
      fetchAncillaries(trip),
      fetchTravelAssistanceOffers('VIAJES'),
      fetchPromotions({ langcode: 'es' }),
      fetchProhibitedItems(),
      fetchLoyaltyMember('10000001', getState().token.value ?? ''),
      fetchBooking(trip.reservationCode, trip.lastName),
      getReservationItinerary(checkin),
      getBoardingPass(checkedIn),
      pushNotificationData(read(getCodeFirebase) ?? ''),
      sendGeolocation(-34.6, -58.4),
      fetchLoyaltyLoginMiles('10000001', 'volando1', searchMetadata?.shoppingId, { login_comarch: false }),
    ].map((request) => dispatch(request as never)),
  );
  await dispatch(
    sendAncillaries({ ...trip, ancillaries: read(getAncillariesGroups), awardAncillaries: false }),
  );
  await dispatch(getFlightSeatsPurchase(trip.reservationCode, trip.lastName, getState().token.value ?? ''));
  // A purchase answers the booking that it has made.
  dispatch(sendPurchaseSuccess({ status: 200, data: getState().booking.data } as never));
}

const selectorName = /^(get|is|has|map|select|normali|notFound)/;

/** Every exported function of the store that gives something for a state. */
function findSelectors(state: RootState) {
  const list = (folder: string, wanted: RegExp) =>
    readdirSync(join(__dirname, '..', folder), { recursive: true, encoding: 'utf8' })
      .filter((file) => wanted.test(file) && !/test/i.test(file))
      .map((file) => `${folder}/${file}`);
  const files = [...list('store', /\.ts$/), ...list('screens', /selectors\.ts$/i)];
  return files.flatMap((file) =>
    Object.entries(jest.requireActual<Record<string, unknown>>(`../${file}`)).flatMap(([name, value]) => {
      if (typeof value !== 'function' || !selectorName.test(name)) return [];
      try {
        const result = value(state);
        if (typeof result === 'function' || typeof result?.then === 'function') return [];
      } catch {
        return [];
      }
      return { name: `${file} ${name}`, select: value as (state: RootState) => unknown };
    }),
  );
}

/** The same value with short lists: what holds for two entries holds for a thousand. */
function shorten(value: unknown): unknown {
  if (Array.isArray(value)) return value.slice(0, 2).map(shorten);
  if (!value || typeof value !== 'object' || value instanceof Date) return value;
  return Object.fromEntries(Object.entries(value).map(([key, entry]) => [key, shorten(entry)]));
}

/** Copies of a value, in each of which one field is null. */
function* lacking(value: unknown, path = ''): Generator<[string, unknown]> {
  if (!value || typeof value !== 'object' || value instanceof Date) return;
  for (const [key, entry] of Object.entries(value)) {
    const put = (other: unknown) =>
      Array.isArray(value)
        ? value.map((kept, index) => (String(index) === key ? other : kept))
        : { ...value, [key]: other };
    if (!Array.isArray(value)) yield [`${path}.${key}`, put(null)];
    for (const [place, copy] of lacking(entry, `${path}.${key}`)) yield [place, put(copy)];
  }
}

test('no selector fails, whichever field of an answer is null', async () => {
  await fill();
  const state = shorten(getState()) as RootState;
  const selectors = findSelectors(state);
  expect(selectors.length).toBeGreaterThan(400);
  const failures = new Set<string>();
  // What the analytics tell is put together by the app itself.
  const { analytics: _, ...answers } = state;
  for (const [slice, { data }] of Object.entries(answers) as [string, { data?: unknown }][]) {
    for (const [place, copy] of lacking(data)) {
      const incomplete = { ...state, [slice]: { ...state[slice as keyof RootState], data: copy } };
      for (const { name, select } of selectors) {
        try {
          select(incomplete as RootState);
        } catch {
          failures.add(`${name} without ${slice}${place.replace(/\.\d+/g, '[]')}`);
        }
      }
    }
  }
  expect([...failures]).toEqual([]);
});
