/** A small hop, without end: there is more below. Moved, not laid out anew: a list has many of them. */
export const bounce = {
  '0%': { transform: [{ translateY: 0 }] },
  '50%': { transform: [{ translateY: -5 }] },
  '100%': { transform: [{ translateY: 0 }] },
};
