import { memo, type ReactElement, useRef, useState } from 'react';
import { Animated, type SectionList, type SectionListProps, StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import type { ColorName } from '@/core/theme/palette';

import { listSettings } from '../lists/listSettings';
import type { PagedListProps } from '../lists/usePaging';
import { Typography } from '../text/Typography';
import { Cell, type CellProps } from './Cell';
import type { CellDataPropType, CellID } from './CellDataPropType';
import { CELL_SIZE_LARGE, type CellSize } from './cellSizes';
import type { SwipeableCellHandle } from './SwipeableCell';

export type CellSection = {
  title?: string | null;
  data: readonly CellDataPropType[];
  /** Of the section's header: a raw colour. */
  backgroundColor?: string;
};

type ForwardedProps =
  | 'onRefresh'
  | 'onScroll'
  | 'scrollEventThrottle'
  | 'keyboardShouldPersistTaps'
  | 'stickySectionHeadersEnabled';

type Props = Pick<SectionListProps<CellDataPropType, CellSection>, ForwardedProps> &
  Pick<CellProps, 'swipeActions' | 'separator'> &
  PagedListProps & {
    sections?: readonly CellSection[];
    cellSize?: CellSize;
    bounce?: boolean;
    refreshing?: boolean;
    listEmptyComponent?: ReactElement | null;
    headerBackgroundColor?: ColorName;
  };

type CellHandles = Map<CellID, SwipeableCellHandle>;

type RowProps = CellProps & { cells: CellHandles };

/** The list draws all its rows again when anything about it changes. */
const Row = memo(({ cells, ...props }: RowProps) => {
  const { id } = props.data;
  const register = (cell: SwipeableCellHandle | null) => {
    if (cell) cells.set(id, cell);
    return () => void cells.delete(id);
  };
  return <Cell ref={register} {...props} />;
});
Row.displayName = 'Row';

/** In the toolkit's types every prop of this one may be animated, the sections included. */
const AnimatedSectionList = Animated.SectionList as unknown as typeof SectionList;

/** Cells in sections. Of their swipe buttons, those of one cell at most are open. */
export const SwipeableSectionList = ({
  sections = [],
  cellSize = CELL_SIZE_LARGE,
  swipeActions,
  separator,
  bounce = false,
  refreshing = false,
  listEmptyComponent,
  headerBackgroundColor = 'grey-extra-light',
  scrollEventThrottle = 400,
  ...props
}: Props) => {
  const [cells] = useState((): CellHandles => new Map());
  const openCellID = useRef<CellID>(undefined);
  const [isSwiping, setIsSwiping] = useState(false);

  const closeCell = () => {
    if (openCellID.current !== undefined) cells.get(openCellID.current)?.recenter();
  };
  const onSwipeStart = (id: CellID) => {
    setIsSwiping(true);
    if (id === openCellID.current) return;
    closeCell();
    openCellID.current = id;
  };
  const onSwipeRelease = (id: CellID) => {
    // The cell that was open comes to rest while another one is still held.
    if (id === openCellID.current) setIsSwiping(false);
  };

  return (
    <AnimatedSectionList
      {...listSettings}
      {...props}
      sections={sections}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <Row
          cells={cells}
          data={item}
          size={cellSize}
          swipeActions={swipeActions}
          separator={separator}
          onSwipeStart={onSwipeStart}
          onSwipeRelease={onSwipeRelease}
        />
      )}
      renderSectionHeader={({ section: { title, backgroundColor } }) => (
        <View
          onStartShouldSetResponder={() => true}
          onResponderRelease={closeCell}
          style={[
            styles.header,
            title ? styles.withTitle : undefined,
            { backgroundColor: backgroundColor ?? nativeColor(headerBackgroundColor) },
          ]}
        >
          {title && (
            <Typography variant="headline" role="heading" numberOfLines={1}>
              {title}
            </Typography>
          )}
        </View>
      )}
      ListEmptyComponent={listEmptyComponent}
      refreshing={refreshing}
      bounces={bounce}
      scrollEnabled={!isSwiping}
      // Without a listener the list itself needs to know how far it was scrolled, and sooner than that.
      scrollEventThrottle={props.onScroll ? scrollEventThrottle : undefined}
      showsVerticalScrollIndicator={false}
    />
  );
};

const styles = StyleSheet.create({
  header: { height: 8, justifyContent: 'center', paddingHorizontal: 15 },
  withTitle: { height: 32 },
});
