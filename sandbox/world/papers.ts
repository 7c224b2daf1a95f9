import type { Booking, BookingPassenger } from '../../app/api/types/booking';
import type {
  CheckinPassengerResponse,
  UpdateInfoRequest,
  UpdateInfoResponse,
} from '../../app/api/types/checkin';
import { DocumentType } from '../../app/helpers/checkin/documents';
import { findAirport } from './places';
import { Refusal, refuse } from './refusal';

/** What is known of a traveller beside the booking. */
export type Papers = Pick<
  CheckinPassengerResponse,
  | 'document'
  | 'dateOfBirth'
  | 'gender'
  | 'emergencyContact'
  | 'frequentFlyer'
  | 'visa'
  | 'addressList'
  | 'invalidSsr'
  | 'availableToCheckin'
>;

const filed = new Map<string, Papers>();
const keyOf = (booking: Booking, passenger: BookingPassenger) =>
  `${booking.bookingMetadata.reservationCode}${passenger.passengerIndex}`;

export const filePapers = (booking: Booking, passenger: BookingPassenger, papers: Papers) =>
  filed.set(keyOf(booking, passenger), papers);

/** Of a booking made in the app there is what its purchase asked for. */
export function papersOf(booking: Booking, passenger: BookingPassenger): Papers {
  const { documentType, documentNumber = '' } = passenger.document ?? {};
  const [documentNumberType = ''] = [documentType].flat();
  return filed.get(keyOf(booking, passenger)) ?? { document: { documentNumberType, documentNumber } };
}

/** The further documents that a country wants to see, in the order in which they are asked for. */
export function requiredDocuments(booking: Booking): string[] {
  if (booking.bookingMetadata.market !== 'INTERNATIONAL') return [];
  const { PassportOrIdentifactionDocument, ResidentAddress, DestinationAddress, VisaInformation } =
    DocumentType;
  return countryToEnter(booking) === 'US'
    ? [PassportOrIdentifactionDocument, ResidentAddress, DestinationAddress, VisaInformation]
    : [ResidentAddress];
}

const countryToEnter = ({ legs }: Booking) =>
  findAirport(legs[0]?.segments.at(-1)?.destination ?? '')?.country;

/** What the check-in calls it. */
const passport = 'P';

function isShown(document: string, { document: identity, addressList = [], visa }: Papers): boolean {
  if (document === DocumentType.VisaInformation) return Boolean(visa);
  if (document === DocumentType.ResidentAddress) {
    return addressList.some(({ addressType }) => addressType === 'RESIDENT');
  }
  if (document === DocumentType.DestinationAddress) {
    return addressList.some(({ addressType }) => addressType === 'DESTINATION');
  }
  return identity?.documentNumberType === passport;
}

const missingDocument = (booking: Booking, papers: Papers) =>
  requiredDocuments(booking).find((document) => !isShown(document, papers));

/** Nothing is missing that the trip asks for. The contact for emergencies is the traveller's own affair. */
export function isComplete(booking: Booking, papers: Papers): boolean {
  const { document, dateOfBirth, gender } = papers;
  const identity = [document?.documentNumberType, document?.documentNumber, document?.expirationDate];
  const origin = [document?.countryOfIssue, document?.nationality];
  return [...identity, ...origin, dateOfBirth, gender].every(Boolean) && !missingDocument(booking, papers);
}

const invalidField = 'checkin.error.update-security-info-service.validation-field-failed';

/** Documents that the authorities do not take, by their numbers. */
const refusedDocuments: Record<string, () => never> = {
  '11111111': () => refuse(invalidField),
  // This refusal comes as a bare text.
  '22222222': () => {
    throw new Refusal('checkin.error.update-security-info-service.tim-not-ok-to-board');
  },
};

/** Files what a traveller sent, and names the next document to show; nothing when all is there. */
export function updatePapers(
  booking: Booking,
  passenger: BookingPassenger,
  { passengerInfo, emergencyContact, addressList = [], visa }: UpdateInfoRequest,
): UpdateInfoResponse | undefined {
  const { document, dateOfBirth, gender, frequentFlyer, provideContactEmergency } = passengerInfo;
  refusedDocuments[document.documentNumber]?.();
  if (addressList.some(({ countryCode }) => !countryCode)) refuse(invalidField);
  const known = papersOf(booking, passenger);
  const papers: Papers = {
    ...known,
    document,
    dateOfBirth,
    gender: gender as Papers['gender'],
    frequentFlyer: frequentFlyer ?? known.frequentFlyer,
    visa: visa ?? known.visa,
    addressList: [...(known.addressList ?? []), ...addressList],
  };
  if (emergencyContact) {
    const { relatedData, ...contact } = emergencyContact;
    papers.emergencyContact = [{ ...contact, comment: `HK/${relatedData}` }];
  } else if (!provideContactEmergency && passenger.passengerType !== 'INF') {
    papers.emergencyContact = [{ contactName: null, comment: 'HK//', countryCode: null, phoneNumber: null }];
  }
  filePapers(booking, passenger, papers);
  const description = missingDocument(booking, papers);
  return description ? { description, country: countryToEnter(booking) } : undefined;
}
