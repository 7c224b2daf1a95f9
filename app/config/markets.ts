/** Where a trip goes: inside the country, abroad, or to a neighbour. */
export const MARKETS = {
  CABOTAGE: 'CABOTAGE',
  INTERNATIONAL: 'INTERNATIONAL',
  REGIONAL: 'REGIONAL',
} as const;

export type Market = keyof typeof MARKETS;
