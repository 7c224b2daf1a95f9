/** Miles are "FFCURRENCY" in what the airline sends and is sent. */
export const currencyTypes = { ARS: 'ARS', FFCURRENCY: 'FFCURRENCY', MILES: 'MILES' } as const;

export const currencyTitles = { ARS: 'ARS', MILES: 'millas' } as const;

const miles: unknown[] = [currencyTypes.FFCURRENCY, currencyTypes.MILES, currencyTitles.MILES];

/** By whichever name they go. */
export const isMiles = (currency?: string | null) => miles.includes(currency);
