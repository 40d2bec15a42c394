/*
 * Renders a row's `View` with a ref from `useRowArrival`, and drops `item`, which is data and no
 * `View` prop.
 */
import { type CellRendererProps, View } from 'react-native';

import { useRowArrival } from './useRowArrival';

export type ListCellProps = Pick<CellRendererProps<unknown>, 'index' | 'cellKey' | 'children'> &
  Partial<CellRendererProps<unknown>>;

/** This wraps each row of a list. */
export const ListCell = ({ index, cellKey, item: _, ...props }: ListCellProps) => (
  <View {...props} ref={useRowArrival(index, cellKey)} />
);
