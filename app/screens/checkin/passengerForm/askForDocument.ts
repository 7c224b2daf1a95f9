import type { UpdateInfoResponse } from '@/api/types/checkin';
import { DocumentType } from '@/helpers/checkin/documents';
import type { CheckInEvent } from '../machine/events';

/** The event that opens the form of the document that the airline asks for; none for one that we don't know. */
export function askForDocument(answer: UpdateInfoResponse): CheckInEvent | undefined {
  switch (answer.description) {
    case DocumentType.ResidentAddress:
      return { type: 'SET_RESPONSE_RESIDENCE_ADDRESS', residenceAddress: answer };
    case DocumentType.DestinationAddress:
      return { type: 'SET_RESPONSE_DESTINATION_ADDRESS', destinationAddress: answer };
    case DocumentType.VisaInformation:
      return { type: 'SET_RESPONSE_VISA_DOCS', visaDocs: answer };
    case DocumentType.PassportOrIdentifactionDocument:
      return { type: 'SET_RESPONSE_PASSPORT_DOCS', passportDocs: answer };
  }
}
