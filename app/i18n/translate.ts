import { englishDictionary } from './en/dictionary';
import { spanishDictionary } from './es/dictionary';
import type { Leaf } from './types';

type KeysTo<Kind, Group> = {
  [Name in keyof Group & string]: Group[Name] extends Leaf
    ? Group[Name] extends Kind
      ? Name
      : never
    : `${Name}.${KeysTo<Kind, Group[Name]>}`;
}[keyof Group & string];

type ValueAt<Group, Key extends string> = Key extends keyof Group
  ? Group[Key]
  : Key extends `${infer Name}.${infer Rest}`
    ? Name extends keyof Group
      ? ValueAt<Group[Name], Rest>
      : never
    : never;

type Dictionary = typeof spanishDictionary;
/** Every key of the dictionary. */
type TranslationKey = KeysTo<Leaf, Dictionary>;
/** The keys of plain texts, for a component that is given a key and looks it up itself. */
export type TextKey = KeysTo<string, Dictionary>;

const dictionaries = { es: spanishDictionary, en: englishDictionary };
type Locale = keyof typeof dictionaries;
let currentLocale: Locale = 'es';

/** Tables and forms keep the texts they were made with: set it before they are loaded. */
export const setLocale = (locale: Locale) => {
  currentLocale = locale;
};
export const getCurrentLocale = () => currentLocale;

const isGroup = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function lookUp(key: string, locale: Locale = currentLocale): unknown {
  let value: unknown = dictionaries[locale];
  for (const name of key.split('.')) {
    // Own members only: a key that comes from a server must not reach "constructor".
    if (!isGroup(value) || !Object.hasOwn(value, name)) return '';
    value = value[name as keyof typeof value];
  }
  return value;
}

export const translate = <Key extends TranslationKey>(key: Key) => lookUp(key) as ValueAt<Dictionary, Key>;

/** For keys that come as data, such as an answer's error code: no text for one that we don't know. */
export function translateCode(key: string): string {
  const value = lookUp(key);
  return typeof value === 'string' ? value : '';
}

/** A navigator's header option whose title is the text of the key. */
export const translateHeaderText =
  (key: TextKey) =>
  ({ screenProps }: { screenProps?: { language?: Locale } }) => ({
    title: lookUp(key, screenProps?.language) as string,
  });
