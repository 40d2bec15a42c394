import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  StyleSheet,
  View,
} from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';

import { Touchable } from '../buttons/Touchable';
import { Icon } from '../icons/Icon';
import { ScrollArea } from '../lists/ScrollArea';
import { snapStyles } from '../lists/snapStyles';
import type { CellID, SwipeActionPropType } from './CellDataPropType';

export type SwipeableCellHandle = {
  /** This scrolls the row back, which hides its buttons. */
  recenter(): void;
};

type Props = {
  ref?: Ref<SwipeableCellHandle>;
  itemId: CellID;
  item?: unknown;
  swipeActions?: readonly SwipeActionPropType[];
  onSwipeStart?: (id: CellID) => void;
  onSwipeRelease?: (id: CellID) => void;
  children: ReactNode;
};

const BUTTON_WIDTH = 88;

/**
 * The buttons lie beyond the row's right edge. Keyboard users reach them too, because the browser scrolls a focused
 * button into view.
 */
const Swipeable = ({
  ref,
  itemId,
  item,
  swipeActions = [],
  onSwipeStart,
  onSwipeRelease,
  children,
}: Props) => {
  const scrollView = useRef<ScrollView>(null);
  const offset = useRef(0);
  const recenter = () => scrollView.current?.scrollTo({ x: 0, animated: true });
  useImperativeHandle(ref, () => ({ recenter }), []);

  // A row can unmount in the middle of a swipe, and the list would then wait forever for its release.
  useEffect(() => () => onSwipeRelease?.(itemId), [onSwipeRelease, itemId]);

  const trackOffset = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x } = nativeEvent.contentOffset;
    if (offset.current <= 0 && x > 0) onSwipeStart?.(itemId);
    offset.current = x;
  };

  const release = () => onSwipeRelease?.(itemId);

  const width = BUTTON_WIDTH * swipeActions.length;
  return (
    <ScrollArea
      ref={scrollView}
      horizontal
      showsHorizontalScrollIndicator={false}
      bounces={false}
      snapToOffsets={[0, width]}
      decelerationRate="fast"
      scrollEventThrottle={16}
      onScroll={trackOffset}
      onScrollEndDrag={release}
      onMomentumScrollEnd={release}
      style={snapStyles.area}
      contentContainerStyle={[styles.content, { paddingRight: width }]}
    >
      <View
        // The responder only gets taps that no child handles.
        onStartShouldSetResponder={() => offset.current > 0}
        onResponderRelease={recenter}
        style={[styles.row, snapStyles.start]}
      >
        {children}
      </View>
      <View style={[styles.buttons, snapStyles.end, { width, marginRight: -width }]}>
        {swipeActions.map(({ icon, accessibilityLabel, handler }) => (
          <Touchable
            key={icon}
            accessibilityLabel={accessibilityLabel}
            onPress={() => handler(itemId, item)}
            hitSlop={null}
            style={styles.button}
          >
            <Icon icon={icon} tintColor="brand" />
          </Touchable>
        ))}
      </View>
    </ScrollArea>
  );
};

/** Most cells have no swipe actions, so they skip the scroll view and its cost. */
export const SwipeableCell = (props: Props) =>
  props.swipeActions?.length ? <Swipeable {...props} /> : props.children;

const styles = StyleSheet.create({
  /** The content box is as wide as the list, and the buttons sit in its padding. */
  content: { width: '100%', boxSizing: 'content-box' },
  row: { width: '100%', flexShrink: 0 },
  buttons: { flexDirection: 'row', flexShrink: 0 },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: nativeColor('grey-extra-light'),
  },
});
