/*
 * Turns the parameters of an items query into a list of predicates over an item's facets. A caller
 * keeps an item only if all of them hold, so a parameter that is absent adds no predicate and
 * restricts nothing. The query is read once, while the list is built; the predicates then only
 * compare the parsed values with the facets, and can be run over many items.
 */
import { foldCase } from '../http/foldCase';
import { idsParameter, listParameter } from '../http/query';
import { attributeOfOption } from './demo/attributes';
import { tagsByID } from './demo/filters';
import type { Facets } from './facets';

type ItemFilter = (facets: Facets) => boolean;

/** Values within one filter are combined with OR, and the filters with AND. */
const oneOfEachFilter = (
  ids: number[],
  filterOf: (id: number) => number | undefined,
  valuesOf: (facets: Facets) => Set<number>,
): ItemFilter[] =>
  [...new Set(ids.map(filterOf))].map((filter) => {
    // With tags 1 and 2 of one filter and 5 of another, this gives the groups [1, 2] and [5]: an
    // item needs 1 or 2, and also 5.
    const alternatives = ids.filter((id) => filterOf(id) === filter);
    return (facets) => alternatives.some((id) => valuesOf(facets).has(id));
  });

const bound = (text: string | null, fallback: number) => {
  // Number(null) and Number('') are both 0, so an absent or empty limit has to be told apart from
  // a real 0 by its text.
  const number = Number(text);
  return text === null || text === '' || Number.isNaN(number) ? fallback : number;
};

const numberRanges = (query: URLSearchParams): ItemFilter[] => {
  const name = 'number_range_attributes';
  // The id, min and max of one range share an index, so the set keeps a range from being built
  // three times.
  const indexes = new Set(
    [...query.keys()].flatMap((key) => /^number_range_attributes\[(\d+)\]/.exec(key)?.[1] ?? []),
  );
  return [...indexes].map((index) => {
    const id = Number(query.get(`${name}[${index}][id]`));
    const min = bound(query.get(`${name}[${index}][min]`), -Infinity);
    const max = bound(query.get(`${name}[${index}][max]`), Infinity);
    return ({ numbers }) => {
      const value = numbers.get(id);
      return value !== undefined && value >= min && value <= max;
    };
  });
};

/** Places have no dates, so a date filter matches only events. */
const takesPlace = (periods: (readonly [first: string, last: string])[]): ItemFilter => {
  // Two periods overlap if each starts no later than the other ends, and both ends count: an event
  // from the 3rd to the 5th matches a search for the 5th. The comparison is of strings, so it
  // needs dates written with the year first and padded with zeros.
  return ({ days }) =>
    days.some(([first, last]) => periods.some(([from, to]) => first <= to && last >= from));
};

const dates = (query: URLSearchParams): ItemFilter[] => {
  const day = query.get('event_date');
  const days = listParameter(query, 'event_dates');
  const from = query.get('event_date_from');
  const to = query.get('event_date_to');
  return [
    ...(day ? [takesPlace([[day, day]])] : []),
    ...(days.length > 0 ? [takesPlace(days.map((one) => [one, one]))] : []),
    ...(from || to ? [takesPlace([[from || '0000', to || '9999']])] : []),
  ];
};

const texts = (query: URLSearchParams): ItemFilter[] =>
  [...query].flatMap(([key, value]) => {
    const locale = /^textSearch\[(\w+)\]$/.exec(key)?.[1];
    const text = foldCase(value);
    // The value is already folded, so the facets must hold folded texts for a match. A locale
    // without a text falls back to French.
    return locale && text
      ? [(facets: Facets) => (facets.texts[locale] ?? facets.texts.fr ?? '').includes(text)]
      : [];
  });

/** Builds the predicate for every parameter of an items query except its location. */
export const itemFilters = (query: URLSearchParams): ItemFilter[] => {
  const [categoryID] = idsParameter(query, 'category_id');
  return [
    ...(categoryID ? [({ categoryIDs }: Facets) => categoryIDs.has(categoryID)] : []),
    ...oneOfEachFilter(
      idsParameter(query, 'tags'),
      (id) => tagsByID.get(id)?.filterID,
      (facets) => facets.tagIDs,
    ),
    ...oneOfEachFilter(idsParameter(query, 'select_items'), attributeOfOption, (facets) => facets.optionIDs),
    ...idsParameter(query, 'boolean_attributes').map(
      (id) => (facets: Facets) => facets.trueAttributeIDs.has(id),
    ),
    ...numberRanges(query),
    ...dates(query),
    ...texts(query),
  ];
};
