export const dateMask = '99/99/9999';

/** Puts the digits of a text into the places of the 9s; what stands between comes once a digit follows it. */
export function applyMask(text: string, mask: string): string {
  const digits = text.replace(/\D/g, '');
  let [masked, used] = ['', 0];
  for (const place of mask) {
    if (used === digits.length) break;
    masked += place === '9' ? digits[used++] : place;
  }
  return masked;
}
