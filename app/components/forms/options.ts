import { normalizeString } from '@/helpers/texts';

/** What a list offers: the name shows, the code is kept. */
export interface ListOption {
  code: string;
  name: string;
}

/** The options whose name begins with the text; accents and capitals don't count. */
export function filterOptions<Option extends Partial<ListOption>>(
  options: readonly Option[],
  search: string,
): readonly Option[] {
  if (!search) return options;
  const start = normalizeString(search);
  return options.filter(({ name }) => name && normalizeString(name).startsWith(start));
}

/** The codes after a press on one of them. */
export function choose(chosen: readonly string[], code: string, isMulti: boolean): string[] {
  if (!isMulti) return [code];
  return chosen.includes(code) ? chosen.filter((other) => other !== code) : [...chosen, code];
}

/** The names of the chosen codes; a code without an option leaves its place empty. */
export const getNames = (options: readonly ListOption[], codes?: readonly string[] | null): string =>
  codes?.map((code) => options.find((option) => option.code === code)?.name ?? '').join(', ') ?? '';
