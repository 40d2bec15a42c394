// The values of attribute filter types have a prefix, those of date and tag filter types don't.
export const FILTER_TYPE_CALENDAR_SINGLE_DATE_SELECTION = 'CALENDAR_SINGLE_DATE_SELECTION';
export const FILTER_TYPE_CALENDAR_MULTI_DATES_SELECTION = 'CALENDAR_MULTI_DATES_SELECTION';
export const FILTER_TYPE_CALENDAR_DATE_RANGE_SELECTION = 'CALENDAR_DATE_RANGE_SELECTION';
export const FILTER_TYPE_SINGLE_TAGS_SELECTION = 'SINGLE_TAGS_SELECTION';
export const FILTER_TYPE_MULTI_TAGS_SELECTION = 'MULTI_TAGS_SELECTION';
export const FILTER_TYPE_SELECT = 'FILTER_TYPE_SELECT';
export const FILTER_TYPE_BOOLEAN = 'FILTER_TYPE_BOOLEAN';
export const FILTER_TYPE_NUMBER_RANGE = 'FILTER_TYPE_NUMBER_RANGE';

/**
 * The constants have no type annotation, so `typeof` yields their literal values. Annotating one
 * as `string` would widen this whole union to `string`.
 */
export type FilterType =
  | typeof FILTER_TYPE_CALENDAR_SINGLE_DATE_SELECTION
  | typeof FILTER_TYPE_CALENDAR_MULTI_DATES_SELECTION
  | typeof FILTER_TYPE_CALENDAR_DATE_RANGE_SELECTION
  | typeof FILTER_TYPE_SINGLE_TAGS_SELECTION
  | typeof FILTER_TYPE_MULTI_TAGS_SELECTION
  | typeof FILTER_TYPE_SELECT
  | typeof FILTER_TYPE_BOOLEAN
  | typeof FILTER_TYPE_NUMBER_RANGE;

/**
 * `Filter.fromJSON` reads the title from `title` for the types in this list and in
 * `tagsFilterTypes`, and from `content` for the rest. A new date or tag type must therefore be
 * added to its list, or its title is looked up in the wrong field.
 */
export const calendarFilterTypes: readonly FilterType[] = [
  FILTER_TYPE_CALENDAR_SINGLE_DATE_SELECTION,
  FILTER_TYPE_CALENDAR_MULTI_DATES_SELECTION,
  FILTER_TYPE_CALENDAR_DATE_RANGE_SELECTION,
];
export const tagsFilterTypes: readonly FilterType[] = [
  FILTER_TYPE_SINGLE_TAGS_SELECTION,
  FILTER_TYPE_MULTI_TAGS_SELECTION,
];
/**
 * The lists for attribute filters hold one type each, but have the same shape as those above, so
 * that callers can test each group with `includes`.
 */
export const selectFilterTypes: readonly FilterType[] = [FILTER_TYPE_SELECT];
export const booleanFilterTypes: readonly FilterType[] = [FILTER_TYPE_BOOLEAN];
export const numberRangeFilterTypes: readonly FilterType[] = [FILTER_TYPE_NUMBER_RANGE];

/**
 * The lookup is exact and case-sensitive: 'select_field' gives FILTER_TYPE_SELECT, while a slug
 * without an entry becomes SINGLE_TAGS_SELECTION in `parseFilterType`. That differs from
 * `filterTypeOfFieldType`, which falls back to FILTER_TYPE_SELECT for an id that was not
 * registered.
 */
const filterTypesBySlug = new Map<string, FilterType>([
  ['calendar_single_date_selection', FILTER_TYPE_CALENDAR_SINGLE_DATE_SELECTION],
  ['calendar_multi_dates_selection', FILTER_TYPE_CALENDAR_MULTI_DATES_SELECTION],
  ['calendar_date_range_selection', FILTER_TYPE_CALENDAR_DATE_RANGE_SELECTION],
  ['single_tags_selection', FILTER_TYPE_SINGLE_TAGS_SELECTION],
  ['multi_tags_selection', FILTER_TYPE_MULTI_TAGS_SELECTION],
  ['select_field', FILTER_TYPE_SELECT],
  ['boolean_field', FILTER_TYPE_BOOLEAN],
  ['number_range_field', FILTER_TYPE_NUMBER_RANGE],
]);

/** The keys are the server's slugs of filter section types and attribute field types. */
export const parseFilterType = (slug: string): FilterType =>
  filterTypesBySlug.get(slug) ?? FILTER_TYPE_SINGLE_TAGS_SELECTION;
