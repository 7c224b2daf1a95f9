const signs = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';

/** For a text of plain ASCII, such as a piece of a token. */
export function toBase64(text: string): string {
  const bits = [...text].map((sign) => sign.charCodeAt(0).toString(2).padStart(8, '0')).join('');
  const encoded = (bits.match(/.{1,6}/g) ?? []).map((six) => signs[Number.parseInt(six.padEnd(6, '0'), 2)]);
  return encoded.join('').padEnd(Math.ceil(text.length / 3) * 4, '=');
}
