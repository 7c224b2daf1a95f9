import { paymentMethods } from '../../sandbox/world/paymentMethods';
import { type Picture, picture } from './picture';

const lineHeight = 15;

/** A tile with the name of a card brand or a bank. */
function tile(name: string): Picture {
  const words = name.split(' ');
  const top = 35 - (lineHeight * (words.length - 1)) / 2;
  const lines = words.map((word, line) => `<tspan x="48" y="${top + lineHeight * line}">${word}</tspan>`);
  return picture(
    96,
    60,
    '<rect width="96" height="60" rx="8" fill="#EEF3F8"/>',
    `<text text-anchor="middle" font-family="Source Sans Pro" font-size="14" fill="#34495E">${lines.join('')}</text>`,
  );
}

/** Where a booking is paid in cash: no way to pay in the app, so the catalog lacks it. */
const cashNetwork = { code: 'OP-102', name: 'Pago Fácil' };

/** How travellers can pay, by its code. The airline sends them. */
export const cards: Record<string, Picture> = Object.fromEntries(
  [...paymentMethods, cashNetwork].map(({ code, name }) => [`cards/${code}`, tile(name)]),
);
