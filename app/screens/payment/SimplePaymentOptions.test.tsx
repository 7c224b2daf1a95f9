import { act, screen } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { SelectableListScreen } from '@/components/forms/SelectableListScreen';
import { openScreens } from '@/components/openScreens';
import { press } from '@/components/renderInTest';
import { fetchPaymentOptionsError } from '@/store/shopping/paymentOptions/slice';
import type { CardFormValues } from '@/store/shopping/payments/slice';
import { SimplePaymentOptions } from './SimplePaymentOptions';
import { choose, fillCard, fillPayer, loadPayment, type } from './testPayment';

const paid: CardFormValues[] = [];
const onRetry = jest.fn();
const pay = async (values: CardFormValues) => void paid.push(values);
const Payment = () => <SimplePaymentOptions onSubmit={pay} onRetry={onRetry} />;

async function open(amount = 100000) {
  const { store } = await openScreens({ Payment, SelectableList: SelectableListScreen });
  await loadPayment(store, amount);
  const selection = () => store.getState().payments.selectedOptions[0];
  return { store, selection };
}

/** The same card stands in several rows: fixed payments come last. */
const pressLogo = (brand: string, row: number) =>
  press(screen.getAllByTestId(`payment-${brand}-${brand}`).at(row) as ReactTestInstance);

const finish = () => press(screen.getByTestId('submit-button'));

test('a card with a plan in fixed payments is handed on once, and the form is empty again', async () => {
  const { selection } = await open();
  await pressLogo('VI', -1);
  expect(selection()).toMatchObject({ name: 'FIXED_INSTALLMENTS', installments: { months: null } });
  expect(screen.queryByTestId('submit-button')).toBeNull();
  await press(screen.getByTestId('fixed-installments-3'));
  const { installments, amount } = selection() ?? {};
  expect(amount).toBeCloseTo(100000 + (installments?.totalInterest ?? Number.NaN), 1);

  await finish();
  expect(paid).toEqual([]);
  expect(screen.getByText('No olvides indicar el número de tarjeta.')).toBeTruthy();

  fillCard('credit-card', '4111111111111111');
  await fillPayer();
  await act(async () => {});
  await finish();
  expect(paid).toHaveLength(1);
  expect(paid[0]).toMatchObject({
    creditCard: { cardCode: ['VI'], number: '4111111111111111' },
    document: { number: '30123456' },
    billingAddress: { country: ['AR'], province: ['Catamarca'] },
  });
  expect(screen.getByTestId('credit-card-number').props.value).toBe('');
  expect(screen.queryByText('No olvides indicar el número de tarjeta.')).toBeNull();
});

test('a card that doesn’t get the chosen months says so, and leads back to the options', async () => {
  const { selection } = await open();
  await pressLogo('VI', 0);
  expect(selection()).toMatchObject({ name: 'INTEREST_FREE_INSTALLMENTS' });
  type('credit-card-number', '4111111111111111');
  // Only the brand says which numbers the bank's offer is for.
  await choose('credit-card-card', 'Visa');
  await press(screen.getByText('Aceptar'));
  await press(screen.getByText('Elegir otra opción de pago'));
  expect(selection()).toBeNull();
  expect(screen.queryByTestId('credit-card-number')).toBeNull();
  expect(screen.getAllByTestId('payment-VI-VI').length).toBeGreaterThan(1);
});

test('without any option there is a way to ask again', async () => {
  const { store } = await open();
  act(() => {
    store.dispatch(fetchPaymentOptionsError({ error: null }));
  });
  await press(screen.getByText('Reintentar'));
  expect(onRetry).toHaveBeenCalled();
});
