import type { ReactNode } from 'react';

import { type PagedListProps, type PagingProps, usePaging } from './usePaging';

/** The wrapped lists take their rows under different prop names. */
type Rows = {
  items?: ArrayLike<unknown> | null;
  sections?: readonly { data: ArrayLike<unknown> }[] | null;
  data?: ArrayLike<unknown> | null;
};

type ListProps = PagedListProps & Rows & { refreshing?: boolean | null };

/** Each section header counts as a row too. */
const countRows = ({ items, sections, data }: Rows) => {
  if (items || !sections) return (items ?? data)?.length ?? 0;
  return sections.reduce((count, section) => count + section.data.length, sections.length);
};

const nameOf = (List: { name: string; displayName?: string }) =>
  List.displayName ?? (List.name || 'Component');

/** The wrapped list requests the next page when it reaches its end, and shows a spinner there while loading. */
export const WithPagination = <Props extends object>(
  List: (props: Props) => ReactNode,
  displayName = `WithPagination(${nameOf(List)})`,
): ((props: Props & PagingProps) => ReactNode) => {
  const PagedList = ({
    isReloading,
    hasMoreItems,
    isLoadingMore,
    onLoadMore,
    ...ownProps
  }: Props & PagingProps) => {
    const { refreshing: isRefreshing, ...rows } = ownProps as ListProps;
    const refreshing = isRefreshing || isReloading;
    const rowCount = countRows(rows);
    const paging = usePaging({ rowCount, refreshing, hasMoreItems, isLoadingMore, onLoadMore });
    // TypeScript cannot infer that the two objects together make up the list's props.
    const props = { ...ownProps, ...paging } as unknown as Props;
    return <List {...props} />;
  };
  PagedList.displayName = displayName;
  return PagedList;
};
