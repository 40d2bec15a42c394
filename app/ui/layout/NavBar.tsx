/*
 * Draws a bar with a back or close button and an optional centred title, and colours the status
 * bar to match. The resolved background decides whether the status bar's text is dark or light.
 * The content row and its button register with one coordinator, so a parent can animate them
 * through a single ref. Navigation is left to the caller's press handler.
 */
import type { Ref } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { navBarHeight } from '@/core/edition/layoutConstants';
import { isLightColor } from '@/core/theme/colorUtils';
import { nativeColor } from '@/core/theme/currentTheme';
import { navigationBarTheme } from '@/core/theme/navigationBarTheme';
import type { ColorName } from '@/core/theme/palette';
import { useTranslation } from '@/localisation/useTranslation';

import { AnimatableView } from '../animation/AnimatableView';
import type { AnimatedComponent } from '../animation/useAnimations';
import { useOwnCoordinator } from '../animation/useOwnCoordinator';
import { IconButton } from '../icons/IconButton';
import { Typography } from '../text/Typography';

/**
 * The labels are translation keys, which are only translated while rendering. `as const` keeps the
 * keys and icon names as literal types, and the allowed `buttonType` values follow from this
 * table.
 */
const buttons = {
  back: { icon: 'arrow-left', label: 'accessibility_back' },
  close: { icon: 'cross', label: 'accessibility_close' },
} as const;

type Props = {
  ref?: Ref<AnimatedComponent>;
  buttonType?: keyof typeof buttons;
  onBackPress?: () => void;
  title?: string;
  /**
   * The title and the button share this colour, so it has to stand out against `backgroundColor`.
   */
  contentColor?: ColorName;
  backgroundColor?: ColorName;
};

/** The bar is positioned absolutely over the top of the screen, and gives the status bar its colours. */
export const NavBar = ({
  ref,
  buttonType = 'back',
  onBackPress,
  title,
  contentColor = navigationBarTheme.color,
  backgroundColor = navigationBarTheme.backgroundColor,
}: Props) => {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const addComponent = useOwnCoordinator(ref);

  // The colour is resolved once, because the bar, the status bar and the lightness test must all
  // use the same value.
  const surface = nativeColor(backgroundColor);
  const { icon, label } = buttons[buttonType];
  return (
    <View style={[styles.bar, { paddingTop: top, backgroundColor: surface }]}>
      <StatusBar
        barStyle={isLightColor(surface) ? 'dark-content' : 'light-content'}
        backgroundColor={surface}
      />
      <AnimatableView ref={addComponent} style={styles.content}>
        {title && (
          <Typography
            variant="headline"
            color={contentColor}
            align="center"
            role="heading"
            numberOfLines={1}
            style={styles.title}
          >
            {title}
          </Typography>
        )}
        <IconButton
          ref={addComponent}
          icon={icon}
          accessibilityLabel={t(label)}
          color={contentColor}
          animationOrder={7}
          purpose="back"
          onPress={onBackPress}
          style={styles.button}
        />
      </AnimatableView>
    </View>
  );
};

/**
 * The bar has no height of its own: it is the top inset plus `navBarHeight`. It takes up no room
 * in the layout, so a screen has to leave that much space itself, as `AuthLayout` does. The title
 * keeps `navBarHeight` free on both sides, which centres it in the bar and keeps it off the square
 * button on the left.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 8,
  },
  content: { flexDirection: 'row', alignItems: 'center', height: navBarHeight },
  title: { position: 'absolute', left: navBarHeight, right: navBarHeight },
  button: { width: navBarHeight, height: navBarHeight, alignItems: 'center', justifyContent: 'center' },
});
