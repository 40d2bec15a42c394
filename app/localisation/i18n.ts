import { isDeepEqual } from '@/core/collections/isDeepEqual';
import { defaultLanguage, supportedLanguages } from '@/core/edition/appConfig';

import { startCatalogues } from './catalogues/startCatalogues';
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

type Catalogues = Record<string, Catalogue>;

let shipped: Catalogues = startCatalogues;
let overrides: ServerTranslations = {};
let catalogues = shipped;
/** Indexing a catalogue takes a while, so it waits for the first lookup, which most languages never get. */
const indexes = new Map<string, EntriesByPath>();

const indexOf = (locale: string) => {
  const index =
    indexes.get(locale) ?? entriesByPath(catalogues[locale] ?? {}, catalogues[fallbackLanguage] ?? {});
  indexes.set(locale, index);
  return index;
};

const layOver = (base: Catalogues, texts: Catalogues): Catalogues => ({
  ...base,
  ...Object.fromEntries(
    Object.entries(texts).map(([locale, catalogue]) => [locale, { ...base[locale], ...catalogue }]),
  ),
});

const updateCatalogues = () => {
  const sent = Object.entries(overrides).map(([locale, texts]) => {
    const present = Object.entries(texts).filter(([, text]) => typeof text === 'string');
    return [locale, Object.fromEntries(present)];
  });
  catalogues = layOver(shipped, Object.fromEntries(sent));
  indexes.clear();
};

/** French counts zero as singular. */
const isSingular = (count: number | string, locale: string) =>
  count === 1 || (count === 0 && locale === 'fr');

const createTranslator = (locale: string) =>
  ((key: string, options?: TranslateOptions) => {
    const entry = indexOf(locale).get(key) ?? options?.defaultValue;
    if (typeof entry === 'string') return fill(entry, options);
    if (typeof entry !== 'object' || options?.count === undefined) return entry;
    const form = isSingular(options.count, locale) ? entry.one : entry.other;
    return typeof form === 'string' ? fill(form, options) : entry;
  }) as Translate;

const createTranslators = () =>
  new Map(Object.keys(catalogues).map((locale) => [locale, createTranslator(locale)]));

const fallbackTranslator = createTranslator(fallbackLanguage);
let translators = createTranslators();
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
  updateCatalogues();
  translators = createTranslators();
  listeners.forEach((listener) => listener());
};

/**
 * Adds the built-in texts of the screens that aren't part of the start bundle. Nothing on screen can have used them
 * before, so nothing has to render again.
 */
export const addBuiltInTexts = (texts: Catalogues) => {
  shipped = layOver(shipped, texts);
  updateCatalogues();
};

/**
 * Returns the translator for a locale, or for the fallback language. Its identity changes when server translations
 * arrive, so memoised callers update.
 */
export const translatorFor = (locale?: string | null): Translate =>
  translators.get(locale || fallbackLanguage) ?? translators.get(fallbackLanguage) ?? fallbackTranslator;

/** Code outside components translates with this, and passes `locale` as an option. */
export const i18n = {
  defaultLocale: fallbackLanguage,
  t: ((key: string, options?: TranslateOptions) => translatorFor(options?.locale)(key, options)) as Translate,
};
