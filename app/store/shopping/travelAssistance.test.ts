import axios from 'axios';
import { setFaults } from '../../../sandbox/faults';
import { lastRequest, startInTest } from '../startInTest';
import {
  fetchTravelAssistanceOffers,
  getTravelAssistanceOffersBeginDate,
  getTravelAssistanceOffersData,
  getTravelAssistanceOffersEndDate,
  getTravelAssistanceOffersError,
  getTravelAssistanceOffersPassengerCount,
  getTravelAssistanceOffersProducts,
  getTravelAssistancePaymentLink,
  isFetchingTravelAssistanceOffers,
} from './travelAssistance';

const { dispatch, read } = startInTest();

afterEach(() => setFaults([]));

/** The dearest plan, with all that the screen knows of it. */
function chosenPlan(reservationCode: string) {
  const plan = read(getTravelAssistanceOffersProducts)?.at(-1);
  if (!plan) throw new Error('No plans');
  const beginDate = read(getTravelAssistanceOffersBeginDate) ?? '';
  const endDate = read(getTravelAssistanceOffersEndDate) ?? '';
  return { ...plan, reservationCode, beginDate, endDate };
}

test('a couple chooses a plan, pays it on the partner’s page, and can’t buy another', async () => {
  await dispatch(fetchTravelAssistanceOffers('EUROPA'));
  expect(read(getTravelAssistanceOffersPassengerCount)).toBe(2);
  const plan = chosenPlan('EUROPA');
  const link = await dispatch(getTravelAssistancePaymentLink(plan));
  expect(Object.keys(JSON.parse(lastRequest.data)).sort()).toEqual(
    ['beginDate', 'endDate', 'productCode', 'rateCode', 'reservationCode', 'total'].sort(),
  );
  if (!link.success) throw new Error('No page to pay on');
  const page = await axios.get(link.data.redirectUri);
  const [, button = ''] = /href="([^"]+)"/.exec(page.data) ?? [];
  await axios.get(button);
  expect(await dispatch(getTravelAssistancePaymentLink(plan))).toMatchObject({
    success: false,
    data: { description: ['travel-assistance.payment-link.voucher-issued-error'] },
  });
});

test('new plans take the place of the old ones as soon as they are asked for', async () => {
  await dispatch(fetchTravelAssistanceOffers('VECINO'));
  expect(read(getTravelAssistanceOffersProducts)).toHaveLength(3);
  const asking = dispatch(fetchTravelAssistanceOffers('FALTAN'));
  expect(read(getTravelAssistanceOffersData)).toBeNull();
  expect(read(isFetchingTravelAssistanceOffers)).toBe(true);
  await asking;
  expect(read(getTravelAssistanceOffersError)).toMatchObject({
    description: 'travel-assistance.reservation-response.missing-data',
  });
});

test('without an answer there is a reason all the same', async () => {
  await dispatch(fetchTravelAssistanceOffers('VECINO'));
  const plan = chosenPlan('VECINO');
  setFaults([{ path: '/v1/travel-assistance', status: 0 }]);
  await dispatch(fetchTravelAssistanceOffers('VECINO'));
  expect(read(getTravelAssistanceOffersData)).toBeNull();
  expect(read(getTravelAssistanceOffersError)).toMatchObject({ message: 'Network Error' });
  expect(await dispatch(getTravelAssistancePaymentLink(plan))).toMatchObject({
    success: false,
    data: { message: 'Network Error' },
  });
});
