import type { builtInCatalogues } from './catalogues/builtInCatalogues';

type Plural = { one: string; other: string };

type BuiltIn = typeof builtInCatalogues.fr;

/** This yields the dotted paths to all entries of one type in a catalogue. */
type PathsTo<Kind, Catalogue> = {
  [Key in keyof Catalogue & string]: Catalogue[Key] extends Kind
    ? Key
    : Catalogue[Key] extends Plural | string | number
      ? never
      : `${Key}.${PathsTo<Kind, Catalogue[Key]>}`;
}[keyof Catalogue & string];

type PlatformPairKey = {
  [Key in keyof BuiltIn]: BuiltIn[Key] extends { android: string; ios: string } ? Key : never;
}[keyof BuiltIn];

/** These keys always have a text, whatever the server sends. */
export type TextKey = PathsTo<string, BuiltIn> | PlatformPairKey;
type PluralKey = PathsTo<Plural, BuiltIn>;
type NumberKey = PathsTo<number, BuiltIn>;

/** Any other option is the value for the placeholder of that name. */
export type TranslateOptions = {
  /** Only `i18n.t` reads this. Other translators are bound to a locale. */
  locale?: string | null;
  /** This selects the singular or the plural form. A string such as "+99" counts as plural. */
  count?: number | string;
  /** This is returned when no catalogue has the key. */
  defaultValue?: string;
  [placeholder: string]: unknown;
};

/** Any key is allowed, because the server adds its own, but an unknown key may return undefined. */
export type Translate = {
  (key: TextKey, options?: TranslateOptions): string;
  (key: PluralKey, options: TranslateOptions & { count: number | string }): string;
  (key: PluralKey, options?: TranslateOptions): Plural;
  (key: NumberKey, options?: TranslateOptions): number | string;
  (key: string, options: TranslateOptions & { defaultValue: string }): string;
  (key: string, options?: TranslateOptions): string | undefined;
};
