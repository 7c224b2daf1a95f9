import type { PassengerTypeCode } from './catalogs';
import type { ServerError } from './errors';

/** Dates are written "YYYY-MM-DD". */
interface PassengerDocument {
  documentType: string;
  documentNumber: string;
  issuingCountry?: string;
  nationality?: string;
  expirationDate?: string;
}

export interface PassengerAddress {
  country: string;
  street: string;
  city: string;
  state: string;
  zipCode: string;
}

/** A passenger whose form was left out has only the first three. */
export interface PassengerRequest {
  /** From 1. */
  passengerIndex: number;
  passengerType: string;
  arrivalDate: string | null;
  firstName?: string;
  lastName?: string;
  gender?: string;
  redressNumber?: string;
  birthDate?: string;
  document?: PassengerDocument;
  frequentFlyerInformation?: { airline: string; number: string } | null;
  specialPreferences?: {
    mealPreference?: string;
    specialServiceRequests: { code: string; createdByUser: boolean }[];
  } | null;
  residentialAddress?: PassengerAddress | null;
  destinationAddress?: PassengerAddress | null;
}

export interface ContactPhone {
  type: string;
  number: string;
  countryCode: string;
  areaCode: string;
}

export interface ContactInformation {
  phones: ContactPhone[];
  emails: string[];
}

export interface EmergencyContact {
  name: string;
  country: string;
  areaCode: string;
  phone: string;
  relationship: string;
}

export interface PassengersRequest {
  shoppingId: string;
  passengersData: PassengerRequest[];
  contactInformation: Partial<ContactInformation>;
  emergencyContact: Partial<EmergencyContact>;
  /** Whether the traveller wants to hear of offers. */
  marketingEngagement?: boolean;
}

/** The passengers as the airline registered them. */
export interface PassengersResponse {
  passengersData: {
    passengerIndex: number;
    passengerType: PassengerTypeCode;
    firstName: string;
    lastName: string;
    document: PassengerDocument;
  }[];
}

/** `validationDetails` names each refused field: "passengersData[0].document.documentNumber". */
export type PassengersFailure = ServerError;
