import assert from 'node:assert/strict';
import test from 'node:test';
import type { Page } from 'playwright-core';
import { openApp } from './support/app.mts';
import {
  ana,
  bornAgo,
  buyFlights,
  enterContact,
  enterTraveller,
  field,
  goToPayment,
} from './support/checkout.mts';
import { readAmount, shown } from './support/search.mts';

const bruno = { ...ana, firstName: 'Bruno', document: '30111333' };

const paymentOpens = (page: Page) => field(page, 'continue-button').waitFor({ state: 'hidden' });

test('two adults, a child and an infant fly to Mendoza, with one more bag', async () => {
  const { page, close } = await openApp();
  await buyFlights(page, 'Mendoza', 'MDZ', ['Adulto', 'Niño', 'Bebé']);
  await enterTraveller(page, 'Adulto 1', ana);
  await enterTraveller(page, 'Adulto 2', bruno);
  await enterTraveller(page, 'Niño 1', {
    ...ana,
    firstName: 'Teo',
    birthDate: bornAgo(6),
    document: '55111222',
  });
  await enterTraveller(page, 'Bebé 1', {
    ...ana,
    firstName: 'Mora',
    birthDate: bornAgo(1),
    document: '59111222',
  });
  await enterContact(page);

  const price = async () => readAmount(await field(page, 'details-collapsible-header').innerText());
  const flights = await price();
  await field(page, 'ancillaries-banner-button').click();
  await field(page, 'collapsible-header-Equipaje adicional').click();
  await page
    .getByLabel(/^\+ 1 .* - MDZ$/)
    .filter({ visible: true })
    .first()
    .click();
  await field(page, 'select-ancillaries-button').click();
  await field(page, 'continue-button').waitFor();
  assert.ok((await price()) > flights);
  await field(page, 'continue-button').click();
  await paymentOpens(page);
  await close();
});

async function enterPassport(page: Page, number: string) {
  await field(page, 'document-number').fill(number);
  await field(page, 'document-expiration-date').fill(`01/01/${new Date().getFullYear() + 3}`);
}

async function enterAddress(page: Page, name: string, place: string) {
  // The field only opens the list: its button lies over it.
  await field(page, `${name}-country`).click({ force: true });
  await shown(page, 'Argentina').click();
  await shown(page, 'Aceptar').click();
  for (const part of ['state', 'city', 'street', 'zipCode']) await field(page, `${name}-${part}`).fill(place);
}

test('two adults fly to Miami, and the second one copies the addresses of the first', async () => {
  const { page, close } = await openApp();
  await buyFlights(page, 'Miami', 'MIA', ['Adulto']);
  const enterName = async (entry: string, { firstName, lastName, birthDate }: typeof ana) => {
    await shown(page, entry).click();
    await field(page, 'first-name').fill(firstName);
    await field(page, 'last-name').fill(lastName);
    await field(page, 'birth-date').fill(birthDate);
  };
  await enterName('Adulto 1', ana);
  await enterPassport(page, 'AAB123456');
  await enterAddress(page, 'residentialAddress', 'Mendoza');
  await enterAddress(page, 'destinationAddress', 'Miami');
  await field(page, 'Continuar').click();

  await enterName('Adulto 2', bruno);
  await enterPassport(page, 'AAB123457');
  await field(page, 'residentialAddress-same').click();
  await field(page, 'destinationAddress-same').click();
  assert.equal(await field(page, 'destinationAddress-city').inputValue(), 'Miami');
  await field(page, 'Continuar').click();

  await field(page, 'continue-button').click();
  await field(page, 'emergency-contact-name').fill('Rita Paz');
  await field(page, 'emergency-contact-relationship').fill('Madre');
  await field(page, 'emergency-contact-areaCode').fill('261');
  await field(page, 'emergency-contact-phone').fill('5550101');
  await field(page, 'continue-button').click();
  // The messages above are gone, and the form has moved up.
  await page.waitForFunction(() => {
    const [form, panel] = ['keyboard-scroll-view', 'collapsible-header-Datos de reserva'].map(
      (name) => document.querySelector(`[data-testid="${name}"]`)?.getBoundingClientRect().top ?? 0,
    ) as [number, number];
    return Math.abs(panel - form) < 10;
  });
  await goToPayment(page);
  await paymentOpens(page);
  await close();
});

test('what is missing, double or refused is said, and can be put right', async () => {
  const { page, close } = await openApp();
  await buyFlights(page, 'Mendoza', 'MDZ', ['Adulto']);
  await enterTraveller(page, 'Adulto 1', ana);
  await goToPayment(page);
  await shown(page, 'Entendido').click();
  await shown(page, 'Información faltante').waitFor();

  await enterTraveller(page, 'Adulto 2', { ...bruno, document: ana.document });
  await field(page, 'continue-button').click();
  await shown(page, 'Hay pasajeros con documento repetido').waitFor();
  await shown(page, 'Modificar').click();

  // The airline knows better than the form.
  await enterTraveller(page, 'Bruno Paz', { ...bruno, document: '99999999' });
  const emails = ['reservation-email-input', 'reservation-confirmation-email-input'];
  for (const email of emails) await field(page, email).fill('ana@rebota.test');
  await field(page, 'continue-button').click();
  await shown(page, 'Verificá que sea un email válido.').waitFor();

  for (const email of emails) await field(page, email).fill('ana@correo.test');
  await enterTraveller(page, 'Bruno Paz', bruno);
  await field(page, 'continue-button').click();
  await paymentOpens(page);
  await close();
});

test('a lost connection takes nothing along, and an expired session says so', async () => {
  const { page, close } = await openApp();
  await buyFlights(page, 'Mendoza', 'MDZ');
  await enterTraveller(page, 'Adulto 1', ana);
  await page.context().setOffline(true);
  await goToPayment(page);
  await shown(page, 'Parece que no tenés conexión').waitFor();
  await page.context().setOffline(false);
  await shown(page, 'Reintentar').click();
  await shown(page, 'Ana Paz').waitFor();
  assert.equal(await field(page, 'reservation-phone-number-input').inputValue(), '5550100');

  for (const email of ['reservation-email-input', 'reservation-confirmation-email-input']) {
    await field(page, email).fill('ana@vencida.test');
  }
  await field(page, 'continue-button').click();
  await shown(page, 'Tu sesión ha expirado.').waitFor();
  await close();
});
