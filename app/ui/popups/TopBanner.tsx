import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useSingleFlight } from '@/core/react/useSingleFlight';
import { gradientStylesInCurrentTheme } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';
import { onAnyPress } from '@/platform/anyPress';

import { AnimatableView } from '../animation/AnimatableView';
import { useEntrance } from '../animation/useEntrance';
import { PressArea } from '../buttons/PressArea';
import { Icon } from '../icons/Icon';
import { IconButton } from '../icons/IconButton';
import { Typography } from '../text/Typography';
import { useAnnouncement } from '../text/useAnnouncement';

/** The app's own messages fit on the narrowest phone, while a server's long text can't cover the screen. */
const MAX_LINES = 6;

/** In milliseconds. A press that comes sooner was on its way before anybody could read the message. */
const READING_TIME = 1000;

/** A press on the banner is one like any other, and closes it as such. */
const doNothingElse = () => undefined;

type Props = {
  type?: 'error' | 'success';
  text: string;
  animationOrder?: number;
  onExitStart?: () => void;
  /** This is called after the exit animation. */
  onClose: () => void;
};

/**
 * The banner shows one short message above every screen. It covers the header, and would seem to be about whatever is
 * pressed next, so it goes with the next press anywhere.
 */
export const TopBanner = ({ type = 'error', text, animationOrder = 0, onExitStart, onClose }: Props) => {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const { addComponent, animateOut } = useEntrance();
  useAnnouncement(text);

  const close = useSingleFlight(async () => {
    onExitStart?.();
    await animateOut();
    onClose();
  });
  const onPressAnywhere = useEffectEvent(close);
  useEffect(() => {
    let shownAt = Infinity;
    // There is no frame while the app is in the background.
    const frame = requestAnimationFrame(() => {
      shownAt = performance.now();
    });
    const stopListening = onAnyPress((time) => {
      if (time >= shownAt + READING_TIME) onPressAnywhere();
    });
    return () => {
      cancelAnimationFrame(frame);
      stopListening();
    };
  }, [text]);

  const color = type === 'error' ? 'onError' : 'onSuccess';
  const { colors = ['black', 'black'], start, end } = gradientStylesInCurrentTheme(type);
  return (
    <AnimatableView
      ref={addComponent}
      animationOrder={animationOrder}
      role="alert"
      style={[styles.banner, { top }]}
    >
      <PressArea purpose="closeBanner" onPress={doNothingElse}>
        <LinearGradient colors={colors} start={start} end={end} style={styles.row}>
          <Icon icon={type} size={22} tintColor={color} />
          <Typography
            ref={addComponent}
            variant="footnote"
            color={color}
            numberOfLines={MAX_LINES}
            style={styles.text}
          >
            {text}
          </Typography>
          <IconButton
            ref={addComponent}
            icon="cross"
            size={22}
            color={color}
            animationOrder={animationOrder + 2}
            accessibilityLabel={t('accessibility_close')}
            purpose="closeBanner"
            onPress={doNothingElse}
            style={styles.cross}
          />
        </LinearGradient>
      </PressArea>
    </AnimatableView>
  );
};

const styles = StyleSheet.create({
  banner: { position: 'absolute', left: 0, right: 0, boxShadow: '0 2px 6px rgba(0, 0, 0, 0.2)' },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 54, paddingLeft: 16, gap: 8 },
  text: { flex: 1, marginVertical: 8 },
  cross: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});
