/*
 * Turns a catalogue item into the sets, maps and folded texts that filters test. On a cache miss,
 * facetsOf calls computeFacets, which flattens the attribute values of all sections and has
 * searchText build one text per language. The cache is keyed by the item object itself, so an item
 * changed in place keeps its old facets, while a new object gets fresh ones.
 */
import { foldCase } from '../http/foldCase';
import { lineageOf } from './demo/categories';
import { tagsByID } from './demo/filters';
import type { Item } from './Item';

/** Facets are the values that an item is filtered by. They are computed once per record. */
export type Facets = {
  /** It includes the ancestors of the item's categories. */
  categoryIDs: Set<number>;
  tagIDs: Set<number>;
  optionIDs: Set<number>;
  /**
   * An attribute that is false is left out, just like one the item doesn't have.
   */
  trueAttributeIDs: Set<number>;
  /**
   * Keyed by attribute id. Zero is kept, and the later of two values for one attribute wins.
   */
  numbers: Map<number, number>;
  /** Each range holds its first and last day as "YYYY-MM-DD". */
  days: [first: string, last: string][];
  texts: Record<string, string>;
};

/**
 * The day is that of the server's time zone. Padding makes the strings sort by date: 5 March 2030
 * gives 2030-03-05.
 */
const localDay = (text: string) => {
  const date = new Date(text);
  const pad = (number: number) => String(number).padStart(2, '0');
  return `${date.getFullYear()}-${pad(date.getMonth() + 1)}-${pad(date.getDate())}`;
};

type Translations = { locale: string; content?: string; name?: string; description?: string }[];

/** As in the app, a translation is used whole, with no fallback for single fields. */
const inLanguage = (translations: Translations, locale: string) => {
  // With neither the locale nor French present, the three fields come out undefined, and
  // searchText filters them out.
  const entry =
    translations.find((one) => one.locale === locale) ?? translations.find((one) => one.locale === 'fr');
  return [entry?.name, entry?.description, entry?.content];
};

const searchText = (item: Item, locale: string) => {
  const { address } = item;
  const attributeTexts = item.sections
    .flatMap((section) => section.attribute_values)
    .filter((value) => value.attributable_type.endsWith('RawTextField'))
    .flatMap((value) => inLanguage(value.attributable.translations as Translations, locale));
  const tagNames = item.tags.flatMap(({ id }) => inLanguage(tagsByID.get(id)?.translations ?? [], locale));
  return foldCase(
    [
      ...inLanguage(item.translations, locale),
      address.address_street,
      address.district,
      ...inLanguage(address.city.translations, locale),
      ...inLanguage(address.country.translations, locale),
      ...attributeTexts,
      ...tagNames,
    ]
      .filter(Boolean)
      .join('\n'),
  );
};

const computeFacets = (item: Item): Facets => {
  const values = item.sections.flatMap((section) => section.attribute_values);
  return {
    categoryIDs: new Set(item.categories.flatMap(({ id }) => lineageOf(id))),
    tagIDs: new Set(item.tags.map(({ id }) => id)),
    optionIDs: new Set(
      values.flatMap(({ attributable }) =>
        Array.isArray(attributable.items) ? (attributable.items as { id: number }[]).map(({ id }) => id) : [],
      ),
    ),
    trueAttributeIDs: new Set(
      values.flatMap(({ attribute, attributable }) => (attributable.value === true ? [attribute.id] : [])),
    ),
    numbers: new Map(
      values.flatMap(({ attribute, attributable }) =>
        typeof attributable.value === 'number' ? [[attribute.id, attributable.value] as const] : [],
      ),
    ),
    days: (item.dates ?? []).map(({ starting_at, ending_at }) => [
      localDay(starting_at),
      localDay(ending_at),
    ]),
    texts: { fr: searchText(item, 'fr'), en: searchText(item, 'en') },
  };
};

const cache = new WeakMap<Item, Facets>();

export const facetsOf = (item: Item): Facets => {
  const facets = cache.get(item) ?? computeFacets(item);
  cache.set(item, facets);
  return facets;
};
