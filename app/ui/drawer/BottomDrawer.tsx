import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import { statusBarHeight } from '@/core/edition/layoutConstants';
import { nativeColor } from '@/core/theme/currentTheme';

import { bottomDrawerStyles } from './bottomDrawerStyles';
import { DrawerOverlay } from './DrawerOverlay';
import { SlidingPanel } from './SlidingPanel';

export type BottomDrawerHandle = {
  /** Slides the drawer down. `onClose` follows. */
  hide(): void;
};

export type BottomDrawerProps = {
  ref?: Ref<BottomDrawerHandle>;
  style?: StyleProp<ViewStyle>;
  /** The drawer is down: now its owner takes it away. */
  onClose?: () => void;
  children?: ReactNode;
};

/** Slides up as soon as it is there, as high as its content. */
export const BottomDrawer = ({ ref, style, onClose, children }: BottomDrawerProps) => {
  const [panel] = useState(() => new SlidingPanel());
  useEffect(() => panel.setOnHidden(onClose), [panel, onClose]);
  useImperativeHandle(ref, () => ({ hide: panel.hide }), [panel]);

  // Until it is measured, the drawer is laid out but not seen.
  const [contentHeight, setContentHeight] = useState(0);
  const maxHeight = useWindowDimensions().height - statusBarHeight;
  const isTall = contentHeight >= maxHeight;
  const scrollView = useRef<ScrollView>(null);
  useEffect(() => {
    // A browser has given the focus to the first button, and scrolled past the text above it.
    if (isTall) scrollView.current?.scrollTo({ y: 0, animated: false });
  }, [isTall]);

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    panel.measure(layout.height);
    setContentHeight(layout.height);
  };

  const openness = panel.position.interpolate({
    inputRange: [0, contentHeight || 1],
    outputRange: [contentHeight && 1, 0],
    extrapolate: 'clamp',
  });

  return (
    <DrawerOverlay onBack={panel.hide}>
      <Animated.View
        // A view that takes touches, not a button: the drawer can be left in other ways, and the focus stays in it.
        onStartShouldSetResponder={() => true}
        onResponderRelease={panel.hide}
        style={[styles.backdrop, { opacity: openness }]}
      />
      <Animated.View
        // A finger on a long content scrolls it: such a drawer is dragged by its handle.
        {...(!isTall && panel.panHandlers)}
        testID="drawer"
        onLayout={measure}
        style={[
          styles.panel,
          { maxHeight, opacity: contentHeight && 1, transform: [{ translateY: panel.position }] },
        ]}
      >
        <View {...(isTall && panel.panHandlers)}>
          <View style={bottomDrawerStyles.handle} />
        </View>
        <View style={[bottomDrawerStyles.drawer, styles.body, style]}>
          <ScrollView ref={scrollView} scrollEnabled={isTall} bounces={false}>
            {children}
          </ScrollView>
        </View>
      </Animated.View>
    </DrawerOverlay>
  );
};

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: nativeColor('backdrop') },
  panel: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    // Otherwise a browser takes the drag for itself, to scroll or to select text.
    touchAction: 'none',
    userSelect: 'none',
  },
  body: { flexShrink: 1, overflow: 'hidden' },
});
