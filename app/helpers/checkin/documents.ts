/** A further document that the airline asks for, as its answers name it. */
export const DocumentType = {
  ResidentAddress: 'Resident Address',
  DestinationAddress: 'Destination Address',
  VisaInformation: 'Visa Information',
  PassportOrIdentifactionDocument: 'Passport or Identification Document',
} as const;

/**
 * `as const` keeps the literal values, from which `getGenderValue` takes its return type.
 */
export const genderOptions = [
  { label: 'Femenino', value: 'F' },
  { label: 'Masculino', value: 'M' },
] as const;

/**
 * Gives the whole option, not just its value; null or an unknown code gives an empty text.
 */
export const getGenderValue = (gender?: string | null): (typeof genderOptions)[number] | '' =>
  genderOptions.find(({ value }) => value === gender) ?? '';

/**
 * The array check also turns null and undefined into false. The description must match exactly,
 * including capitals.
 */
export const includeResidentAddress = (documents?: readonly { description: string }[] | null): boolean =>
  Array.isArray(documents) &&
  documents.some((document) => document.description === DocumentType.ResidentAddress);

/**
 * Spread into both address forms, so each has an object of its own.
 */
const emptyAddress = { streetAddress: '', city: '', state: '', countryCode: '', zipCode: '' };

/** What the forms of the further documents begin with. */
export const residenceInitial = { addressType: 'RESIDENT', ...emptyAddress } as const;
export const destinationInitial = { addressType: 'DESTINATION', ...emptyAddress } as const;
export const visaDocumentationInitial = {
  documentNumber: '',
  nationality: '',
  issueCity: '',
  issueDate: '',
  applicableCountry: '',
  expirationDate: '',
};
/**
 * Only the document type is filled in beforehand.
 */
export const passportOrIdentificationInitial = {
  documentType: 'P',
  documentNumber: '',
  expirationDate: '',
  countryOfIssue: '',
  nationality: '',
};
