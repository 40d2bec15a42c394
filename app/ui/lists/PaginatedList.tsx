/*
 * Adds paging to `BaseList` and passes the caller's `ref` on under the name `forwardedRef`.
 */
import type { Ref } from 'react';
import type { FlatList } from 'react-native';

import { BaseList, type BaseListProps, type ListItem } from './BaseList';
import type { PagedListProps, PagingProps } from './usePaging';
import { WithPagination } from './WithPagination';

/**
 * Wrapping happens once, outside any render. Otherwise each render would create a new component
 * type, and React would remount the list.
 */
const PagedBaseList = WithPagination(BaseList);

type Props<Item extends ListItem> = Omit<BaseListProps<Item>, 'forwardedRef' | keyof PagedListProps> &
  PagingProps & { ref?: Ref<FlatList<Item>> };

/** This is the standard paginated list. Its ref is the underlying `FlatList`. */
export const PaginatedList = <Item extends ListItem>({ ref, ...props }: Props<Item>) => (
  <PagedBaseList {...props} forwardedRef={ref} />
);
