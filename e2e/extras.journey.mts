import assert from 'node:assert/strict';
import test from 'node:test';
import { openApp } from './support/app.mts';
import { enterBooking } from './support/bookings.mts';
import {
  ana,
  buyFlights,
  enterContact,
  enterTraveller,
  field,
  goToPayment,
  payWithCard,
} from './support/checkout.mts';
import { chooseCities, chooseDays, chooseFare, readAmount, shown } from './support/search.mts';

test('a traveller takes one more bag along, and it stays in the price up to the payment', async () => {
  const { page, close } = await openApp();
  const front = (name: string) => page.getByTestId(name).filter({ visible: true }).last();
  const price = async () => readAmount(await front('details-collapsible-header').innerText());

  await page.getByText('Encontrá tu vuelo').click();
  await chooseCities(page, 'Córdoba', 'Mendoza');
  await chooseDays(page, [15, 22]);
  await page.getByText('Tengo fechas flexibles').click();
  await page.getByText('Buscar vuelos').click();
  await chooseFare(page, 'COR', 'MDZ', 'Plus');
  await chooseFare(page, 'MDZ', 'COR', 'Plus');
  await front('buy-button').click();

  await enterTraveller(page, 'Adulto 1', ana);
  await enterContact(page);
  const flights = await price();
  await front('ancillaries-banner-button').click();

  await front('collapsible-header-Equipaje adicional').click();
  await page.getByLabel('+ 1 COR - MDZ').filter({ visible: true }).first().click();
  const withBag = await price();
  assert.ok(withBag > flights);
  await front('select-ancillaries-button').click();

  await front('continue-button').waitFor();
  assert.equal(await price(), withBag);
  await front('continue-button').click();
  await shown(page, 'Paso 2 de 3').waitFor();
  assert.equal(await price(), withBag);
  await close();
});

test('a trip waits for its payment while extras are bought for another one', async () => {
  const { page, bookings, close } = await openApp({
    prepare: async (opened) => {
      await opened.addInitScript(`
        const listeners = [];
        linkService = (listener) => listeners.push(listener) && (() => {});
        followLink = (url) => listeners.forEach((listener) => listener({ url }));
      `);
    },
  });
  const price = async () => readAmount(await field(page, 'details-collapsible-header').innerText());
  const paid = (code: string) =>
    bookings()
      .find(({ bookingMetadata }) => bookingMetadata.reservationCode === code)
      ?.payments.map((payment) => payment.price);

  await buyFlights(page, 'Mendoza', 'MDZ');
  await enterTraveller(page, 'Adulto 1', ana);
  await goToPayment(page);
  await field(page, 'one-card-button').waitFor();
  const trip = await price();

  await page.evaluate(`followLink('https://site.example/applink/autogestion-de-cambios')`);
  await field(page, 'header-right-icon').click();
  await enterBooking(page, 'VIAJES', 'Fernández');
  await field(page, 'button-equipaje adicional').click();
  await field(page, 'collapsible-header-Equipaje adicional').click();
  await page.getByLabel('+ 1 AEP - MDZ').filter({ visible: true }).first().click();
  await field(page, 'select-ancillaries-button').click();
  await payWithCard(page, '4111111111111111');
  await shown(page, /Tu compra fue/).waitFor();
  const bag = paid('VIAJES')?.at(-1) ?? 0;
  assert.ok(bag > 0 && bag < trip);

  await field(page, 'header-left').click();
  await page.getByTestId('search-flights-tab').click();
  assert.equal(await price(), trip);
  await field(page, 'one-card-button').click();
  await payWithCard(page, '4111111111111111');
  const headline = await shown(page, /Tu código de reserva es [A-Z]{6}/).innerText();
  assert.deepEqual(paid(headline.slice(-6)), [trip]);
  await close();
});
