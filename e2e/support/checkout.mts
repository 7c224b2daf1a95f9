import type { Page } from 'playwright-core';
import { chooseCities, chooseDays, chooseFare, shown } from './search.mts';

/** The field in front; the screens below have fields of the same names. */
export const field = (page: Page, name: string) => page.getByTestId(name).filter({ visible: true }).last();

/** A day so many years ago, as it is typed: "05/03/1990". */
export const bornAgo = (years: number) => `05/03/${new Date().getFullYear() - years}`;

/** From the search box to the passengers: there and back from Buenos Aires. The others travel with the first adult. */
export async function buyFlights(page: Page, to: string, airport: string, others: string[] = []) {
  await page.getByTestId('search-flights-tab').click();
  await chooseCities(page, 'Buenos Aires', to);
  await chooseDays(page, [15, 22]);
  await page.getByTestId('search-passengers-input').click();
  for (const one of others) await page.getByLabel(`+ 1 ${one}`).click();
  await shown(page, 'Aplicar').click();
  await page.getByText('Tengo fechas flexibles').click();
  await page.getByText('Buscar vuelos').click();
  await chooseFare(page, '', airport, 'Plus');
  await chooseFare(page, airport, '', 'Plus');
  await field(page, 'buy-button').click();
}

/** Takes an option of a drop-down, which may be the one that it shows already. */
export async function choose(page: Page, name: string, option: string) {
  const entry = page.getByRole('button', { name: option, exact: true }).last();
  await field(page, name).click();
  // On a busy machine a press can fall between two drawings of the form.
  await entry.waitFor({ timeout: 5000 }).catch(() => field(page, name).click());
  await entry.click();
}

interface Traveller {
  firstName: string;
  lastName: string;
  /** "05/03/1990" */
  birthDate: string;
  document: string;
}

export const ana: Traveller = {
  firstName: 'Ana',
  lastName: 'Paz',
  birthDate: '05/03/1990',
  document: '30111222',
};

/** Takes the entry of the list, such as "Adulto 1", and fills in its form. */
export async function enterTraveller(page: Page, entry: string, traveller: Traveller) {
  await shown(page, entry).click();
  await field(page, 'first-name').fill(traveller.firstName);
  await field(page, 'last-name').fill(traveller.lastName);
  await field(page, 'birth-date').fill(traveller.birthDate);
  await shown(page, 'Femenino').click();
  await choose(page, 'document-type', 'DNI');
  await field(page, 'document-number').fill(traveller.document);
  await field(page, 'Continuar').click();
  await shown(page, `${traveller.firstName} ${traveller.lastName}`).waitFor();
}

/** How the airline reaches them, and their yes to the conditions. */
export async function enterContact(page: Page) {
  await field(page, 'reservation-email-input').fill('ana@correo.test');
  await field(page, 'reservation-confirmation-email-input').fill('ana@correo.test');
  await shown(page, 'Celular').click();
  await field(page, 'reservation-area-code-input').fill('261');
  await field(page, 'reservation-phone-number-input').fill('5550100');
  await field(page, 'terms-and-conditions-checkbox').click();
}

export async function goToPayment(page: Page) {
  await enterContact(page);
  await field(page, 'continue-button').click();
}

/** A Visa, at once: plans with interest stand below. */
export const chooseVisa = (page: Page) =>
  page.getByLabel('Visa', { exact: true }).filter({ visible: true }).first().click();

/** Pays at once with a card of the sandbox. */
export async function payWithCard(page: Page, number: string) {
  await chooseVisa(page);
  await enterCard(page, number);
  await field(page, 'submit-button').click();
}

/** The card and who pays. */
export async function enterCard(page: Page, number: string) {
  await field(page, 'credit-card-number').fill(number);
  await field(page, 'credit-card-expiration-date').fill('12/2040');
  await field(page, 'credit-card-cvc').fill('123');
  await field(page, 'credit-card-holder-name').fill('ANA PAZ');
  await enterPayer(page);
}

export async function enterPayer(page: Page, document = '30111222') {
  await choose(page, 'document-type', 'DNI');
  await field(page, 'document-number').fill(document);
  await enterBilling(page);
}

export async function enterBilling(page: Page) {
  await choose(page, 'tax-payer-category', 'CUIL');
  await field(page, 'tax-payer-number').fill('27301112225');
  await choose(page, 'country', 'Argentina');
  await choose(page, 'province', 'Mendoza');
  await field(page, 'city').fill('Mendoza');
  await field(page, 'street').fill('San Martín');
  await field(page, 'number').fill('1234');
  await field(page, 'zip-code').fill('5500');
}
