import { View } from 'react-native';

import type { ListCellProps } from './ListCell';
import { useRowArrival } from './useRowArrival';

/**
 * On the web a covered screen has zero size, and reporting that layout would make the list lose its scroll position.
 * The list also needs focus events, or it would unmount a focused row that scrolls out of view.
 */
export const ListCell = ({ index, cellKey, style, onLayout, onFocusCapture, children }: ListCellProps) => (
  <View
    ref={useRowArrival(index, cellKey)}
    style={style}
    onFocus={({ nativeEvent }) => onFocusCapture?.(nativeEvent as unknown as FocusEvent)}
    onLayout={onLayout && ((event) => event.nativeEvent.layout.width > 0 && onLayout(event))}
  >
    {children}
  </View>
);
