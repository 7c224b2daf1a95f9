type Text = string | null | undefined;

const capitalizeFirst = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** Only the first word gets a capital. */
export const capitalize = (text: Text): string => capitalizeFirst(text?.toLowerCase() ?? '');

export const capitalizeFullName = (name: Text): string =>
  (name ?? '').toLowerCase().split(' ').map(capitalizeFirst).join(' ');

/** "Ana Paz"; either name may be missing. */
export const fullName = ({ firstName, lastName }: { firstName?: Text; lastName?: Text }): string =>
  [firstName, lastName].filter(Boolean).join(' ');

export const capitalizeRelationship = (text: Text): string => text?.toLowerCase() ?? '';

/** Lower case without accents, to find "Córdoba" by "cordoba". */
export const normalizeString = (text: string): string =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '');

/** Shows whose address it is without giving it away: marXXXXXX@example.com. A short name stays whole. */
export function obfuscateEmail(address: string): string {
  const [name = '', domain] = address.split('@');
  return domain !== undefined && name.length > 3 ? `${name.slice(0, 3)}XXXXXX@${domain}` : address;
}
