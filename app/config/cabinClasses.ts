/** In the order of the search box, whose first choice is the first one. `value` is what a search sends. */
export const cabinClasses = {
  ECONOMY: { label: 'Economy', value: 'Economy' },
  BUSINESS: { label: 'Business', value: 'Business' },
  PREMIUM_ECONOMY: { label: 'Premium Economy', value: 'PremiumEconomy' },
} as const;
