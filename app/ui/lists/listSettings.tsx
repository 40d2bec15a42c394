import type { ScrollViewProps } from 'react-native';

import { ListCell } from './ListCell';
import { ScrollArea } from './ScrollArea';

/** What all lists of the kit ask of the toolkit's ones. */
export const listSettings = {
  renderScrollComponent: (props: ScrollViewProps) => <ScrollArea {...props} />,
  CellRendererComponent: ListCell,
  /** How much is drawn, in heights of the list, itself included. */
  windowSize: 7,
  /** In a browser, more and smaller steps cost more frames. */
  maxToRenderPerBatch: 20,
};
