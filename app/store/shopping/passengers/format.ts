import type {
  ContactInformation,
  EmergencyContact,
  PassengerAddress,
  PassengerRequest,
} from '@/api/types/passengers';
import { formatDateWithInitialFormat } from '@/helpers/dates';
import {
  type ContactFormValues,
  isSaved,
  type PassengerFormValues,
  type PassengersData,
} from '../passengersData';

const sentDate = (typed?: string) =>
  typed ? formatDateWithInitialFormat(typed, 'DD/MM/YYYY', 'YYYY-MM-DD') : '';

const sentAddress = (address: PassengerFormValues['residentialAddress']) =>
  address ? ({ ...address, country: address.country[0] } as PassengerAddress) : null;

function frequentFlyer(typed: PassengerFormValues['frequentFlyerInformation']) {
  const airline = typed?.airline?.[0];
  return airline && typed?.number ? { airline, number: typed.number } : null;
}

function preferences(chosen: PassengerFormValues['specialPreferences']) {
  const mealPreference = chosen?.mealPreference?.[0];
  const requests = chosen?.specialServiceRequests ?? [];
  if (!mealPreference && requests.length === 0) return null;
  return {
    ...(mealPreference && { mealPreference }),
    specialServiceRequests: requests.map((code) => ({ code, createdByUser: false })),
  };
}

/** What the airline is told of each passenger. Infants have no addresses. */
export const passengersDataFormatter = (
  passengers: PassengersData['passengers'],
  arrivalDate: string | null,
  withAddresses = false,
): { passengersData: PassengerRequest[] } => ({
  passengersData: passengers.map(({ type, passengerFormValues: values }, position) => {
    const passenger = { passengerIndex: position + 1, passengerType: type.toUpperCase() };
    if (!isSaved(values)) return { ...passenger, arrivalDate };
    const { document } = values;
    const addresses = withAddresses && passenger.passengerType !== 'INF';
    return {
      ...passenger,
      ...values,
      birthDate: sentDate(values.birthDate),
      document: {
        ...document,
        documentType: document.documentType[0] ?? '',
        issuingCountry: document.issuingCountry[0],
        nationality: document.nationality[0],
        expirationDate: sentDate(document.expirationDate),
      },
      frequentFlyerInformation: frequentFlyer(values.frequentFlyerInformation),
      specialPreferences: preferences(values.specialPreferences),
      residentialAddress: addresses ? sentAddress(values.residentialAddress) : null,
      destinationAddress: addresses ? sentAddress(values.destinationAddress) : null,
      arrivalDate,
    };
  }),
});

export function contactInformationFormatter(values: PassengersData['contactInformationFormValues']): {
  contactInformation: Partial<ContactInformation>;
} {
  if (!isSaved<ContactFormValues>(values)) return { contactInformation: {} };
  const { type, number, countryCode, areaCode, email } = values;
  const phone = { type: type[0]?.toUpperCase() ?? '', number, countryCode: countryCode[0] ?? '', areaCode };
  return { contactInformation: { phones: [phone], emails: [email] } };
}

export function emergencyContactFormatter(values: PassengersData['emergencycontactFormValues']): {
  emergencyContact: Partial<EmergencyContact>;
} {
  if (!isSaved(values)) return { emergencyContact: {} };
  const { name, country, areaCode, phone, relationship } = values;
  return { emergencyContact: { name, country: country[0], areaCode, phone, relationship } };
}
