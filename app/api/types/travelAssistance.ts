/** A plan of the partner who sells travel assistance, priced for a booking. */
export interface QuotedProduct {
  productCode: string;
  rateCode: string;
  name: string;
  description: string;
  /** For all passengers and days. */
  total: number;
  currency: string;
  /** The partner's page on what the plan covers. */
  coverageDetailUrl: string;
}

export interface TravelAssistanceQuotes {
  /** How many people are covered. */
  passenger: number;
  beginDate: string;
  endDate: string;
  quotedProducts: QuotedProduct[];
}

/** The plan to pay, with the dates of its quote. */
export interface TravelAssistancePaymentRequest
  extends Pick<QuotedProduct, 'productCode' | 'rateCode' | 'total'>,
    Pick<TravelAssistanceQuotes, 'beginDate' | 'endDate'> {
  reservationCode: string;
}

export interface TravelAssistancePaymentLink {
  /** Where the partner takes the payment. */
  redirectUri: string;
}
