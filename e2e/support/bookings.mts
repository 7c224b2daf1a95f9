import type { Page } from 'playwright-core';
import { field } from './checkout.mts';

/** From home to the page of a booking, which stays in my trips. */
export async function addBooking(page: Page, pnr: string, lastName: string) {
  await page.getByTestId('my-bookings-tab').click();
  await field(page, 'header-right-icon').click();
  await enterBooking(page, pnr, lastName);
  await page.getByTestId('booking-scroll-view').waitFor();
}

export async function enterBooking(page: Page, pnr: string, lastName: string) {
  await field(page, 'pnr-input').fill(pnr);
  await field(page, 'pnr-lastname-input').fill(lastName);
  await field(page, 'booking-submit-button').click();
}
