/** An amount to the cent: sums of prices carry binary noise. */
export const cents = (amount: number): number => Math.round(amount * 100) / 100;

export const sum = (amounts: number[]): number => cents(amounts.reduce((total, amount) => total + amount, 0));
