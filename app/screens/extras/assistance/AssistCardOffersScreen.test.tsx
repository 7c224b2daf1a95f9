import { act, screen } from '@testing-library/react-native';
import { openScreens } from '@/components/openScreens';
import { press } from '@/components/renderInTest';
import * as browser from '@/platform/browser';
import { fetchTravelAssistanceOffers } from '@/store/shopping/travelAssistance';
import { startedStore } from '@/store/startInTest';
import { type Fault, setFaults } from '../../../../sandbox/faults';
import { AssistCardOffersScreen } from './AssistCardOffersScreen';
import { GenericErrorScreen } from './GenericErrorScreen';

afterEach(() => setFaults([]));

const openAddress = jest.spyOn(browser, 'openAddress').mockResolvedValue(true);

/** As the confirmation and my trips do it: they ask for the plans first. */
async function openOffers() {
  const store = await startedStore();
  await act(async () => {
    await store.dispatch(fetchTravelAssistanceOffers('EUROPA'));
  });
  openAddress.mockClear();
  return openScreens(
    { AssistCardOffersScreen, AssistCardErrorScreen: GenericErrorScreen },
    { params: { pnr: 'EUROPA' }, store },
  );
}

const plans = () => screen.getAllByRole('radio');
const select = () => press(screen.getByTestId('select-ancillaries-button'));

test('one plan is chosen, and paid on the page of the partner', async () => {
  const { routes } = await openOffers();
  expect(screen.getByText('2 Pasajeros')).toBeTruthy();
  const [first, second] = plans();
  if (!first || !second) throw new Error('There are several plans');

  await press(first);
  await press(first);
  expect(screen.getByTestId('select-ancillaries-button')).toBeDisabled();
  await press(first);
  await press(second);
  expect(plans().map(({ props }) => props.accessibilityState.checked)).toEqual([false, true, false]);
  await select();
  expect(openAddress.mock.calls).toEqual([[expect.stringMatching(/^http.*\/travel-assistance\/EUROPA\//)]]);
  expect(routes()).toEqual(['AssistCardOffersScreen']);
  expect(second).toBeChecked();
});

const path = '/v1/travel-assistance';
const refused = (...description: string[]) => ({ path, status: 400, body: { description } });

test.each<[string, Fault, string, boolean]>([
  [
    'a booking that has one',
    refused('travel-assistance.payment-link.voucher-issued-error'),
    'Tu servicio ya está contratado',
    false,
  ],
  ['another refusal', refused('other'), 'Lo sentimos, ha ocurrido un error', true],
  ['no reason', refused(), 'Lo sentimos, ha ocurrido un error', true],
  ['an answer without a page', { path, body: {} }, 'Lo sentimos, ha ocurrido un error', true],
])('%s has no page to pay', async (_, fault, title, canRetry) => {
  const { routes, navigation } = await openOffers();
  await press(plans()[0] as never);
  setFaults([fault]);
  await select();
  expect(screen.getByText(title)).toBeTruthy();
  expect(openAddress).not.toHaveBeenCalled();
  if (canRetry) await press(screen.getByText('Volver a intentar'));
  else {
    expect(screen.queryByText('Volver a intentar')).toBeNull();
    await act(async () => navigation.goBack());
  }
  expect(routes()).toEqual(['AssistCardOffersScreen']);
});
