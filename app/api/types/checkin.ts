import type { Market } from '@/config/markets';
import type { PassengerTypeCode } from './catalogs';

/** A reservation as the check-in service sees it, before check-in and after. */
export interface CheckinReservationResponse {
  /** Outbound first. */
  legs: { segmentList: CheckinSegmentResponse[] }[];
  /** The further documents that the route asks for. */
  requiredDocumentation?: { description: string }[];
  market?: Market;
  pnr?: string;
  lastName?: string;
}

interface CheckinSegmentResponse {
  alreadyCheckin?: boolean;
  segment?: CheckinFlight;
  /** Flights that were flown may come without. */
  passengersDetails?: CheckinPassengerResponse[] | null;
}

export interface CheckinFlight {
  origin: string;
  destination: string;
  airline: string;
  flightNumber: string;
  /** Days, such as "2024-03-05"; the times stand apart. */
  departure: string;
  arrival: string;
  departureTime: string;
  arrivalTime: string;
  bookingClass: string;
  /** Flown by a partner: it is checked in there. */
  interline?: boolean;
  codeShare?: boolean;
}

export interface CheckinDocument {
  documentNumberType: string;
  documentNumber: string;
  countryOfIssue: string;
  expirationDate: string;
  nationality: string;
}

/** A contact that the traveller did not want to give is the comment "HK//" alone. */
export interface EmergencyContact {
  contactName: string | null;
  /** The relationship; the reservation system puts "HK/" before it. */
  comment?: string | null;
  countryCode: string | null;
  phoneNumber: string | null;
}

export interface CheckinAddress {
  addressType: 'RESIDENT' | 'DESTINATION';
  streetAddress: string;
  city: string;
  state: string;
  countryCode: string | null;
  zipCode: string;
}

export interface CheckinVisa {
  documentNumber: string;
  nationality: string;
  issueCity: string;
  issueDate: string;
  applicableCountry: string;
  expirationDate: string;
}

export interface CheckinPassengerResponse {
  name?: string;
  lastName?: string;
  document?: Partial<CheckinDocument> | null;
  dateOfBirth?: string | null;
  /** Nothing is missing of the data that the route asks for. */
  completed?: boolean | null;
  alreadyCheckin?: boolean | null;
  invalidSsr?: string[] | null;
  emergencyContact?: EmergencyContact[] | null;
  gender?: 'F' | 'M' | null;
  /** The same person on every flight of the reservation. */
  nameAssociationId?: number | null;
  /** Differs from flight to flight; an infant has that of its adult. */
  passengerId?: string | null;
  passengerType?: PassengerTypeCode | null;
  /** Such as "12A". */
  seatCode?: string | null;
  /** The electronic ticket. */
  vcrNumber?: string | null;
  frequentFlyer?: { airline?: string; number?: string; frequentFlyerNumber?: string } | null;
  availableToCheckin?: boolean | null;
  visa?: CheckinVisa | null;
  addressList?: CheckinAddress[];
}

/** How the check-in requests name a flight. */
export interface FlightSeatsParams {
  airline: string;
  flightNumber: string;
  departureDate: string;
  bookingClass: string;
  destination: string;
  origin: string;
}

/** The data, or one further document, of one passenger. */
export interface UpdateInfoRequest {
  market?: Market;
  segment: Omit<FlightSeatsParams, 'destination'>;
  passengerInfo: {
    nameAssociationId: number | string;
    passengerType: string;
    name: string;
    lastName: string;
    passengerId: string;
    dateOfBirth: string;
    gender: string;
    document: CheckinDocument;
    provideContactEmergency: boolean;
    frequentFlyer?: { airline: string; frequentFlyerNumber: string };
  };
  emergencyContact?: EmergencyContactRequest | null;
  addressList?: CheckinAddress[];
  visa?: CheckinVisa;
}

export interface EmergencyContactRequest {
  contactName: string;
  countryCode: string;
  phoneNumber: string;
  /** The relationship. */
  relatedData: string;
}

/** The next document that a passenger has to show. A passenger with nothing missing gets 204 and no body. */
export interface UpdateInfoResponse {
  description: string;
  /** The country that a visa is for. */
  country?: string;
}

export type SeatCharacteristic = 'AISLE' | 'CENTER' | 'WINDOW' | 'OVER_WING' | 'LEFT_SIDE' | 'RIGHT_SIDE';
export type SlotType = 'DOOR' | 'GALLERY' | 'GALLEY' | 'LAVATORY' | 'EXIT_ROW' | 'EXIT' | 'BLANK';

export interface SeatsMapSeat {
  /** The letter of its column. */
  code: string;
  available: boolean;
  seatCharacteristics: SeatCharacteristic[];
}

/** A row of seats, or of what else stands in the cabin. */
export interface SeatsMapRow {
  rowNumber?: number;
  seats?: SeatsMapSeat[];
  /** "X" marks an exit row. */
  rowCharacteristics?: string[];
  slotDetail?: { slotCharacteristics: { slotType: SlotType; characteristic: SeatCharacteristic }[] };
}

export interface SeatsMap {
  flightInfo: { aircraftType: string };
  seatMapDetail: {
    /** Only an explicit false says that no seat can be given. */
    seatsAvailable?: boolean;
    rows: SeatsMapRow[];
  };
}

/** The seat of one passenger on one flight. */
export interface SelectSeatRequest {
  segmentList: {
    segment: FlightSeatsParams;
    checkinPassengers: { lastName: string; passengerId: string; seatCodeNew: string }[];
  }[];
}

export interface ConfirmedPassenger {
  lastName: string;
  passengerId: string;
  /** The seat held until now, and the one wanted; absent where the held one stays. */
  seatCodePreview?: string;
  seatCodeNew?: string;
}

export interface ConfirmedLeg {
  segmentList: { segment: FlightSeatsParams; checkinPassengers: ConfirmedPassenger[] }[];
}

export interface CheckinConfirmRequest {
  pnr: string;
  legs: ConfirmedLeg[];
}

export interface ChangeSeatRequest {
  legs: {
    segmentList: {
      segment: FlightSeatsParams;
      seatChangeTypeList: { seatChangeList: { assignedSeat: string; requestedSeat: string }[] };
    }[];
  }[];
}

/** The content service's page on what may not be carried. */
export interface ProhibitedArticles {
  prohibitedHeaderTitle?: string;
  prohibitedHeaderDesc?: string;
  /** Pictures, by their path on the content service. */
  prohibitedItemReference?: { prohibited_item_image: string; prohibited_item_alt_text: string }[];
  prohibitedBodyTitle?: string;
  prohibitedBodyDesc?: string;
  /** A table in HTML. */
  prohibitedTableArticles?: string;
}
