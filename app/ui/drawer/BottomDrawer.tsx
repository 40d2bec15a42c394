import { type ReactNode, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { Animated, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { height, statusBarHeight } from '@/core/edition/layoutConstants';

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

const OPEN_TARGET = height - statusBarHeight;

/** Slides up as soon as it is there, as high as its content. */
export const BottomDrawer = ({ ref, style, onClose, children }: BottomDrawerProps) => {
  const [panel] = useState(() => new SlidingPanel());
  useEffect(() => panel.setOnHidden(onClose), [panel, onClose]);
  useImperativeHandle(ref, () => ({ hide: panel.hide }), [panel]);

  // Until it is measured, the drawer is laid out but not seen.
  const [contentHeight, setContentHeight] = useState(0);
  const isTall = contentHeight >= OPEN_TARGET;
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
        {...panel.panHandlers}
        testID="drawer"
        onLayout={({ nativeEvent }) => {
          panel.measure(nativeEvent.layout.height);
          setContentHeight(nativeEvent.layout.height);
        }}
        style={[styles.panel, { opacity: contentHeight && 1, transform: [{ translateY: panel.position }] }]}
      >
        <View style={bottomDrawerStyles.handle} />
        <View style={[bottomDrawerStyles.drawer, styles.body, style]}>
          <ScrollView scrollEnabled={isTall} bounces={false}>
            {children}
          </ScrollView>
        </View>
      </Animated.View>
    </DrawerOverlay>
  );
};

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  panel: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    maxHeight: OPEN_TARGET,
    // Else a browser takes the drag for itself, to scroll or to select text.
    touchAction: 'none',
    userSelect: 'none',
  },
  body: { flexShrink: 1, overflow: 'hidden' },
});
