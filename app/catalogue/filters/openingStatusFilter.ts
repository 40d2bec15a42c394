/*
 * Defines the built-in opening status filter with its three options and texts.
 * `filterOpeningStatus` gives the plain definition, and `getFilterOpeningStatus` wraps it in the
 * same `Filter` model as the server's filters.
 */
import { translatorFor } from '@/localisation/i18n';

import { Filter, type FilterChoice } from './Filter';
import { FILTER_TYPE_SINGLE_TAGS_SELECTION } from './filterTypes';

/**
 * These values serve as option ids and as the stored selection, so a chosen option's id can go
 * straight into the action. STATUS_FILTER_ALL is the state's default.
 */
export const STATUS_FILTER_ALL = 'STATUS_FILTER_ALL';
export const STATUS_FILTER_OPEN_NOW = 'STATUS_FILTER_OPEN_NOW';
export const STATUS_FILTER_CLOSED = 'STATUS_FILTER_CLOSED';

export type OpeningStatus =
  typeof STATUS_FILTER_ALL | typeof STATUS_FILTER_OPEN_NOW | typeof STATUS_FILTER_CLOSED;

export type OpeningStatusFilterDefinition = {
  /**
   * A string id can't collide with the numeric ids of the server's filters.
   */
  id: 'status-filter';
  title: string;
  type: typeof FILTER_TYPE_SINGLE_TAGS_SELECTION;
  items: FilterChoice<OpeningStatus>[];
};

/** This filter is applied in the app only. The server doesn't support it. */
export const filterOpeningStatus = (locale?: string | null): OpeningStatusFilterDefinition => {
  const t = translatorFor(locale);
  return {
    id: 'status-filter',
    title: t('filters_status_title'),
    type: FILTER_TYPE_SINGLE_TAGS_SELECTION,
    items: [
      { id: STATUS_FILTER_ALL, name: t('filters_status_all_option') },
      { id: STATUS_FILTER_OPEN_NOW, name: t('filters_status_open_now_option') },
      { id: STATUS_FILTER_CLOSED, name: t('filters_status_closed_option') },
    ],
  };
};

/** It is rendered like a tag filter. */
export const getFilterOpeningStatus = (locale?: string | null) => {
  // The constructor is used instead of `Filter.fromJSON`, as the title is already translated and
  // there is no record.
  const { id, title, type, items } = filterOpeningStatus(locale);
  return new Filter(id, title, type, items);
};
