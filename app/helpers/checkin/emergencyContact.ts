import type { EmergencyContact, EmergencyContactRequest } from '@/api/types/checkin';
import type { CheckinPassengerDetails } from './reservation';

type Infant = Pick<CheckinPassengerDetails, 'passengerId'>;
type Passengers = readonly (Infant & {
  passengerType: string;
  emergencyContact?: EmergencyContact[] | null;
})[];

const contactsOfAdult = ({ passengerId }: Infant, passengers: Passengers) =>
  passengers.find((passenger) => passenger.passengerType === 'ADT' && passenger.passengerId === passengerId)
    ?.emergencyContact;

/** True when the infant's adult still has to name a contact. */
export const validateInfantWithEmergencyContact = (infant: Infant, passengers: Passengers): boolean =>
  contactsOfAdult(infant, passengers)?.length === 0;

/** Takes out what the reservation system puts before the relationship. */
export const parseEmergencyContact = (contact: EmergencyContact): EmergencyContact => ({
  ...contact,
  comment: contact.comment?.replace('HK//', '').replace('HK/', ''),
});

export function getInfantWithEmergencyContact(
  infant: Infant,
  passengers: Passengers,
): EmergencyContact | null {
  const contact = contactsOfAdult(infant, passengers)?.[0];
  return contact ? parseEmergencyContact(contact) : null;
}

export const hasEmergencyContact = (contacts?: readonly EmergencyContact[] | null): boolean =>
  Boolean(contacts?.length);

/** What is sent of the form; nothing when it was left empty. */
export function parseEmergencyContactRequest(
  contact?: Partial<EmergencyContact> | null,
): EmergencyContactRequest | null {
  const { contactName, countryCode, phoneNumber, comment } = contact ?? {};
  if (!contactName && !countryCode && !phoneNumber && !comment) return null;
  return { contactName, countryCode, phoneNumber, relatedData: comment } as EmergencyContactRequest;
}

/** A copy for the other passengers' forms. */
export const parseEmergencyContactToSetFiledValue = <Contact extends Partial<EmergencyContact>>(
  contact: Contact,
): Contact => ({ ...contact });
