import type { Page } from 'playwright-core';
import { shown } from './search.mts';

/** The field in front; the screens below have fields of the same names. */
const field = (page: Page, name: string) => page.getByTestId(name).filter({ visible: true }).last();

export interface Traveller {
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
  await field(page, 'document-type').click();
  await shown(page, 'DNI').click();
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
