/** What a field's whole text may be. Some names differ in one letter only: mind the "n" of alphanumeric. */
export const numeric = /^[0-9]*$/;
export const alphaNumeric = /^[A-Za-z0-9]*$/;
export const alphaNumericWithSpecialCharacters = /^[A-Za-z0-9\-\s]*$/;
export const alphanumericWithSpecialCharacters = /^[A-Za-z0-9.-]+$/;
export const alphaNumericWithAccentsAndSpecialCharacters = /^[A-Za-z0-9À-ÖØ-öø-ÿ\-\s]*$/;
export const alphabeticWithAccentsAndSpecialCharacters = /^[A-Za-zÀ-ÖØ-öø-ÿ\-\s]*$/;
export const alphabeticWithAccentsAndSpecialCharactersAndDots = /^[A-Za-zÀ-ÖØ-öø-ÿ.\-\s]*$/;
export const alphabeticWithHyphenAndSpace = /^[A-Za-zÑñ -]*$/;
export const billingAddressZipCode = /^[A-Za-z0-9][A-Za-z0-9\s]*$/;
export const cuit = /^2[0347][0-9]{8,9}$/;
/** MM/YYYY. Whether there is such a month is another question. */
export const creditCardExpirationDate = /^[0-9]{2}\/[0-9]{4}$/;
/** DD/MM/YYYY, and whatever follows. */
export const birthDate = /^[0-9]{2}\/[0-9]{2}\/[0-9]{4}/;
export const documentExpirationDate = birthDate;
export const pnr = /^[^0-9]{6}$/;
export const redressNumber = /^[0-9]{8,13}$/;
export const email = /^(?:[\w+-]+|"[^"]*")(?:\.(?:[\w+-]+|"[^"]*"))*@(?:[\w+-]+\.)+[A-Za-z]{2,6}$/;
export const emailOrNumeric = /^(?:[0-9]+|[\w.%+-]+@(?:[\w-]+\.)+\w{2,})$/;
