import type { ReactNode } from 'react';

import { type PagedListProps, type PagingProps, usePaging } from './usePaging';

/** The rows go by different names. */
type Rows = {
  items?: ArrayLike<unknown> | null;
  sections?: readonly { data: ArrayLike<unknown> }[] | null;
  data?: ArrayLike<unknown> | null;
};

type ListProps = PagedListProps & Rows & { refreshing?: boolean | null };

/** A section counts as a row itself, for its header. */
const countRows = ({ items, sections, data }: Rows) => {
  if (items || !sections) return (items ?? data)?.length ?? 0;
  return sections.reduce((count, section) => count + section.data.length, sections.length);
};

const nameOf = (List: { name: string; displayName?: string }) =>
  List.displayName ?? (List.name || 'Component');

/** Makes a list ask for its next page at its end, and show there that one is on its way. */
export const WithPagination = <Props extends object>(
  List: (props: Props) => ReactNode,
  displayName = `WithPagination(${nameOf(List)})`,
): ((props: Props & PagingProps) => ReactNode) => {
  const PagedList = ({ hasMoreItems, isLoadingMore, onLoadMore, ...ownProps }: Props & PagingProps) => {
    const { refreshing, ...rows } = ownProps as ListProps;
    const rowCount = countRows(rows);
    const paging = usePaging({ rowCount, refreshing, hasMoreItems, isLoadingMore, onLoadMore });
    // The compiler can't see that the two together are all props of the list.
    const props = { ...ownProps, ...paging } as unknown as Props;
    return <List {...props} />;
  };
  PagedList.displayName = displayName;
  return PagedList;
};
