/*
 * Shows medium cells in a `PaginatedList`. The caller owns the rows and the paging state, and
 * `usersListPaging` shapes the hook's result so that it can be spread into this list's props. The
 * separator setting goes to both the rows and the layout, which keeps the computed offsets in step
 * with what is drawn.
 */
import type { BaseListProps } from '../lists/BaseList';
import { PaginatedList } from '../lists/PaginatedList';
import type { usePagedList } from '../lists/usePagedList';
import { Cell } from './Cell';
import type { CellDataPropType } from './CellDataPropType';
import { cellLayout } from './cellLayout';
import { CELL_SIZE_MEDIUM } from './cellSizes';

type Props = Pick<BaseListProps<CellDataPropType>, 'emptyMessage'> & {
  /**
   * Undefined counts as an empty list.
   */
  usersData?: readonly CellDataPropType[];
  /** This reloads the first page. */
  fetchUsers: () => void;
  fetchingUsers: boolean;
  fetchMoreUsers: () => void;
  fetchingMoreUsers: boolean;
  /**
   * `usePagedList`'s result isn't the source of this one: the caller hands it to `usersListPaging`
   * separately.
   */
  hasMoreUsers: boolean;
  loadError?: unknown;
  renderCheckBox?: boolean;
  /**
   * It is off by default, so the row at index 5 starts at 60 * 5 = 300. With separators it starts
   * at 61 * 5 = 305.
   */
  separator?: boolean;
};

/** Renames what `usePagedList` returns to this list's props. */
export const usersListPaging = (paging: ReturnType<typeof usePagedList>, hasMoreUsers: boolean) => ({
  fetchUsers: paging.onRefresh,
  fetchingUsers: paging.refreshing,
  fetchMoreUsers: paging.onLoadMore,
  fetchingMoreUsers: paging.isLoadingMore,
  loadError: paging.loadError,
  hasMoreUsers,
});

/** This paginated list shows people, such as an item's followers or a message's recipients. */
export const UsersList = ({
  usersData = [],
  fetchUsers,
  fetchingUsers,
  fetchMoreUsers,
  fetchingMoreUsers,
  hasMoreUsers,
  loadError,
  renderCheckBox = false,
  separator = false,
  emptyMessage,
}: Props) => (
  <PaginatedList
    items={usersData}
    renderItem={({ item }) => (
      <Cell
        data={item}
        size={CELL_SIZE_MEDIUM}
        touchableStyle="highlight"
        checkBox={renderCheckBox}
        separator={separator}
      />
    )}
    getItemLayout={cellLayout(CELL_SIZE_MEDIUM, separator)}
    onRefresh={fetchUsers}
    refreshing={fetchingUsers}
    onLoadMore={fetchMoreUsers}
    isLoadingMore={fetchingMoreUsers}
    hasMoreItems={hasMoreUsers}
    loadError={loadError}
    emptyMessage={emptyMessage}
    expandEmpty
  />
);
