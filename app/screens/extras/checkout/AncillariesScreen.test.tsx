import { act, screen, waitFor } from '@testing-library/react-native';
import { openScreens } from '@/components/openScreens';
import { press, settle } from '@/components/renderInTest';
import { tripTo } from '@/screens/search/testStack';
import { chooseFlights } from '@/screens/search/testSummary';
import { getAncillariesSummaryTotal } from '@/store/shopping/ancillaries/generationSelectors';
import { getAncillariesGroups } from '@/store/shopping/ancillaries/offerSelectors';
import { fetchAncillariesSuccess } from '@/store/shopping/ancillaries/offers';
import { ancillariesQuantitySummary } from '@/store/shopping/ancillaries/sums';
import { emptyExtras } from '@/store/shopping/ancillaries/trip';
import { sendPassengersData } from '@/store/shopping/passengers/slice';
import type { PassengerEntry } from '@/store/shopping/passengersData';
import { getAmount, getPaymentOptions } from '@/store/shopping/paymentOptions/selectors';
import { setByPromotion } from '@/store/shopping/searchFilters';
import { requests, startedStore } from '@/store/startInTest';
import { holdAnswers, setFaults } from '../../../../sandbox/faults';
import { AncillariesScreen } from './AncillariesScreen';

afterEach(() => setFaults([]));

const ana = {
  type: 'ADT',
  typeIndex: 1,
  passengerFormValues: {
    firstName: 'Ana',
    lastName: 'Paz',
    gender: 'F',
    birthDate: '05/03/1990',
    document: {
      documentType: ['NI'],
      documentNumber: '30111222',
      issuingCountry: ['AR'],
      nationality: ['AR'],
    },
  },
} as unknown as PassengerEntry;

/** A purchase whose passengers the airline has taken: their step stands below the extras. */
async function openCheckout(awardBooking = false) {
  const store = await startedStore();
  store.dispatch(setByPromotion({ flexDates: false, ...tripTo('MDZ'), awardBooking }));
  const shoppingId = await chooseFlights(store, awardBooking ? 'MP' : 'EE');
  const contact = {
    type: ['mobile'],
    number: '5550100',
    countryCode: ['54'],
    areaCode: '261',
    email: 'ana@correo.test',
  };
  await act(async () => {
    await store.dispatch(
      sendPassengersData(
        shoppingId,
        {
          passengers: [ana],
          contactInformationFormValues: contact,
          emergencycontactFormValues: {},
          marketingEngagement: {},
        },
        null,
      ),
    );
  });
  expect(store.getState().passengers.error).toBeNull();
  const app = await openScreens(
    { Ancillaries: AncillariesScreen },
    { beside: ['PassengersSelection', 'HomeTab'], first: 'PassengersSelection', store },
  );
  const visit = async () => {
    await act(async () => app.navigation.navigate('Ancillaries'));
    await waitFor(() => expect(getAncillariesGroups(store.getState())).not.toEqual([]));
    await press(screen.getByTestId('collapsible-header-Equipaje adicional'));
  };
  const leave = () => act(async () => app.navigation.goBack());
  const bags = () => ancillariesQuantitySummary(getAncillariesGroups(store.getState()));
  return { ...app, visit, leave, bags, fare: store.getState().flightSummary.data?.total ?? 0 };
}
const more = () => press(screen.getAllByTestId('add-button')[0] as never);
const less = () => press(screen.getAllByTestId('minusButton')[0] as never);
const select = () => press(screen.getByTestId('select-ancillaries-button'));

const first = 23_900.1;
const both = first + 31_900.2;

test('what was sent is part of the price, whatever is tried out and given up later', async () => {
  const { store, routes, visit, leave, bags, fare } = await openCheckout();
  const due = () => [getAncillariesSummaryTotal(store.getState()), getAmount(store.getState())];
  await visit();
  await more();
  await leave();
  expect(bags()).toBe(0);

  await visit();
  await more();
  await select();
  await waitFor(() => expect(routes()).toEqual(['PassengersSelection']));
  expect(due()).toEqual([fare + first, fare + first]);

  // A second visit goes on from there, without a new offer: that would make the airline forget the choice.
  requests.length = 0;
  await visit();
  expect(requests.filter((request) => request.startsWith('get /v1/checkout/ancillaries'))).toEqual([]);
  await more();
  expect(bags()).toBeCloseTo(both);
  await leave();
  expect(bags()).toBe(first);

  setFaults([{ path: '/v1/checkout/ancillaries', status: 400, times: 1 }]);
  await visit();
  await more();
  await select();
  expect(await screen.findByText('No pudimos procesar tu pedido.')).toBeTruthy();
  expect(due()).toEqual([fare + first, fare + first]);

  // Nothing chosen takes it back.
  await less();
  await less();
  await select();
  await waitFor(() => expect(routes()).toEqual(['PassengersSelection']));
  expect(due()).toEqual([fare, fare]);
  expect(bags()).toBe(0);
});

test('beside flights in miles, the card has no more months to pay in than without extras', async () => {
  const { store, routes, visit } = await openCheckout(true);
  await visit();
  await more();
  await select();
  await waitFor(() => expect(routes()).toEqual(['PassengersSelection']));
  expect(getPaymentOptions(store.getState())).not.toHaveProperty('fixedInstallments');
});

test.each([
  ['ways to pay are', { path: '/v1/paymentMethods/rules', status: 400 }],
  ['price is', { path: '/v1/checkout/ancillaries', body: { allSuccessful: true, ancillarySummary: {} } }],
])('extras whose %s missing lead nowhere, and are sent again', async (_, fault) => {
  const { store, routes, visit } = await openCheckout();
  await visit();
  await more();
  setFaults([{ ...fault, times: 1 }]);
  await select();
  expect(await screen.findByText('No pudimos procesar tu pedido.')).toBeTruthy();
  expect(routes()).toEqual(['PassengersSelection', 'Ancillaries']);
  await select();
  await waitFor(() => expect(routes()).toEqual(['PassengersSelection']));
  expect(getAmount(store.getState())).toBe(getAncillariesSummaryTotal(store.getState()));
});

test('who goes back while the extras are on their way has them in the price', async () => {
  const { store, visit, leave, bags, fare } = await openCheckout();
  await visit();
  await more();
  const answer = holdAnswers({ path: '/v1/checkout/ancillaries' });
  await select();
  await leave();
  answer();
  await waitFor(() => expect(getAmount(store.getState())).toBe(fare + first));
  expect(bags()).toBe(first);
});

test('an answer that comes after the checkout has closed leaves nothing for the next one', async () => {
  const { store, visit, leave } = await openCheckout();
  await visit();
  await more();
  await select();
  await waitFor(() => expect(getAncillariesSummaryTotal(store.getState())).toBeTruthy());
  await visit();
  await more();
  const answer = holdAnswers({ path: '/v1/checkout/ancillaries', status: 400 });
  await select();
  await leave();
  const next = { ancillaryGroups: [{ groupCode: 'LG' }] };
  act(() => {
    store.dispatch(emptyExtras());
    store.dispatch(fetchAncillariesSuccess({ data: next } as never));
  });
  answer();
  await settle();
  expect(store.getState().ancillariesGeneration.data).toBeNull();
  expect(store.getState().ancillaries.data).toBe(next);
});
