import type { EmergencyContact } from '@/api/types/checkin';
import { typedDay } from '@/components/forms/typedDays';
import { type genderOptions, getGenderValue } from '@/helpers/checkin/documents';
import { parseEmergencyContact } from '@/helpers/checkin/emergencyContact';
import type { CheckinPassenger } from '@/helpers/checkin/passengers';
import { formatDateWithInitialFormat } from '@/helpers/dates';

/** `comment` is the relationship. */
type FormContact = Record<'contactName' | 'comment' | 'countryCode' | 'phoneNumber', string>;

/** What the reservation may know already: then it is shown and can't be changed. */
export interface Identity {
  name: string;
  lastName: string;
  /** Days are as typed: DD/MM/YYYY. */
  birthDate: string;
  gender: (typeof genderOptions)[number] | '';
  documentType: string;
  documentNumber: string;
  expirationDate: string;
  countryOfIssue: string;
  nationality: string;
}

export interface PassengerFormValues extends Identity {
  showFrequentFlyer: boolean;
  frequentFlyer: { airline: string[]; number: string };
  /** False once the traveller prefers to name nobody. */
  provideContactEmergency: boolean;
  /** The contact was there from the start, and can't be changed. */
  isContactKnown: boolean;
  emergencyContact: FormContact;
}

export const defaultEmergencyContact: FormContact = {
  contactName: '',
  comment: '',
  countryCode: '',
  phoneNumber: '',
};

export const isInfant = ({ passengerType }: CheckinPassenger): boolean => passengerType === 'INF';

export const hasFrequentFlyer = ({ frequentFlyer }: CheckinPassenger): boolean =>
  Boolean(frequentFlyer.airline && frequentFlyer.number);

/** The reservation's mark of a contact that the traveller didn't want to name. */
export const isContactDeclined = ({ emergencyContact }: CheckinPassenger): boolean =>
  emergencyContact[0]?.comment === 'HK//';

const toForm = (contact?: Partial<EmergencyContact> | null): FormContact => ({
  contactName: contact?.contactName ?? '',
  comment: contact?.comment ?? '',
  countryCode: contact?.countryCode ?? '',
  phoneNumber: contact?.phoneNumber ?? '',
});

/** The last one with a name. */
function getStoredContact({ emergencyContact: contacts }: CheckinPassenger): FormContact {
  const named = contacts.filter(({ contactName }) => contactName !== null);
  const last = (named.length > 0 ? named : contacts).at(-1);
  return toForm(last && parseEmergencyContact(last));
}

const toTyped = (day: string) => (day ? formatDateWithInitialFormat(day, 'YYYY-MM-DD', typedDay) : '');

/** What the form begins with. The contact may be the one that an earlier passenger gave for everybody. */
export function getInitialValues(
  passenger: CheckinPassenger,
  sharedContact?: Partial<EmergencyContact> | null,
): PassengerFormValues {
  const { document, frequentFlyer } = passenger;
  const stored = getStoredContact(passenger);
  const declined = isContactDeclined(passenger);
  const contact = stored.comment || declined ? stored : toForm(sharedContact);
  return {
    name: passenger.name ?? '',
    lastName: passenger.lastName ?? '',
    birthDate: toTyped(passenger.dateOfBirth),
    gender: getGenderValue(passenger.gender),
    documentType: document.documentNumberType,
    documentNumber: document.documentNumber,
    expirationDate: toTyped(document.expirationDate),
    countryOfIssue: document.countryOfIssue,
    nationality: document.nationality,
    showFrequentFlyer: false,
    frequentFlyer: {
      airline: frequentFlyer.airline ? [frequentFlyer.airline] : [],
      number: frequentFlyer.number,
    },
    provideContactEmergency: !declined,
    isContactKnown: passenger.emergencyContact.length > 0 || Boolean(contact.contactName),
    emergencyContact: declined ? defaultEmergencyContact : contact,
  };
}
