import type { builtInCatalogues } from './catalogues/builtInCatalogues';

export type Plural = { one: string; other: string };

type BuiltIn = typeof builtInCatalogues.fr;

/** The paths below a catalogue whose entries are of one kind. */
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

/** A key that surely has a text, whatever the server adds. */
export type TextKey = PathsTo<string, BuiltIn> | PlatformPairKey;
type PluralKey = PathsTo<Plural, BuiltIn>;
type NumberKey = PathsTo<number, BuiltIn>;

/** Besides these, the values for the text's placeholders, by name. */
export type TranslateOptions = {
  /** Read by `i18n.t` alone. Other translators have their language. */
  locale?: string | null;
  /** Chooses between the forms for one and for many. A text ("+99") counts as many. */
  count?: number | string;
  /** What to show when nobody has a text for the key. */
  defaultValue?: string;
  [placeholder: string]: unknown;
};

/** Any key may be asked for, since the server adds its own; those that we don't know may have no text. */
export type Translate = {
  (key: TextKey, options?: TranslateOptions): string;
  (key: PluralKey, options: TranslateOptions & { count: number | string }): string;
  (key: PluralKey, options?: TranslateOptions): Plural;
  (key: NumberKey, options?: TranslateOptions): number | string;
  (key: string, options: TranslateOptions & { defaultValue: string }): string;
  (key: string, options?: TranslateOptions): string | undefined;
};
