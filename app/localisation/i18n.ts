import { defaultLanguage, supportedLanguages } from '@/core/edition/appConfig';
import { platform } from '@/core/edition/layoutConstants';

import { builtInCatalogues } from './catalogues/builtInCatalogues';
import type { ServerTranslations } from './ServerTranslations';
import type { Translate, TranslateOptions } from './Translate';

type Entry = string | number | Catalogue;
type Catalogue = { [key: string]: Entry };
/** What each path leads to: "pairvo" to a whole catalogue, "pairvo.errors.generic" to a text in it. */
type Entries = Map<string, Entry>;

export const fallbackLanguage: string = defaultLanguage;

export const isValidLocale = (locale: string) => (supportedLanguages as readonly string[]).includes(locale);

const addEntries = (entries: Entries, catalogue: Catalogue, parent = '') => {
  for (const [key, entry] of Object.entries(catalogue)) {
    // A dot in a path leads into a catalogue, so a key that holds one itself can't be asked for.
    if (key.includes('.')) continue;
    entries.set(parent + key, entry);
    if (typeof entry === 'object') addEntries(entries, entry, `${parent}${key}.`);
  }
};

/** Wherever a text has a variant for this platform, its own path leads there as well. */
const preferPlatformVariants = (entries: Entries) => {
  const suffix = `.${platform}`;
  for (const [path, entry] of entries) {
    if (path.endsWith(suffix) && entry !== '') entries.set(path.slice(0, -suffix.length), entry);
  }
};

const PLACEHOLDERS = /\{\{(\w+)\}\}|%\{(\w+)\}/g;

const fill = (text: string, values?: TranslateOptions) =>
  text.includes('{')
    ? text.replace(PLACEHOLDERS, (_, inBraces, afterPercent) =>
        String(values?.[inBraces ?? afterPercent] ?? ''),
      )
    : text;

const translatorFrom = (entries: Entries) =>
  ((key: string, options?: TranslateOptions) => {
    const entry = entries.get(key) ?? options?.defaultValue;
    if (typeof entry === 'string') return fill(entry, options);
    if (typeof entry !== 'object' || options?.count === undefined) return entry;
    const form = options.count === 1 ? entry.one : entry.other;
    return typeof form === 'string' ? fill(form, options) : entry;
  }) as Translate;

/** All choices between languages and platforms are made here, once, so that a lookup is one step. */
const translatorsFrom = (catalogues: Map<string, Catalogue>) =>
  new Map(
    [...catalogues].map(([locale, catalogue]) => {
      const entries: Entries = new Map();
      addEntries(entries, catalogues.get(fallbackLanguage) ?? {});
      addEntries(entries, catalogue);
      preferPlatformVariants(entries);
      return [locale, translatorFrom(entries)];
    }),
  );

let translators = translatorsFrom(new Map(Object.entries(builtInCatalogues)));

/** Puts the server's texts over the built-in ones. Those of an earlier call are gone. */
export const updateTranslations = (translations: ServerTranslations) => {
  const catalogues = new Map<string, Catalogue>(Object.entries(builtInCatalogues));
  for (const [locale, texts] of Object.entries(translations)) {
    const present = Object.entries(texts).filter(([, text]) => text !== undefined && text !== null);
    catalogues.set(locale, { ...catalogues.get(locale), ...Object.fromEntries(present) });
  }
  translators = translatorsFrom(catalogues);
};

const noTexts = translatorFrom(new Map());

/**
 * The translator of one language, French where there is none. It is another function once the server's texts
 * have come, by which compiled components notice that theirs are out of date.
 */
export const translatorFor = (locale?: string | null): Translate =>
  translators.get(locale || fallbackLanguage) ?? translators.get(fallbackLanguage) ?? noTexts;

type LocaleOption = { locale?: string | null };

export const i18n = {
  defaultLocale: fallbackLanguage,
  t: ((key: string, options?: TranslateOptions & LocaleOption) =>
    translatorFor(options?.locale)(key, options)) as Translate,
};
