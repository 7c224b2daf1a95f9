import { getApi } from '@/api/client';
import { getBookingPassengerAncillaries } from '@/store/postbooking/booking/selectors';
import { fetchBooking } from '@/store/postbooking/booking/slice';
import { startInTest } from '@/store/startInTest';
import type { RootState } from '@/store/types';
import { setFaults } from '../../../../sandbox/faults';
import { memberPassword, signIn } from '../../../../sandbox/world/members';
import { getPurchaseGenerationInfoMessages, getPurchaseStatus } from '../purchaseGeneration/selectors';
import { sendAncillariesWithMilesPurchase } from '../purchaseGeneration/slice';
import { fetchAncillariesRules, isAncillariesWithMilesAvailable } from '../rules/ancillariesRules';
import { resetAncillaries, sendAncillaries, setAwardAncillaries, toggleAwardAncillaries } from './generation';
import * as sent from './generationSelectors';
import * as offered from './offerSelectors';
import {
  clearAncillaries,
  clearAncillariesWithMiles,
  fetchAncillaries,
  fetchAncillariesWithMiles,
  resetAncillariesData,
  resetAncillariesWithMilesData,
  updateAncillary,
  updateAncillaryWithMiles,
} from './offers';
import { ancillariesQuantitySummary } from './sums';

const { dispatch, read } = startInTest();

afterEach(() => {
  setFaults([]);
  dispatch(clearAncillaries());
  dispatch(clearAncillariesWithMiles());
  dispatch(resetAncillaries());
  dispatch(setAwardAncillaries(false));
});

const family = { reservationCode: 'VIAJES', lastName: 'Fernández' };
const there = { origin: 'AEP', destination: 'MDZ' };
const change = (group: string, ancillaryCode: string, newValue: number, passengerIndex = 1) => ({
  group,
  ancillaryCode,
  newValue,
  passengerIndex,
  leg: there,
});
const send = (trip = family) =>
  dispatch(
    sendAncillaries({
      ...trip,
      ancillaries: read(offered.getAncillariesGroups),
      awardAncillaries: read(sent.getAwardAncillaries),
    }),
  );
/** The first bag of the first passenger on the first leg, as the offer has it. */
const firstBag = (state: RootState) =>
  offered.getAdditionalAncillariesPassengers(state)[0]?.ancillaryLegs[0]?.ancillaries[0];

test.each([
  ['money', fetchAncillaries, updateAncillary, resetAncillariesData, false, 'ARS'],
  [
    'miles',
    fetchAncillariesWithMiles,
    updateAncillaryWithMiles,
    resetAncillariesWithMilesData,
    true,
    'millas',
  ],
])('an offer in %s can always be put back as it came', async (_, fetch, update, reset, award, currency) => {
  dispatch(setAwardAncillaries(award));
  expect(await dispatch(fetch(family))).toEqual({ success: true });
  expect(read(offered.getAncillariesCurrency)).toBe(currency);
  const fetched = JSON.stringify(read(offered.getAncillariesData));
  for (const _again of [1, 2]) {
    dispatch(update(change('BG', '0GP', 1)));
    dispatch(update(change('SP', '0F2', 1, 3)));
    expect(read(firstBag)?.quantity).toBe(1);
    dispatch(reset());
    expect(JSON.stringify(read(offered.getAncillariesData))).toBe(fetched);
  }
});

test('the switch shows the other offer, with what was chosen in it', async () => {
  await dispatch(fetchAncillaries(family));
  await dispatch(fetchAncillariesWithMiles(family));
  dispatch(updateAncillary(change('BG', '0GP', 1)));
  dispatch(toggleAwardAncillaries());
  expect(read(firstBag)).toMatchObject({ quantity: 0, price: 1800 });
  dispatch(toggleAwardAncillaries());
  expect(read(firstBag)).toMatchObject({ quantity: 1, price: 23_900.1 });
  // Nobody leaves from Ezeiza, where the lounge is.
  expect(read(offered.getVellunLoungeAncillariesPassengers)).toEqual([]);
  expect(read(offered.getVellunLoungeAncillariesDescription)).toBeNull();
});

test('a choice is priced to the cent, and the next offer tells what was sent', async () => {
  await dispatch(fetchAncillaries(family));
  dispatch(updateAncillary(change('BG', '0GP', 1)));
  dispatch(updateAncillary(change('BG', '0GV', 1)));
  dispatch(updateAncillary(change('SP', '0F2', 1, 2)));
  const price = ancillariesQuantitySummary(read(offered.getAncillariesGroups));
  expect(await send()).toEqual({ success: true });
  expect(read(sent.getAncillariesAllSuccessful)).toBe(true);
  expect(read(sent.getAncillariesSummaryTotal)).toBe(101_300.85);
  expect(price).toBeCloseTo(101_300.85);
  expect(read(sent.getAncillariesCurrency)).toBe('ARS');
  expect(read(firstBag)).toMatchObject({ quantity: 1, originalQuantity: 1 });

  dispatch(updateAncillary(change('BG', '0GP', 0)));
  dispatch(clearAncillaries());
  await dispatch(fetchAncillaries(family));
  expect(read(sent.getAncillariesSummaryTotal)).toBeUndefined();
  expect(read(firstBag)).toMatchObject({ quantity: 0, originalQuantity: 1 });
  dispatch(updateAncillary(change('BG', '0GP', 1)));
  dispatch(resetAncillariesData());
  expect(read(firstBag)).toMatchObject({ quantity: 0, originalQuantity: 1 });
});

