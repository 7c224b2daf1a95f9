type List<Item> = readonly Item[];

export const concatArray = <Item>(lists: List<Item | List<Item>>): Item[] => lists.flat() as Item[];

/** Twice the same item for a list of one. */
export const getFirstAndLast = <Item>(list: List<Item>): [Item | undefined, Item | undefined] => [
  list[0],
  list[list.length - 1],
];
export const getFirstAndLastElementOfArray = getFirstAndLast;

export const arrayUnique = <Item>(list: List<Item>): Item[] => [...new Set(list)];

/** The first item for each value of a field. */
export function uniqueBy<Item>(list: List<Item>, key: keyof Item): Item[] {
  const seen = new Set<unknown>();
  return list.filter((item) => !seen.has(item[key]) && seen.add(item[key]));
}

/** Rows of a given length; the last one may be shorter. */
export const arrayToMatrix = <Item>(list: List<Item>, size: number): Item[][] =>
  Array.from({ length: Math.ceil(list.length / size) }, (_, row) => list.slice(row * size, (row + 1) * size));

/** The items by one of their fields; a later item takes the place of an earlier one. */
export const getArrayByField = <Item>(list: List<Item>, field: keyof Item): Record<string, Item> =>
  Object.fromEntries(list.map((item) => [item[field], item]));

/** The first of equal items stays. */
export function arrayWithoutDuplicates<Item>(
  list: List<Item>,
  areEqual: (kept: Item, item: Item) => boolean,
): Item[] {
  const kept: Item[] = [];
  for (const item of list) if (!kept.some((other) => areEqual(other, item))) kept.push(item);
  return kept;
}

/** The most important message that is there. */
export const getWarningMessagesByPriority = <Item>(
  present: List<Item> | null | undefined,
  priority: List<Item> | null | undefined,
): Item | null => priority?.find((item) => present?.includes(item)) ?? null;

/** The same texts, each as often, in any order. Sorts both lists in place: give it copies of the store's. */
export const checkArraysMatching = (a?: string[] | null, b?: string[] | null): boolean =>
  !!a && !!b && a.sort().join() === b.sort().join();

/** Whether one of the table's codes is in a text. They are read as patterns, and an empty table fits any text. */
export const checkErrorContainedInArray = (
  text: string | null | undefined,
  table: Readonly<Record<string, string>> | List<string>,
): boolean => typeof text === 'string' && new RegExp(Object.values(table).join('|')).test(text);
