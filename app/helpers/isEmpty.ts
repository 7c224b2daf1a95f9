/** True for what holds nothing: no value, no item, no key. A number or a boolean holds nothing either. */
export const isEmpty = (value: unknown): boolean =>
  !value || !(value instanceof Date || Object.keys(value).length > 0);
