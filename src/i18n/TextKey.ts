import type { en } from './en';

type Texts = typeof en;
type PluralForm = 'zero' | 'one' | 'two' | 'few' | 'many' | 'other';

/** `item_one` and `item_other` are asked for as `item`, with a `count`. */
type KeysOf<Namespace> = keyof Namespace & string extends infer Key
  ? Key extends `${infer Name}_${PluralForm}`
    ? Name
    : Key & string
  : never;

/** Every text there is, as "namespace:key"; those of "common" also by the key alone. */
export type TextKey =
  | KeysOf<Texts['common']>
  | { [Name in keyof Texts & string]: `${Name}:${KeysOf<Texts[Name]>}` }[keyof Texts & string];

/** The same keys in Arabic, which has plural forms that English lacks. */
export type Translated<English> = { [Key in keyof English]: string } & {
  [Key in keyof English as Key extends `${infer Name}_other`
    ? `${Name}_${'zero' | 'two' | 'few' | 'many'}`
    : never]?: string;
};
