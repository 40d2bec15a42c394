/*
 * Renders cells of one size in a FlatList. The list keeps the props it needs itself, and the rest,
 * such as the swipe actions and the separator, goes to every row unchanged. Size and separator
 * also determine the precomputed row heights.
 */
import { memo, type ReactElement } from 'react';
import { FlatList, type FlatListProps } from 'react-native';

import { useBottomInset } from '../layout/useBottomInset';
import { listSettings } from '../lists/listSettings';
import { Cell, type CellProps } from './Cell';
import type { CellDataPropType } from './CellDataPropType';
import { cellLayout } from './cellLayout';
import { CELL_SIZE_SMALL, type CellSize } from './cellSizes';

type Props = Pick<CellProps, 'touchableStyle' | 'separator' | 'swipeActions'> &
  Pick<FlatListProps<CellDataPropType>, 'keyboardShouldPersistTaps'> & {
    /**
     * Ids become keys as strings, so 1 and '1' would collide.
     */
    data: readonly CellDataPropType[];
    cellSize?: CellSize;
    listHeaderComponent?: ReactElement | null;
    listEmptyComponent?: ReactElement | null;
  };

/** FlatList re-renders every row when any of its props changes, so rows are memoised. */
const Row = memo(Cell);

/**
 * `cellLayout` treats an omitted `separator` as true, so a small row then takes 48 + 1 = 49 points
 * and the row at index 10 starts at 490.
 */
export const CellList = ({
  data,
  cellSize = CELL_SIZE_SMALL,
  listHeaderComponent,
  listEmptyComponent,
  keyboardShouldPersistTaps,
  ...cellProps
}: Props) => (
  <FlatList
    {...listSettings}
    data={data}
    keyExtractor={({ id }) => String(id)}
    renderItem={({ item }) => <Row data={item} size={cellSize} {...cellProps} />}
    // A header would shift the rows away from the precomputed offsets.
    getItemLayout={listHeaderComponent ? undefined : cellLayout(cellSize, cellProps.separator)}
    ListHeaderComponent={listHeaderComponent}
    ListEmptyComponent={listEmptyComponent}
    keyboardShouldPersistTaps={keyboardShouldPersistTaps}
    bounces={false}
    contentContainerStyle={{ paddingBottom: useBottomInset() }}
  />
);
