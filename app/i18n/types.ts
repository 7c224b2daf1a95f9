/** What a key can lead to: a text, a list of them, or a text that needs values put into it. */
export type Leaf = string | readonly string[] | ((...values: never[]) => string);

type SameKind<Value extends Leaf> = Value extends string
  ? string
  : Value extends (...values: infer Values) => string
    ? (...values: Values) => string
    : readonly string[];

/** Some of a dictionary's texts in another language, under the same keys. */
export type Translated<Group> = {
  [Name in keyof Group]?: Group[Name] extends Leaf ? SameKind<Group[Name]> : Translated<Group[Name]>;
};
