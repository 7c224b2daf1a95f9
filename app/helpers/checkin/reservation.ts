import type {
  CheckinAddress,
  CheckinDocument,
  CheckinFlight,
  CheckinPassengerResponse,
  CheckinReservationResponse,
  CheckinVisa,
  EmergencyContact,
} from '@/api/types/checkin';
import type { Market } from '@/config/markets';

/** A reservation to check in, as the app works with it. */
export interface ReservationItinerary {
  /** The legs, outbound first. */
  object: LegItinerary[];
  requiredDocumentation?: { description: string }[];
  market?: Market;
  pnr?: string;
  lastName?: string;
}

export interface LegItinerary {
  passengerDataItineraries: SegmentItinerary[];
}

/** A flight that knows its leg: the legs that were flown may be left out before it. */
export interface LegFlight extends CheckinFlight {
  leg?: number;
}

export interface SegmentItinerary {
  alreadyCheckin: boolean;
  enabledSegment?: LegFlight;
  passengersDetails: CheckinPassengerDetails[];
}

export interface CheckinPassengerDetails {
  addressList?: CheckinAddress[];
  name?: string;
  lastName?: string;
  document: CheckinDocument;
  dateOfBirth: string;
  completed: boolean;
  alreadyCheckin: boolean;
  invalidSsr: string[];
  emergencyContact: EmergencyContact[];
  gender: string;
  nameAssociationId: number;
  passengerId: string;
  passengerType: string;
  seatCode: string;
  vcrNumber: string;
  frequentFlyer: { airline: string; number: string };
  availableToCheckin: boolean;
  visa: CheckinVisa | null;
}

function parsePassenger(passenger: CheckinPassengerResponse): CheckinPassengerDetails {
  const { document, frequentFlyer } = passenger;
  return {
    addressList: passenger.addressList,
    name: passenger.name,
    lastName: passenger.lastName,
    document: {
      documentNumberType: document?.documentNumberType ?? '',
      documentNumber: document?.documentNumber ?? '',
      countryOfIssue: document?.countryOfIssue ?? '',
      expirationDate: document?.expirationDate ?? '',
      nationality: document?.nationality ?? '',
    },
    dateOfBirth: passenger.dateOfBirth ?? '',
    completed: passenger.completed ?? false,
    alreadyCheckin: passenger.alreadyCheckin ?? false,
    invalidSsr: passenger.invalidSsr ?? [],
    emergencyContact: passenger.emergencyContact ?? [],
    gender: passenger.gender ?? '',
    nameAssociationId: passenger.nameAssociationId ?? 0,
    passengerId: passenger.passengerId ?? '',
    passengerType: passenger.passengerType ?? '',
    seatCode: passenger.seatCode ?? '',
    vcrNumber: passenger.vcrNumber ?? '',
    frequentFlyer: {
      airline: frequentFlyer?.airline ?? '',
      number: frequentFlyer?.number || frequentFlyer?.frequentFlyerNumber || '',
    },
    availableToCheckin: passenger.availableToCheckin || false,
    visa: passenger.visa || null,
  };
}

export const parseReservationItineraryResponse = (
  leg: CheckinReservationResponse['legs'][number],
): LegItinerary => ({
  passengerDataItineraries: leg.segmentList.map(({ alreadyCheckin, segment, passengersDetails }) => ({
    alreadyCheckin: alreadyCheckin ?? false,
    enabledSegment: segment,
    passengersDetails: passengersDetails?.map(parsePassenger) ?? [],
  })),
});

/** Fails when the answer has no legs, or a leg no flights. */
export const parseReservationItineraryResponses = (
  answer: CheckinReservationResponse,
): ReservationItinerary => ({
  object: answer.legs.map(parseReservationItineraryResponse),
  requiredDocumentation: answer.requiredDocumentation,
  market: answer.market,
  pnr: answer.pnr,
  lastName: answer.lastName,
});

/** The passengers by leg and flight. */
export const parseReservationAfterCheckinResponse = (
  reservation?: Partial<ReservationItinerary> | null,
): CheckinPassengerDetails[][][] | null =>
  reservation?.object?.map((leg) => leg.passengerDataItineraries.map((flight) => flight.passengersDetails)) ??
  null;

/** Everyone on the first flight that is still to come: one that was flown has no record, or nobody on it. */
export const getFirstPassengers = (legs: readonly LegItinerary[]): CheckinPassengerDetails[] | undefined =>
  legs
    .flatMap((leg) => leg.passengerDataItineraries)
    .find(({ enabledSegment, passengersDetails }) => enabledSegment && passengersDetails.length > 0)
    ?.passengersDetails;

/** The first flight on which a passenger has this id: ids differ from flight to flight. */
export const getEnabledSegmentByPassengerId = (
  legs?: readonly LegItinerary[] | null,
  passengerId?: string | null,
): CheckinFlight | undefined =>
  passengerId
    ? legs
        ?.flatMap((leg) => leg.passengerDataItineraries)
        .find((flight) => flight.passengersDetails.some((passenger) => passenger.passengerId === passengerId))
        ?.enabledSegment
    : undefined;

/** The seat that the airline has for a passenger. Ids differ from flight to flight; an infant has its adult's. */
export const getHeldSeat = (
  reservation: ReservationItinerary | null | undefined,
  passengerId: string,
): string | undefined =>
  reservation?.object
    .flatMap(({ passengerDataItineraries }) => passengerDataItineraries)
    .flatMap(({ passengersDetails }) => passengersDetails)
    .find((passenger) => passenger.passengerId === passengerId && passenger.passengerType !== 'INF')
    ?.seatCode;

export const getFirstEnabledSegment = (
  legs?: readonly (readonly SegmentItinerary[])[] | null,
): CheckinFlight | null => legs?.[0]?.[0]?.enabledSegment ?? null;
