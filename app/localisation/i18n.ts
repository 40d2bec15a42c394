import { isDeepEqual } from '@/core/collections/isDeepEqual';
import { defaultLanguage, supportedLanguages } from '@/core/edition/appConfig';

import { builtInCatalogues } from './catalogues/builtInCatalogues';
import { type Catalogue, type EntriesByPath, entriesByPath } from './entriesByPath';
import type { ServerTranslations } from './ServerTranslations';
import type { Translate, TranslateOptions } from './Translate';

export const fallbackLanguage: string = defaultLanguage;

export const isValidLocale = (locale: string) => (supportedLanguages as readonly string[]).includes(locale);

const PLACEHOLDERS = /\{\{(\w+)\}\}|%\{(\w+)\}/g;

const fill = (text: string, values?: TranslateOptions) =>
  text.includes('{')
    ? text.replace(PLACEHOLDERS, (_, inBraces, afterPercent) =>
        String(values?.[inBraces ?? afterPercent] ?? ''),
      )
    : text;

/** Indexing a catalogue takes a while, so it waits for the first lookup, which most languages never get. */
const translatorFrom = (catalogue: Catalogue, fallback: Catalogue) => {
  let entries: EntriesByPath | undefined;
  return ((key: string, options?: TranslateOptions) => {
    entries ??= entriesByPath(catalogue, fallback);
    const entry = entries.get(key) ?? options?.defaultValue;
    if (typeof entry === 'string') return fill(entry, options);
    if (typeof entry !== 'object' || options?.count === undefined) return entry;
    const form = options.count === 1 ? entry.one : entry.other;
    return typeof form === 'string' ? fill(form, options) : entry;
  }) as Translate;
};

const translatorsFrom = (catalogues: Map<string, Catalogue>) => {
  const fallback = catalogues.get(fallbackLanguage) ?? {};
  return new Map([...catalogues].map(([locale, catalogue]) => [locale, translatorFrom(catalogue, fallback)]));
};

let translators = translatorsFrom(new Map(Object.entries(builtInCatalogues)));
let overrides: ServerTranslations = {};
const listeners = new Set<() => void>();

/** Calls the listener when server translations arrive. Returns an unsubscribe function. */
export const onTranslationsChange = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Overrides the built-in texts with the server's, and discards the overrides of any earlier call. */
export const updateTranslations = (translations: ServerTranslations) => {
  // Every launch fetches the stored translations again, and new translators would re-render every text.
  if (isDeepEqual(translations, overrides)) return;
  overrides = translations;
  const catalogues = new Map<string, Catalogue>(Object.entries(builtInCatalogues));
  for (const [locale, texts] of Object.entries(translations)) {
    const present = Object.entries(texts).filter(([, text]) => typeof text === 'string');
    catalogues.set(locale, { ...catalogues.get(locale), ...Object.fromEntries(present) });
  }
  translators = translatorsFrom(catalogues);
  listeners.forEach((listener) => listener());
};

const emptyTranslator = translatorFrom({}, {});

/**
 * Returns the translator for a locale, or for the fallback language. Its identity changes when server translations
 * arrive, so memoised callers update.
 */
export const translatorFor = (locale?: string | null): Translate =>
  translators.get(locale || fallbackLanguage) ?? translators.get(fallbackLanguage) ?? emptyTranslator;

/** Code outside components translates with this, and passes `locale` as an option. */
export const i18n = {
  defaultLocale: fallbackLanguage,
  t: ((key: string, options?: TranslateOptions) => translatorFor(options?.locale)(key, options)) as Translate,
};
