import type { DocumentType } from '@/api/types/catalogs';
import type { RuleDocumentType } from '@/api/types/rules';
import { getOnlyOneOptionOrEmpty } from '@/components/forms/fieldRules';
import type { PassengerFormValues } from '@/store/shopping/passengersData';

/** In the form no part is missing, whether it shows or not. */
export type PassengerValues = Required<PassengerFormValues>;

export const emptyAddress = (): PassengerValues['residentialAddress'] => ({
  country: [],
  street: '',
  city: '',
  state: '',
  zipCode: '',
});

/** The only document that the route accepts is chosen from the start. */
function chosenDocumentType(
  accepted: readonly RuleDocumentType[],
  catalog: readonly DocumentType[],
): string[] {
  const [only] = getOnlyOneOptionOrEmpty(accepted);
  if (!only) return [];
  return catalog.some(({ code }) => code === only) ? [only] : accepted.map(({ code }) => code);
}

/** A form that nobody has filled in yet. Each gets its own. */
export const emptyPassenger = (
  accepted: readonly RuleDocumentType[],
  catalog: readonly DocumentType[],
): PassengerValues => ({
  firstName: '',
  lastName: '',
  birthDate: '',
  gender: 'FEMALE',
  redressNumber: '',
  document: {
    documentType: chosenDocumentType(accepted, catalog),
    documentNumber: '',
    issuingCountry: ['AR'],
    nationality: ['AR'],
    expirationDate: '',
  },
  frequentFlyerInformation: { airline: ['QY'], number: '' },
  specialPreferences: { mealPreference: [], specialServiceRequests: [] },
  residentialAddress: emptyAddress(),
  destinationAddress: emptyAddress(),
});
