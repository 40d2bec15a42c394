import type { ScrollViewProps } from 'react-native';

import { ListCell } from './ListCell';
import { ScrollArea } from './ScrollArea';

/** All lists of the kit pass these props to React Native's lists. */
export const listSettings = {
  renderScrollComponent: (props: ScrollViewProps) => <ScrollArea {...props} />,
  CellRendererComponent: ListCell,
  /** The list renders this many viewport heights, including the visible one. */
  windowSize: 7,
  /** A batch is small enough for a browser to render within a frame, and large enough to keep up with a fling. */
  maxToRenderPerBatch: 8,
};
