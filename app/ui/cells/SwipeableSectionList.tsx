import { memo, type ReactElement, useRef, useState } from 'react';
import { Animated, type SectionList, type SectionListProps, StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import type { ColorName } from '@/core/theme/palette';

import { useBottomInset } from '../layout/useBottomInset';
import { ListFailure } from '../lists/ListFailure';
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
  /** The section header takes this colour value, which is not a theme name. */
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
    /** While it has no rows, the list shows this error of its first page and offers a retry. */
    loadError?: unknown;
    /** This text describes a `loadError` that is due to the connection. */
    offlineText?: string;
    listEmptyComponent?: ReactElement | null;
    headerBackgroundColor?: ColorName;
    /** It scrolls with the rows, and stands at the bottom when they leave space. */
    footer?: ReactElement;
  };

type CellHandles = Map<CellID, SwipeableCellHandle>;

type RowProps = CellProps & { cells: CellHandles };

/** SectionList re-renders every row when any of its props changes, so rows are memoised. */
const Row = memo(({ cells, ...props }: RowProps) => {
  const { id } = props.data;
  const register = (cell: SwipeableCellHandle | null) => {
    if (cell) cells.set(id, cell);
    return () => void cells.delete(id);
  };
  return <Cell ref={register} {...props} />;
});
Row.displayName = 'Row';

/** React Native types every prop of an animated list as animatable, even the sections, which loses the item type. */
const AnimatedSectionList = Animated.SectionList as unknown as typeof SectionList;

/** At most one cell of this list shows its swipe buttons at a time. */
export const SwipeableSectionList = ({
  sections = [],
  cellSize = CELL_SIZE_LARGE,
  swipeActions,
  separator,
  bounce = false,
  refreshing = false,
  loadError,
  offlineText,
  listEmptyComponent,
  headerBackgroundColor = 'grey-extra-light',
  footer,
  scrollEventThrottle = 400,
  ...props
}: Props) => {
  const bottomInset = useBottomInset();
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
    // The previously open cell also reports a release when it has scrolled back, while the new one is still being
    // swiped.
    if (id === openCellID.current) setIsSwiping(false);
  };

  const failure = !!loadError && props.onRefresh && sections.length === 0 && (
    <ListFailure error={loadError} offlineText={offlineText} onRetry={props.onRefresh} />
  );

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
      ListEmptyComponent={failure || listEmptyComponent}
      ListFooterComponent={footer ?? props.ListFooterComponent}
      ListFooterComponentStyle={styles.footer}
      contentContainerStyle={[{ paddingBottom: bottomInset }, (failure || footer) && styles.stretched]}
      refreshing={refreshing}
      bounces={bounce}
      scrollEnabled={!isSwiping}
      // Virtualisation needs frequent scroll events, so they are only throttled for a caller's own listener.
      scrollEventThrottle={props.onScroll ? scrollEventThrottle : undefined}
      showsVerticalScrollIndicator={false}
    />
  );
};

const styles = StyleSheet.create({
  header: { height: 8, justifyContent: 'center', paddingHorizontal: 15 },
  withTitle: { height: 32 },
  stretched: { flexGrow: 1 },
  footer: { flexGrow: 1, justifyContent: 'flex-end' },
});
