import { act, screen } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import type { FlightSummaryResponse } from '@/api/types/summary';
import { openScreens } from '@/components/openScreens';
import { press } from '@/components/renderInTest';
import { fetchFlightSummarySuccess } from '@/store/shopping/flightSummary/slice';
import { type CardFormValues, resetPayments } from '@/store/shopping/payments/slice';
import { SelectedPaymentOptionBox } from '../details/SelectedPaymentOptionBox';
import type { Pay } from '../purchaseEnd';
import { fillBilling, fillCard, fillHolder, loadPayment, type } from '../testPayment';
import { PaymentScrollView } from './PaymentScrollView';

const onSubmit = jest.fn<ReturnType<Pay<never>>, [CardFormValues | CardFormValues[]]>(async () => undefined);
const Payment = () => (
  <>
    <SelectedPaymentOptionBox />
    <PaymentScrollView onSubmit={onSubmit} onRetry={() => {}} />
  </>
);

async function open(summary: Partial<FlightSummaryResponse> = {}, flags = {}) {
  onSubmit.mockClear();
  const { store } = await openScreens(
    { Payment },
    { beside: ['MercadoPago', 'SelectableList'], flags: { multiple_payment: true, ...flags } },
  );
  await loadPayment(store, 50000);
  act(() => {
    // The least is a sum, as a server that counts in binary sends it.
    const data = { total: 50000, minimumFirstCardPayment: 12000.1 + 0.2, ...summary };
    store.dispatch(fetchFlightSummarySuccess({ data } as never));
  });
  return store;
}

const last = (testID: string) => screen.getAllByTestId(testID).at(-1) as ReactTestInstance;

test('two cards of one person share the price, the first one first', async () => {
  const store = await open();
  await press(screen.getByTestId('two-cards-button'));
  // A single brand each, in one payment: the last row of the first card, then that of the second.
  await press(screen.getAllByTestId('payment-MC-MC')[0] as ReactTestInstance);
  await press(last('payment-AX-AX'));
  expect(store.getState().payments.selectedOptions.map((option) => option?.method)).toEqual(['MC', 'AX']);
  const amount = screen.getByTestId('prefix-input-id');
  expect(amount.props.value).toBe('12000.3');

  const cards = [
    ['5500000000000004', '123'],
    ['370000000000002', '1234'],
  ] as const;
  cards.forEach(([number, cvc], card) => {
    fillCard('credit-card-form', number, cvc, card);
  });
  await fillHolder();
  await fillBilling();

  for (const [typed, message] of [
    ['5000', /El monto no puede ser menor/],
    ['49950', /El monto no puede ser mayor/],
    ['20000,555', /no es correcto/],
  ] as const) {
    type('prefix-input-id', typed);
    await press(screen.getByTestId('submit-button'));
    expect(screen.getByText(message)).toBeTruthy();
  }
  expect(onSubmit).not.toHaveBeenCalled();

  type('prefix-input-id', '20000,5');
  onSubmit.mockResolvedValueOnce({ to: 'form', message: '', isUnsent: true });
  await press(screen.getByTestId('submit-button'));
  expect(onSubmit).toHaveBeenCalledTimes(1);
  const document = { type: ['DNI'], number: '30123456' };
  expect(onSubmit.mock.calls[0]?.[0]).toMatchObject([
    {
      amount: 20000.5,
      document,
      creditCard: { number: '5500000000000004' },
      taxPayer: { category: ['CUIL'] },
    },
    {
      amount: 29999.5,
      document,
      creditCard: { number: '370000000000002' },
      taxPayer: { category: ['CUIL'] },
    },
  ]);

  // Nobody has seen what was typed: the holder is still there, in all three forms, and no card is.
  expect(screen.getAllByDisplayValue('30123456')).toHaveLength(3);
  expect(screen.getByTestId('city').props.value).toBe('Andalgalá');
  expect(screen.getAllByTestId('credit-card-form-number').map(({ props }) => props.value)).toEqual(['', '']);

  // The second card's choice is taken back: the first pays the least that it can again.
  await press(last('change-payment-method'));
  expect(screen.getByTestId('prefix-input-id').props.value).toBe('12000.3');
});

test('of two cards, one that pays in months says what each month takes, and all of them', async () => {
  await open();
  await press(screen.getByTestId('two-cards-button'));
  await press(screen.getAllByTestId('payment-AX-AX')[0] as ReactTestInstance);
  type('prefix-input-id', '20000');
  expect(
    screen.getByText(/3 Cuotas sin interés\s+de ARS\s6\.666,67\s+Total a abonar ARS 20\.000$/),
  ).toBeTruthy();
  // The offer's own amount spreads the whole price.
  expect(screen.queryByText(/Cada cuota/)).toBeNull();
});

test('another way to pay drops what was chosen for the last one', async () => {
  const store = await open();
  await press(screen.getByTestId('mercado-pago-button'));
  expect(store.getState().payments.isMercadoPagoPayment).toBe(true);
  await press(screen.getByTestId('one-card-button'));
  await press(screen.getAllByTestId('payment-VI-VI')[0] as ReactTestInstance);
  expect(store.getState().payments.isMercadoPagoPayment).toBe(false);
  type('document-number', '30123456');
  await press(screen.getByTestId('two-cards-button'));
  await press(screen.getAllByTestId('payment-MC-MC')[0] as ReactTestInstance);
  await press(last('payment-AX-AX'));
  expect(screen.queryByDisplayValue('30123456')).toBeNull();
  await press(screen.getByTestId('one-card-button'));
  expect(store.getState().payments.selectedOptions).toEqual([]);

  // The session has expired, and the traveller steps back from that page.
  await press(screen.getByTestId('two-cards-button'));
  expect(screen.getByText('Primera tarjeta')).toBeTruthy();
  act(() => void store.dispatch(resetPayments()));
  expect(screen.queryByText('Primera tarjeta')).toBeNull();
});

test('two cards are for adults, until the airline allows them to families', async () => {
  const family = { passengers: { adtCount: 2, chdCount: 1, infCount: 0 } };
  await open(family);
  expect(screen.queryByTestId('two-cards-button')).toBeNull();
  screen.unmount();
  await open(family, { multiple_payment_all_passengers: true });
  expect(screen.getByTestId('two-cards-button')).toBeTruthy();
});
