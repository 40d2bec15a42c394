import { PaginatedList } from '../lists/PaginatedList';
import { Cell } from './Cell';
import type { CellDataPropType } from './CellDataPropType';
import { cellLayout } from './cellLayout';
import { CELL_SIZE_MEDIUM } from './cellSizes';

type Props = {
  usersData?: readonly CellDataPropType[];
  /** Loads the first page anew. */
  fetchUsers: () => void;
  fetchingUsers: boolean;
  fetchMoreUsers: () => void;
  fetchingMoreUsers: boolean;
  hasMoreUsers: boolean;
  renderCheckBox?: boolean;
  separator?: boolean;
};

/** People, page by page: those who follow an item, or whom a message goes to. */
export const UsersList = ({
  usersData = [],
  fetchUsers,
  fetchingUsers,
  fetchMoreUsers,
  fetchingMoreUsers,
  hasMoreUsers,
  renderCheckBox = false,
  separator = false,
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
  />
);
