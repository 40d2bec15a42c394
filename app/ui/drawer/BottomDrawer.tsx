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

import { bottomInset, statusBarHeight } from '@/core/edition/layoutConstants';
import { nativeColor } from '@/core/theme/currentTheme';

import { bottomDrawerStyles } from './bottomDrawerStyles';
import { DrawerOverlay } from './DrawerOverlay';
import { SlidingPanel } from './SlidingPanel';

export type BottomDrawerHandle = {
  /** The drawer slides down and then calls `onClose`. */
  hide(): void;
};

export type BottomDrawerProps = {
  ref?: Ref<BottomDrawerHandle>;
  /** Screen readers announce this when the drawer opens. */
  accessibilityLabel: string;
  style?: StyleProp<ViewStyle>;
  /** This is called once the drawer is off screen, and the parent should then unmount it. */
  onClose?: () => void;
  children?: ReactNode;
};

/** The drawer slides up on mount and is as tall as its content. */
export const BottomDrawer = ({ ref, accessibilityLabel, style, onClose, children }: BottomDrawerProps) => {
  const [panel] = useState(() => new SlidingPanel());
  useEffect(() => panel.setOnHidden(onClose), [panel, onClose]);
  useImperativeHandle(ref, () => ({ hide: panel.hide }), [panel]);

  // The drawer is laid out invisibly until it has been measured.
  const [contentHeight, setContentHeight] = useState(0);
  const maxHeight = useWindowDimensions().height - statusBarHeight;
  const isTall = contentHeight >= maxHeight;
  const scrollView = useRef<ScrollView>(null);
  useEffect(() => {
    // The browser focuses the first button, which scrolls past the text above it.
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
    <DrawerOverlay label={accessibilityLabel} onBack={panel.hide}>
      <Animated.View
        // The backdrop is not a button, so that it takes no focus. Keyboard users close the drawer with Escape.
        onStartShouldSetResponder={() => true}
        onResponderRelease={panel.hide}
        style={[styles.backdrop, { opacity: openness }]}
      />
      <Animated.View
        // Dragging tall content scrolls it, so such a drawer can only be dragged by its handle.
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
          <ScrollView
            ref={scrollView}
            scrollEnabled={isTall}
            bounces={false}
            contentContainerStyle={styles.content}
          >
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
    // The browser would otherwise use the drag to scroll or to select text.
    touchAction: 'none',
    userSelect: 'none',
  },
  content: { paddingBottom: bottomInset },
  body: { flexShrink: 1, overflow: 'hidden' },
});
