import type { AxiosResponse } from 'axios';
import type { FlightSummaryResponse } from '@/api/types/summary';
import { startInTest } from '@/store/startInTest';
import { storeOfMyTrips } from './myTrips';
import { fetchBooking } from './postbooking/booking/slice';
import { endMemberSession } from './postbooking/loyalty/session';
import {
  sendAncillariesSuccess,
  setAwardAncillaries,
  startGeneration,
} from './shopping/ancillaries/generation';
import { fetchAncillariesSuccess, fetchAncillariesWithMilesSuccess } from './shopping/ancillaries/offers';
import { fetchProvincesByCountry } from './shopping/catalogs/provinces';
import { fetchFlightExchangeSummarySuccess, fetchFlightSummarySuccess } from './shopping/flightSummary/slice';
import { sendBookingExchangesNoCharge } from './shopping/purchaseGeneration/slice';
import type { AppThunk } from './types';

const { store } = startInTest();
const myTrips = storeOfMyTrips(store);
const priced = (total: number) => ({ data: { total } }) as AxiosResponse<FlightSummaryResponse>;

test('a trip that is bought and a booking that is changed keep their own price', () => {
  const price = ({ getState }: typeof myTrips) => getState().flightSummary.data?.total;
  store.dispatch(fetchFlightSummarySuccess(priced(100)));
  expect(price(myTrips)).toBeUndefined();
  myTrips.dispatch(fetchFlightExchangeSummarySuccess(priced(20)));
  expect([price(store), price(myTrips)]).toEqual([100, 20]);
});

test('what my trips buy is answered there, whatever happens meanwhile', async () => {
  const buy: AppThunk<Promise<unknown>> = async (dispatch, getState) => {
    await dispatch(fetchBooking('VIAJES', 'Fernández'));
    await dispatch(sendBookingExchangesNoCharge({ amount: 0, currency: 'ARS', shoppingId: '' }));
    return getState().purchaseGeneration.error?.status;
  };
  expect(await (myTrips.dispatch as typeof store.dispatch)(buy)).toBe(400);
  expect(store.getState().purchaseGeneration).toMatchObject({ data: null, error: null });
  expect(store.getState().booking.data).toBeNull();
  expect(myTrips.getState().booking.data).not.toBeNull();
});

test('a payer in my trips chooses a country, and the one in the buy tab keeps the provinces of theirs', async () => {
  const choose = ({ dispatch }: typeof myTrips, country: string) =>
    (dispatch as typeof store.dispatch)(fetchProvincesByCountry(country));
  await choose(store, 'AR');
  const { provinces } = store.getState();
  await choose(myTrips, 'UY');
  expect(store.getState().provinces).toBe(provinces);
  expect(myTrips.getState().provinces.data).not.toEqual(provinces.data);
});

test.each([
  ['miles', true],
  ['money', false],
])('a sign-out in another tab, while extras for %s are chosen in my trips', async (_, inMiles) => {
  const answer = { data: { ancillarySummary: { total: 10 } } } as never;
  myTrips.dispatch(startGeneration('VIAJES'));
  myTrips.dispatch(fetchAncillariesSuccess(answer));
  myTrips.dispatch(fetchAncillariesWithMilesSuccess(answer));
  myTrips.dispatch(setAwardAncillaries(inMiles));
  myTrips.dispatch(sendAncillariesSuccess(answer));
  await store.dispatch(endMemberSession());
  const { ancillaries, ancillariesWithMiles, ancillariesGeneration } = myTrips.getState();
  expect(ancillariesWithMiles.data).toBeNull();
  expect(ancillaries.data).not.toBeNull();
  expect(ancillariesGeneration).toMatchObject({ awardAncillaries: false, reservationCode: 'VIAJES' });
  expect(ancillariesGeneration.data === null).toBe(inMiles);
});
