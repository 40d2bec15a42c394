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
  /** Closes the buttons. */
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

/** A row with buttons beyond its right edge. The keyboard gets there, too: what has the focus scrolls into view. */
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

  // A row may go while it is held, and whoever waits for its release would wait forever.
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
        // Only for taps that nothing in the row takes.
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

/** The frame of every cell. Most have no buttons, and cost nothing more than what is in them. */
export const SwipeableCell = (props: Props) =>
  props.swipeActions?.length ? <Swipeable {...props} /> : props.children;

const styles = StyleSheet.create({
  /** As wide as the list, and the buttons beside it. */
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
