/** A fare promotion as the airline's editors enter it; every value but the flags is a text. */
export interface PromotionEntry {
  /** "0" national, "1" international, "2" regional. */
  popular_market: string;
  popular_default_offer?: boolean;
  popular_iata_origin: string;
  popular_iata_destinaton: string;
  popular_origin_text: string;
  popular_destination_text: string;
  popular_departure_date: string;
  popular_arrival_date?: string;
  /** The cabin's value and its label, joined by "-". */
  popular_cabin_class: string;
  popular_currency: string;
  popular_fare: string;
  popular_image: string;
  popular_alt_text?: string;
  popular_priority?: string;
  popular_adt?: string;
  popular_chd?: string;
  popular_inf?: string;
  popular_flex_dates?: boolean;
}

export interface HomePage {
  destinationsReference: PromotionEntry[];
}
