import type { DocumentType } from '@/api/types/catalogs';
import { isSaved, type PassengerFormValues, type PassengersData } from '@/store/shopping/passengersData';
import type { PayerFormValues } from '@/store/shopping/payments/slice';

// The forms keep a document's type as the catalog names it; the booking system has names of its own for some.

function inBookingSystem([code]: readonly string[] = [], documentTypes: readonly DocumentType[]): string[] {
  const type = documentTypes.find((entry) => entry.code === code);
  return [type?.codeGds || type?.code || ''];
}

export const replacePassengerDocumentTypeWithCodeGds = (
  document: PassengerFormValues['document'],
  documentTypes: readonly DocumentType[],
): PassengerFormValues['document'] => ({
  ...document,
  documentType: inBookingSystem(document?.documentType, documentTypes),
});

export const replacePaymentDocumentTypeWithCodeGds = (
  document: PayerFormValues['document'],
  documentTypes: readonly DocumentType[],
): PayerFormValues['document'] => ({ ...document, type: inBookingSystem(document?.type, documentTypes) });

/** What was typed about the passengers, as the airline takes it. */
export const getParsedPassengerData = (
  data: PassengersData,
  documentTypes: readonly DocumentType[],
): PassengersData => ({
  ...data,
  passengers: data.passengers.map((passenger) => {
    const { passengerFormValues: values } = passenger;
    if (!isSaved(values)) return passenger;
    const document = replacePassengerDocumentTypeWithCodeGds(values.document, documentTypes);
    return { ...passenger, passengerFormValues: { ...values, document } };
  }),
});
