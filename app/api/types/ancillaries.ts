import type { PaymentSegment } from './payment';

/** One extra, as one passenger is offered it on one leg. */
export interface Ancillary {
  ancillaryCode: string;
  /** Extras without one have a name in the app. */
  ancillaryName?: string | null;
  /** For one of them. In the answer to a choice: for all that were chosen. */
  price: number;
  quantity: number;
  /** The most of them that the passenger may take. */
  maxOccurrence: number;
  /** How many of them the airline was last sent. */
  originalQuantity?: number;
}

export interface AncillaryLeg {
  leg: { origin: string; destination: string };
  /** The most extras of the group that the passenger may take on the leg. */
  maxOccurrenceGroup: number;
  ancillaries: Ancillary[];
}

export interface AncillaryPassenger {
  passengerIndex: number;
  ancillaryLegs: AncillaryLeg[];
}

export interface AncillaryGroup {
  groupCode: string;
  groupName: string;
  groupDescription?: string | null;
  ancillaryPassengers: AncillaryPassenger[];
}

/** The extras on sale for a trip, with what has been chosen of them. */
export interface AncillariesOffer {
  /** The currency is "FFCURRENCY" where the prices are miles. */
  ancillariesMetadata: { currency: string; citySegments: PaymentSegment[] };
  ancillaryGroups: AncillaryGroup[];
}

/** The trip is a purchase in progress or a booking. */
export interface AncillariesRequest {
  shoppingId?: string;
  reservationCode?: string;
  lastName?: string;
  ancillaries: AncillaryGroup[];
  /** Only when they are paid in miles. */
  ancillariesMetadata?: { currency: 'FFCURRENCY' };
}

/** What came of a choice of extras. */
export interface AncillariesSendResult {
  /** Every one of them could be had. */
  allSuccessful: boolean;
  ancillarySummary: AncillariesOffer & {
    /** What is to be paid now: in a purchase, for the flights as well. */
    total: number;
    totalMiles?: number;
    ancillaryBreakdown?: { groupCode: string; total: number }[];
    /** The least that the first of two cards has to pay. */
    minimumFirstCardAncillariesPayment?: number;
  };
}
