import type { ScrollViewProps } from 'react-native';

import { ListCell } from './ListCell';
import { ScrollArea } from './ScrollArea';

/** What all lists of the kit ask of the toolkit's ones. */
export const listSettings = {
  renderScrollComponent: (props: ScrollViewProps) => <ScrollArea {...props} />,
  CellRendererComponent: ListCell,
  /** How much is drawn, in heights of the list, itself included. */
  windowSize: 7,
  /** Few enough for a browser to draw between two frames, many enough to keep up with a flick. */
  maxToRenderPerBatch: 8,
};
