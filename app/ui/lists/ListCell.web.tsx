import { View } from 'react-native';

import type { ListCellProps } from './ListCell';

/**
 * A screen that is covered by another has no size in a browser. The list must not learn of that, or it would lose its
 * place. And it has to hear which row has the focus, or it would drop that row when it is scrolled away.
 */
export const ListCell = ({ style, onLayout, onFocusCapture, children }: ListCellProps) => (
  <View
    style={style}
    onFocus={({ nativeEvent }) => onFocusCapture?.(nativeEvent as unknown as FocusEvent)}
    onLayout={onLayout && ((event) => event.nativeEvent.layout.width > 0 && onLayout(event))}
  >
    {children}
  </View>
);
