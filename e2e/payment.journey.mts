import assert from 'node:assert/strict';
import test from 'node:test';
import type { Page } from 'playwright-core';
import { type OpenedApp, openApp } from './support/app.mts';
import {
  ana,
  buyFlights,
  choose,
  chooseVisa,
  enterBilling,
  enterCard,
  enterPayer,
  enterTraveller,
  field,
  goToPayment,
  payWithCard,
} from './support/checkout.mts';
import { chooseCities, chooseDays, chooseFare, readAmount, shown } from './support/search.mts';

/** The ways to pay a trip to Mendoza. */
async function openPayment(options?: Parameters<typeof openApp>[0]): Promise<OpenedApp> {
  const app = await openApp(options);
  await buyFlights(app.page, 'Mendoza', 'MDZ');
  await enterTraveller(app.page, 'Adulto 1', ana);
  await goToPayment(app.page);
  await field(app.page, 'one-card-button').waitFor();
  return app;
}

const submit = (page: Page) => field(page, 'submit-button').click();

const readPrice = async (page: Page) =>
  readAmount(await field(page, 'details-collapsible-header').innerText());

/** The confirmation is open: the booking as the airline has it. */
async function readBooking({ page, bookings }: OpenedApp) {
  const headline = await shown(page, /Tu código de reserva es [A-Z]{6}/).innerText();
  const code = headline.slice(-6);
  const booking = bookings().find(({ bookingMetadata }) => bookingMetadata.reservationCode === code);
  assert.ok(booking);
  return booking;
}

test('after a refused card another one pays, and the trip is bought once', async () => {
  const app = await openPayment();
  const { page, bookings, close } = app;
  const before = bookings().length;
  const price = await readPrice(page);
  await field(page, 'one-card-button').click();
  await payWithCard(page, '4000000000000002');
  await shown(page, /Tu banco no autorizó la tarjeta/).waitFor();

  await enterCard(page, '4111111111111111');
  await submit(page);
  const { payments } = await readBooking(app);
  assert.deepEqual(
    payments.map((payment) => payment.price),
    [price],
  );
  assert.equal(bookings().length, before + 1);
  await close();
});

test('two cards share the price', async () => {
  const app = await openPayment({
    prepare: async (opened) => {
      await opened.route('**/flags', (route) => route.fulfill({ json: { multiple_payment: true } }));
    },
  });
  const { page, close } = app;
  const price = await readPrice(page);
  const half = Math.round(price / 2);
  await field(page, 'two-cards-button').click();
  await chooseVisa(page);
  await field(page, 'prefix-input-id').fill(String(half));
  await page.getByTestId('payment-VI-VI').filter({ visible: true }).last().click();
  for (const [place, number] of ['4111111111111111', '4222222222222220'].entries()) {
    const part = (name: string) => page.getByTestId(`credit-card-form-${name}`).nth(place);
    await part('number').fill(number);
    await part('expiration-date').fill('12/2040');
    await part('cvc').fill('123');
    await part('holder-name').fill('ANA PAZ');
  }
  await choose(page, 'document-type', 'DNI');
  await field(page, 'document-number').fill('30111222');
  await enterBilling(page);
  await submit(page);

  const { payments } = await readBooking(app);
  assert.deepEqual(
    payments.map((payment) => payment.price),
    [half, price - half],
  );
  await close();
});

