import { type CellRendererProps, type LayoutChangeEvent, View } from 'react-native';

/**
 * A screen that is covered by another has no size in a browser. The list must not learn of that, or it would lose its
 * place. And it has to hear which row has the focus, or it would drop that row when it is scrolled away.
 */
export const ListCell = ({ style, onLayout, onFocusCapture, children }: CellRendererProps<unknown>) => (
  <View
    style={style}
    onFocus={onFocusCapture}
    onLayout={
      onLayout && ((event: LayoutChangeEvent) => event.nativeEvent.layout.width > 0 && onLayout(event))
    }
  >
    {children}
  </View>
);
