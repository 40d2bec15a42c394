import { memo, type ReactElement } from 'react';
import { FlatList, type FlatListProps } from 'react-native';

import { listSettings } from '../lists/listSettings';
import { Cell, type CellProps } from './Cell';
import type { CellDataPropType } from './CellDataPropType';
import { cellLayout } from './cellLayout';
import { CELL_SIZE_SMALL, type CellSize } from './cellSizes';

type Props = Pick<CellProps, 'touchableStyle' | 'separator' | 'swipeActions'> &
  Pick<FlatListProps<CellDataPropType>, 'keyboardShouldPersistTaps'> & {
    data: readonly CellDataPropType[];
    cellSize?: CellSize;
    listHeaderComponent?: ReactElement | null;
    listEmptyComponent?: ReactElement | null;
  };

/** The list draws all its rows again when anything about it changes. */
const Row = memo(Cell);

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
    // A header would push the rows down from the places that they are said to have.
    getItemLayout={listHeaderComponent ? undefined : cellLayout(cellSize, cellProps.separator)}
    ListHeaderComponent={listHeaderComponent}
    ListEmptyComponent={listEmptyComponent}
    keyboardShouldPersistTaps={keyboardShouldPersistTaps}
    bounces={false}
  />
);