test.each([
  ['nothing is left', [], 0],
  ['the rest can be had', [change('BG', '0GP', 1)], 23_900.1],
])('where the hold has no room for two bicycles, %s', async (_, others, total) => {
  await dispatch(fetchAncillaries(family));
  for (const wanted of [change('SP', '0F2', 2), ...others]) dispatch(updateAncillary(wanted));
  await send();
  expect(read(sent.getAncillariesAllSuccessful)).toBe(false);
  expect(read(sent.getAncillariesSummaryTotal)).toBe(total);
  expect(read(sent.getSpecialAncillariesPassengers)[0]?.ancillaryLegs[0]?.ancillaries[0]?.quantity).toBe(0);
});

test('a member buys a bag with miles, and the next offer has one less', async () => {
  const login = signIn('10000003', memberPassword);
  if (typeof login === 'string') throw new Error(login);
  const couple = { reservationCode: 'EUROPA', lastName: 'Aguirre' };
  dispatch(setAwardAncillaries(true));
  await dispatch(fetchAncillariesWithMiles(couple, login.accessToken, '10000003'));
  const client = await getApi();
  expect(client.defaults.headers.common).toEqual({
    Authorization: `Bearer ${login.accessToken}`,
    'X-CHANNEL-ID': 'MOBILE_QY',
    'X-User': '10000003',
  });
  const leg = { origin: 'EZE', destination: 'MAD' };
  dispatch(updateAncillaryWithMiles({ ...change('BG', '0GP', 1), leg }));
  dispatch(updateAncillaryWithMiles({ ...change('LG', '0LM', 1), leg }));
  await send(couple);
  const miles = read(sent.getAncillariesSummaryTotalMiles) ?? 0;
  expect(read(sent.getAncillariesCurrency)).toBe('millas');

  const buy = (amount: number) =>
    dispatch(sendAncillariesWithMilesPurchase('EUROPA', 'Aguirre', amount, 'sofia.aguirre@example.com'));
  await buy(miles - 100);
  expect(read(getPurchaseStatus)?.errorMessage).toBe('gds.booking.error.incorrectAmount');
  await buy(miles);
  expect(read(getPurchaseGenerationInfoMessages)).toEqual([
    'gds.booking.info.ancillariesMTOConfirmationsuccess',
  ]);
  await dispatch(fetchBooking('EUROPA', 'Aguirre'));
  const held = (groupCode: string, ancillaryCode: string) => ({
    groupCode,
    ancillaryLegs: [{ leg, ancillaries: [{ ancillaryCode, quantity: 1 }] }],
  });
  expect(read(getBookingPassengerAncillaries)).toEqual([
    { passengerIndex: 1, ancillaryGroups: [held('BG', '0GP'), held('LG', '0LM')] },
    { passengerIndex: 2, ancillaryGroups: [] },
  ]);
  await dispatch(fetchAncillariesWithMiles(couple));
  expect(read(firstBag)?.maxOccurrence).toBe(0);
});

test.each([
  ['an unknown booking', { reservationCode: 'NOHAY&', lastName: 'Ibarra' }, false],
  ['an expired session', { shoppingId: 'gone' }, false],
  ['no answer', family, true],
])('with %s there is no offer, and nothing can be sent', async (_, trip, isSilent) => {
  if (isSilent) setFaults([{ path: '/v1/checkout', status: 0 }]);
  expect(await dispatch(fetchAncillaries(trip))).toEqual({ success: false });
  expect(await dispatch(sendAncillaries({ ...trip, ancillaries: [], awardAncillaries: false }))).toEqual({
    success: false,
  });
  expect(read(offered.getAncillariesData)).toBeNull();
  expect(read(offered.getAncillariesGroups)).toEqual([]);
  expect(read((state) => state.ancillaries.error)).toEqual(isSilent ? null : expect.anything());
  expect(read(sent.getAncillariesGenerationError)).toEqual(
    isSilent ? null : expect.objectContaining({ status: 400 }),
  );
});

test('extras are sold for miles where some route sells any', async () => {
  expect(read(isAncillariesWithMilesAvailable)).toBe(false);
  await dispatch(fetchAncillariesRules([there], true));
  expect(read(isAncillariesWithMilesAvailable)).toBe(true);
});
