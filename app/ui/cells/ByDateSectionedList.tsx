/*
 * Turns a flat array of dated cells into sections and shows them in a `SwipeableSectionList`, with
 * a second export that adds pagination.
 */
import type { ComponentProps } from 'react';

import { useClock } from '@/core/time/useClock';
import { fallbackLanguage, translatorFor } from '@/localisation/i18n';

import { WithPagination } from '../lists/WithPagination';
import { createSections, type DatedCellData } from './createSections';
import { SwipeableSectionList } from './SwipeableSectionList';

/**
 * `sections` is left out because it is computed from `data`.
 */
type Props = Omit<ComponentProps<typeof SwipeableSectionList>, 'sections'> & {
  data: readonly DatedCellData[];
  currentLocale?: string;
};

/**
 * Being defined once, this default keeps its identity between renders.
 */
const doNothing = () => undefined;

/** This list groups its cells into today, this week, this month and earlier. */
export const ByDateSectionedList = ({
  data,
  currentLocale = fallbackLanguage,
  onRefresh = doNothing,
  ...props
}: Props) => {
  // The section titles use the translator for `currentLocale`, which is the fallback language
  // unless the caller passes another.
  const sections = useClock(() => createSections(data, translatorFor(currentLocale)));
  return <SwipeableSectionList {...props} onRefresh={onRefresh} sections={sections} />;
};

export const PaginatedByDateSectionedList = WithPagination(
  ByDateSectionedList,
  'PaginatedByDateSectionedList',
);
