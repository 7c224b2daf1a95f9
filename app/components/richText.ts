/** A small HTML-like language in which the airline writes its notices. Its tags, in the order of the search. */
export const TAGS = {
  ITALIC: { opening: '<i>', closing: '</i>' },
  LINK: { opening: '<a', closing: '</a>' },
  STRONG: { opening: '<strong>', closing: '</strong>' },
  PARAGRAPH: { opening: '<p>', closing: '</p>' },
  H1: { opening: '<h1>', closing: '</h1>' },
  H2: { opening: '<h2>', closing: '</h2>' },
  H3: { opening: '<h3>', closing: '</h3>' },
} as const;

type TagKey = keyof typeof TAGS;

export const TAG_KEYS = {
  PARAGRAPH: 'PARAGRAPH',
  H1: 'H1',
  H2: 'H2',
  H3: 'H3',
  ITALIC: 'ITALIC',
  LINK: 'LINK',
  STRONG: 'STRONG',
} as const satisfies { [Key in TagKey]: Key };

export type RichElement =
  { tag: null; content: string } | { tag: TagKey; content: RichElement[]; href?: string };

const tagKeys = Object.keys(TAGS) as TagKey[];

/** Nothing else is decoded: what is no markup shows as it was written. */
export const parseRichText = (text: string): string =>
  text.replaceAll('<br>', '\n').replaceAll('&nbsp;', ' ');

/** The tag that opens first. */
export function findTagKey(text?: string | null): TagKey | null {
  if (!text?.includes('<')) return null;
  let first: TagKey | null = null;
  let position = text.length;
  for (const key of tagKeys) {
    const found = text.indexOf(TAGS[key].opening);
    if (found >= 0 && found < position) {
      first = key;
      position = found;
    }
  }
  return first;
}

/** An inside without an address gives an empty one. */
function readLink(inside: string): RichElement {
  const href = /href="([^"]*)"/.exec(inside)?.[1] ?? '';
  return { tag: 'LINK', href, content: getElements(inside.slice(inside.indexOf('>') + 1)) };
}

/** The first element, and how much of the text it takes: always some of it. */
function readElement(text: string): [RichElement, number] {
  const tag = findTagKey(text);
  const start = tag ? text.indexOf(TAGS[tag].opening) : text.length;
  if (!tag || start > 0) return [{ tag: null, content: text.slice(0, start) }, start];

  const { opening, closing } = TAGS[tag];
  const closed = text.indexOf(closing);
  // A tag that is never closed holds the rest.
  const end = closed < 0 ? text.length : closed;
  const inside = text.slice(opening.length, end);
  const element = tag === 'LINK' ? readLink(inside) : { tag, content: getElements(inside) };
  return [element, end + closing.length];
}

export function getElements(text: string): RichElement[] {
  const elements: RichElement[] = [];
  let position = 0;
  while (position < text.length) {
    const [element, length] = readElement(text.slice(position));
    elements.push(element);
    position += length;
  }
  return elements;
}