test('miles pay a fare, and a card the money that it leaves', async () => {
  const app = await openApp();
  const { page, close } = app;
  await page.getByTestId('search-flights-tab').click();
  await chooseCities(page, 'Córdoba', 'Mendoza');
  await chooseDays(page, [15, 22]);
  await page.getByText('Tengo fechas flexibles').click();
  await page.getByText('Búsqueda en millas').click();
  await page.getByText('Buscar vuelos').click();
  await chooseFare(page, 'COR', 'MDZ', 'Base');
  await page.getByTestId('loyalty-user-number').fill('10000004');
  await page.getByTestId('loyalty-password').fill('volando1');
  const found = page.waitForResponse(/flights\/offers\?/);
  await page.getByTestId('loyalty-login-submit').click();
  await found;
  await shown(page, /millas disponibles/).waitFor();
  const outbound = await chooseFare(page, 'COR', 'MDZ', 'Plus');
  const inbound = await chooseFare(page, 'MDZ', 'COR', 'Plus');
  await field(page, 'buy-button').click();
  await enterTraveller(page, 'Adulto 1', ana);
  await goToPayment(page);
  await field(page, 'redeem-miles').waitFor();
  await payWithCard(page, '4111111111111111');

  const { payments } = await readBooking(app);
  assert.equal(payments[0]?.price, outbound + inbound);
  assert.equal(payments[1]?.currency, 'ARS');
  await close();
});

test('an expired session leads to a new search', async () => {
  const { page, close } = await openPayment();
  await field(page, 'one-card-button').click();
  await payWithCard(page, '4000000000000069');
  await shown(page, 'Tu sesión ha expirado.').waitFor();
  await shown(page, 'Reintentar').click();
  await shown(page, 'Buscar vuelos').waitFor();
  await close();
});

test('a purchase goes astray, and is paid again only where nothing was bought', async () => {
  const { page, fail, close } = await openPayment();
  await field(page, 'one-card-button').click();
  await chooseVisa(page);
  await enterCard(page, '4111111111111111');
  await page.context().setOffline(true);
  await submit(page);
  await shown(page, /No pudimos conectarnos/).waitFor();
  await page.context().setOffline(false);

  fail([{ path: '/v2/booking/reservations', status: 503, done: true }]);
  await enterCard(page, '4111111111111111');
  await submit(page);
  await shown(page, /No pudimos confirmar tu compra/).waitFor();
  await shown(page, 'Ir al inicio').click();
  await shown(page, 'Encontrá tu vuelo').waitFor();
  await close();
});

/** The trip is booked, and its payment page opens in a window of its own. */
async function goToProvider(page: Page) {
  await field(page, 'mercado-pago-button').click();
  await shown(page, 'Siguiente').click();
  await enterPayer(page);
  await submit(page);
  const goToPay = page.getByRole('button', { name: 'Ir a pagar' });
  const window = page.waitForEvent('popup');
  await goToPay.click();
  // On a busy machine a press can fall between two drawings of the screen.
  const isOpen = await Promise.race([window.then(() => true), page.waitForTimeout(5000)]);
  if (!isOpen) await goToPay.click();
  return window;
}

/** As when the traveller looks at the app again, after the provider's page. */
const comeBack = (page: Page) =>
  page.evaluate(() => {
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });

for (const [story, button, end] of [
  ['paid', 'Pagar', /Tu código de reserva es/],
  ['paid and given back', 'Pagar cuando ya no quedan lugares', /vas a ver el dinero de vuelta/],
] as const) {
  test(`a trip is ${story} at MercadoPago`, async () => {
    const { page, close } = await openPayment();
    const provider = await goToProvider(page);
    await provider.getByText(button, { exact: true }).click();
    await provider.getByText('Listo').waitFor();
    // The provider needs a moment: the first answer is always "not yet".
    const answered = page.waitForResponse(/mercado-pago-confirmation/);
    await comeBack(page);
    await answered;
    await page.getByTestId('loading').waitFor({ state: 'detached' });
    await comeBack(page);
    await shown(page, end).waitFor();
    await close();
  });
}

test('who comes too late to MercadoPago searches again', async () => {
  const { page, close } = await openPayment();
  await field(page, 'mercado-pago-button').click();
  await shown(page, 'Siguiente').click();
  await enterPayer(page, '40000000');
  await submit(page);
  await page.getByRole('button', { name: 'Ir a pagar' }).click();
  await shown(page, 'Tu reserva venció').waitFor();
  await shown(page, 'Buscar vuelos').click();
  await page.getByTestId('search-from').waitFor();
  await close();
});
