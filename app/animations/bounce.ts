/** A small hop, without end: there is more below. */
export const bounce = { '0%': { bottom: 0 }, '50%': { bottom: 5 }, '100%': { bottom: 0 } };
