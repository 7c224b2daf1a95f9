/** One piece of an address, from a person or from outside. "@" stays: a path may hold it as it is. */
export const encodePathPart = (text: string | number): string =>
  encodeURIComponent(text).replaceAll('%40', '@');
