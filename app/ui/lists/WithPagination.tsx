import type { ReactNode } from 'react';

import { type PagedListProps, type PagingProps, usePaging } from './usePaging';

/** The rows go by different names; for a list in sections, the sections count. */
type Rows = { [Name in 'items' | 'sections' | 'data']?: ArrayLike<unknown> | null };

type ListProps = PagedListProps & Rows & { refreshing?: boolean | null };

const nameOf = (List: { name: string; displayName?: string }) =>
  List.displayName ?? (List.name || 'Component');

/** Makes a list ask for its next page at its end, and show there that one is on its way. */
export const WithPagination = <Props extends object>(
  List: (props: Props) => ReactNode,
  displayName = `WithPagination(${nameOf(List)})`,
): ((props: Props & PagingProps) => ReactNode) => {
  const PagedList = ({ hasMoreItems, isLoadingMore, onLoadMore, ...ownProps }: Props & PagingProps) => {
    const { items, sections, data, refreshing } = ownProps as ListProps;
    const rowCount = (items ?? sections ?? data)?.length ?? 0;
    const paging = usePaging({ rowCount, refreshing, hasMoreItems, isLoadingMore, onLoadMore });
    // The compiler can't see that the two together are all props of the list.
    const props = { ...ownProps, ...paging } as unknown as Props;
    return <List {...props} />;
  };
  PagedList.displayName = displayName;
  return PagedList;
};
