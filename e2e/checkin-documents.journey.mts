/*
 * Fills in the data and documents that a check-in asks for, from one missing form to four in a row
 * and a family that shares a contact. The helpers find the booking and handle the common steps,
 * while each test types what matters to it. Between the steps the tests break the connection or
 * have the service refuse an answer, and then look at what the form still holds.
 */
import assert from 'node:assert/strict';
import test from 'node:test';
import { openApp } from './support/app.mts';
import { choose, confirm, done, fillData, papers, save, skipSeats } from './support/checkin.mts';
import { pick, type } from './support/fields.mts';

/**
 * Dates are counted from the current year, so that the documents do not expire as time goes by.
 */
const year = new Date().getFullYear();

test('missing data is filled in, and a lost connection loses nothing of it', async () => {
  const { page, close } = await openApp();
  await choose(page, 'REGION', 'Silva');
  await fillData(page);
  await page.context().setOffline(true);
  await save(page);
  // Pressed while still offline, so nothing can have been sent when the fields are looked at
  // below. It is the save after that which gets through.
  await page
    .getByText(/intentar|Reintentar/)
    .last()
    .click();
  await page.context().setOffline(false);
  assert.equal(await page.getByTestId('birthDate').inputValue(), '20/01/1988');
  assert.equal(await page.getByTestId('nationality').inputValue(), 'Argentina');
  await save(page);
  await page.getByText('Datos completos').waitFor();
  await skipSeats(page);
  await confirm(page);
  await done(page);
  await close();
});

test('four documents, one after another', async () => {
  const { page, close } = await openApp();
  // Day, month and year without the slashes: in 2030 this is 01062034, the first of June 2034.
  const expirationDate = `0106${year + 4}`;
  await choose(page, 'MUNDOS', 'Torres');
  await fillData(page);
  await save(page);

  await page.getByText('Datos del pasaporte').waitFor();
  await type(page, { documentNumber: 'AAA123456', expirationDate });
  await pick(page, papers);
  await save(page);

  // Each save leads to the next form. The heading is waited for because the forms share field
  // names: state and city stand in this one and the next, and would otherwise be typed into the
  // wrong address.
  await page.getByText('Domicilio de residencia').waitFor();
  await pick(page, { País: 'Argentina' });
  await type(page, {
    state: 'Buenos Aires',
    city: 'La Plata',
    zipCode: '1900',
    streetAddress: 'Calle 7 742',
  });
  await save(page);

  await page.getByText('Domicilio en el destino').waitFor();
  await type(page, { state: 'Florida', city: 'Miami', zipCode: '33101', streetAddress: '1 Ocean Drive' });
  await save(page);

  await page.getByText('Datos de la visa para Estados Unidos').waitFor();
  // Issued on the first of January last year, which is in the past on whatever day the test runs.
  await type(page, { documentNumber: 'V1234567', issueDate: `0101${year - 1}`, expirationDate });
  await pick(page, { 'País donde se emitió': 'Argentina' });
  await save(page);

  await page.getByText('Datos completos').waitFor();
  // The numbers of the passport and the visa must not stay in the browser's storage, under
  // whatever key, once they are sent.
  assert.doesNotMatch(await page.evaluate(() => JSON.stringify(localStorage)), /AAA123456|V1234567/);
  await close();
});

test('a family: one contact for everybody, and a refused document says so where it is corrected', async () => {
  const { page, fail, close } = await openApp();
  await choose(page, 'FAMILI', 'Rossi', 4);
  await page.getByRole('button', { name: /datos, Diego Rossi/ }).click();
  // The contact is typed in small letters and comes back below as Elena Paz.
  await type(page, {
    birthDate: '20011988',
    expirationDate: `1508${year + 6}`,
    'emergency-contact-name': 'elena paz',
    'emergency-contact-phone-number': '1155550123',
  });
  await page.getByText('Masculino').click();
  await pick(page, { ...papers, Parentesco: 'Amigo', 'Código de país': 'Argentina (54)' });
  // Makes this contact the one for everybody. Without it Valentina's form would not show it
  // further down.
  await page.getByTestId('switch-test').click();
  const description = ['checkin.error.update-security-info-service.validation-field-failed'];
  // Refuses one save only. The way back leads to the form with the reason on it, and the second
  // save goes through with the same data.
  fail([{ path: '/v3/checkin/pnr/update-info', status: 400, body: { description }, times: 1 }]);
  await save(page);
  await page.getByText('Volver a intentar').click();
  await page.getByText('Alguno de los datos ingresados no es válido').waitFor();
  await save(page);

  // What is known of her already can't be changed, and the contact is the one just given.
  await page.getByRole('button', { name: /datos, Valentina Rossi/ }).click();
  await page.getByText('Valentina Rossi').last().waitFor();
  assert.equal(await page.getByTestId('emergency-contact-name').inputValue(), 'Elena Paz');
  assert.equal(await page.getByTestId('emergency-contact-name').isEditable(), false);
  await save(page);

  await page.getByRole('button', { name: /datos, Tomas Rossi/ }).click();
  // Born on the 20th of January last year, he is under two on any day of this year: in 2030 he is
  // born in 2029 and turns two in 2031.
  await type(page, { birthDate: `2001${year - 1}`, expirationDate: `1508${year + 6}` });
  await page.getByText('Masculino').click();
  await pick(page, papers);
  await save(page);
  // The name of the button changes once his data is complete, which shows that the save has
  // arrived before the seats come up.
  await page.getByRole('button', { name: 'Datos completos, Tomas Rossi' }).waitFor();
  await skipSeats(page);
  await page.getByText('Confirmar y finalizar').waitFor();
  await close();
});
