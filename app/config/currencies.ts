/** Miles are "FFCURRENCY" in what the airline sends and is sent. */
export const currencyTypes = { ARS: 'ARS', FFCURRENCY: 'FFCURRENCY', MILES: 'MILES' } as const;

export const currencyTitles = { ARS: 'ARS', MILES: 'millas' } as const;
