/** The kinds of extras that the airline sells, by their codes. */
export const ancillaryGroupCodes = {
  ADDITIONAL_LUGGAGE: 'BG',
  SPECIAL_LUGGAGE: 'SP',
  HAND_LUGGAGE: 'EM',
  VELLUN_LOUNGE: 'LG',
  ASSIST_CARD_GROUP: 'TS',
  /** The one product of the travel assistance group. */
  ASSIST_CARD: 'AC0',
} as const;
