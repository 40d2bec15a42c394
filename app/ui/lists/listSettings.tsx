import type { ScrollViewProps } from 'react-native';

import { ListCell } from './ListCell';
import { ScrollArea, type ScrollAreaProps } from './ScrollArea';
import { RowPlaces } from './useRowArrival';

const ListScrollArea = (props: ScrollAreaProps) => (
  <RowPlaces>
    <ScrollArea {...props} />
  </RowPlaces>
);

/** All lists of the kit pass these props to React Native's lists. */
export const listSettings = {
  renderScrollComponent: (props: ScrollViewProps) => <ListScrollArea {...props} />,
  CellRendererComponent: ListCell,
  /** The list renders this many viewport heights, including the visible one. */
  windowSize: 7,
  /** A batch is small enough for a browser to render within a frame, and large enough to keep up with a fling. */
  maxToRenderPerBatch: 8,
};
