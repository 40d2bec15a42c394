/*
 * Adds paging to React Native's `SectionList`. The shared list settings come first, so a caller's
 * own props override them.
 */
import { SectionList, type SectionListProps } from 'react-native';

import { listSettings } from './listSettings';
import { WithPagination } from './WithPagination';

const ScrollingSectionList = <Item, Section>(props: SectionListProps<Item, Section>) => (
  <SectionList {...listSettings} {...props} />
);

export const PaginatedSectionList = WithPagination(ScrollingSectionList, 'PaginatedSectionList');
