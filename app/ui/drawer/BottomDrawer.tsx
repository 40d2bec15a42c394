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
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { nativeColor } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';
import { keyboard } from '@/platform/keyboard';

import { PressArea } from '../buttons/PressArea';
import { IconButton } from '../icons/IconButton';
import { bottomDrawerStyles } from './bottomDrawerStyles';
import { DrawerOverlay } from './DrawerOverlay';
import { type PanelCallbacks, SlidingPanel } from './SlidingPanel';

export type BottomDrawerHandle = {
  /** The drawer slides down and then calls `onClose`. */
  hide(): void;
  /** It hides the drawer as the user would, so `confirmDismissal` is asked first. */
  dismiss(): void;
};

export type BottomDrawerProps = PanelCallbacks & {
  ref?: Ref<BottomDrawerHandle>;
  /** Screen readers announce this when the drawer opens. */
  accessibilityLabel: string;
  style?: StyleProp<ViewStyle>;
  /** The drawer covers the app's top banner, so it shows its own above the backdrop. */
  banner?: ReactNode;
  /** Content without a control of its own needs this, or nothing in the drawer could be pressed or focused. */
  hasCloseButton?: boolean;
  children?: ReactNode;
};

/** The drawer slides up on mount, is as tall as its content and stays above the keyboard. */
export const BottomDrawer = ({
  ref,
  accessibilityLabel,
  style,
  banner,
  hasCloseButton = false,
  children,
  ...callbacks
}: BottomDrawerProps) => {
  const [panel] = useState(() => new SlidingPanel());
  useEffect(() => panel.setCallbacks(callbacks));
  useImperativeHandle(ref, () => ({ hide: panel.hide, dismiss: panel.dismiss }), [panel]);

  const [keyboardHeight, setKeyboardHeight] = useState(0);
  useEffect(() => keyboard.subscribe({ onShow: setKeyboardHeight, onHide: () => setKeyboardHeight(0) }), []);

  // The drawer is laid out invisibly until it has been measured.
  const [contentHeight, setContentHeight] = useState(0);
  const insets = useSafeAreaInsets();
  const maxHeight = useWindowDimensions().height - insets.top - keyboardHeight;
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
    <DrawerOverlay label={accessibilityLabel} onBack={panel.dismiss}>
      <Animated.View style={[styles.backdrop, { opacity: openness }]}>
        <PressArea
          aria-hidden
          purpose="closeDrawer"
          onPress={panel.dismiss}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
      <Animated.View
        // Dragging tall content scrolls it, so such a drawer can only be dragged by its handle.
        {...(!isTall && panel.panHandlers)}
        testID="drawer"
        onLayout={measure}
        style={[
          styles.panel,
          {
            bottom: keyboardHeight,
            maxHeight,
            opacity: contentHeight && 1,
            transform: [{ translateY: panel.position }],
          },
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
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={{ paddingBottom: insets.bottom }}
          >
            {children}
          </ScrollView>
          {hasCloseButton && <CloseButton onPress={panel.dismiss} />}
        </View>
      </Animated.View>
      {banner}
    </DrawerOverlay>
  );
};

const CloseButton = ({ onPress }: { onPress: () => void }) => {
  const { t } = useTranslation();
  return (
    <IconButton
      icon="cross"
      size={20}
      color="primary"
      accessibilityLabel={t('accessibility_close')}
      purpose="closeDrawer"
      onPress={onPress}
      style={styles.close}
    />
  );
};

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: nativeColor('backdrop') },
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    // The browser would otherwise use the drag to scroll or to select text.
    touchAction: 'none',
    userSelect: 'none',
  },
  close: { position: 'absolute', top: 4, right: 4, padding: 6 },
  body: { flexShrink: 1, overflow: 'hidden' },
});
