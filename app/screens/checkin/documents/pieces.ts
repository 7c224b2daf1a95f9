import type { UpdateInfoRequest } from '@/api/types/checkin';
import type {
  destinationInitial,
  passportOrIdentificationInitial,
  residenceInitial,
  visaDocumentationInitial,
} from '@/helpers/checkin/documents';
import { toSentDay } from '../passengerForm/updateInfoRequest';

type Values<Initial> = { [Name in keyof Initial]: Name extends 'addressType' ? Initial[Name] : string };
export type ResidenceValues = Values<typeof residenceInitial>;
export type DestinationValues = Values<typeof destinationInitial>;
export type VisaValues = Values<typeof visaDocumentationInitial>;
export type PassportValues = Values<typeof passportOrIdentificationInitial>;

/** What each form adds to the passenger's data. Pieces of earlier forms are not sent again. */

export const withAddress = (
  request: UpdateInfoRequest,
  address: ResidenceValues | DestinationValues,
  countryCode: string | null = address.countryCode,
): UpdateInfoRequest => ({
  ...request,
  addressList: [
    {
      addressType: address.addressType,
      streetAddress: address.streetAddress.toUpperCase(),
      city: address.city.toUpperCase(),
      state: address.state.toUpperCase(),
      countryCode,
      zipCode: address.zipCode,
    },
  ],
});

export const withVisa = (request: UpdateInfoRequest, visa: VisaValues): UpdateInfoRequest => ({
  ...request,
  visa: {
    ...visa,
    issueDate: toSentDay(visa.issueDate),
    applicableCountry: visa.nationality,
    expirationDate: toSentDay(visa.expirationDate),
  },
});

/** The passport takes the place of the document that the passenger's data had. */
export const withPassport = (
  request: UpdateInfoRequest,
  { documentType, expirationDate, ...passport }: PassportValues,
): UpdateInfoRequest => ({
  ...request,
  passengerInfo: {
    ...request.passengerInfo,
    document: { ...passport, documentNumberType: documentType, expirationDate: toSentDay(expirationDate) },
  },
});
