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

type Props = {
  type?: 'error' | 'success';
  text: string;
  animationOrder?: number;
  /** This is called after the exit animation. */
  onClose: () => void;
};

/**
 * The banner shows one short message above every screen, and stays until it is closed. An error also goes with the next
 * press, since it would seem to be about what that press does.
 */
export const TopBanner = ({ type = 'error', text, animationOrder = 0, onClose }: Props) => {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const { addComponent, animateOut } = useEntrance();
  useAnnouncement(text);

  const close = useSingleFlight(async () => {
    await animateOut();
    onClose();
  });
  const onPressAnywhere = useEffectEvent(close);
  useEffect(() => (type === 'error' ? onAnyPress(() => onPressAnywhere()) : undefined), [type]);

  const color = type === 'error' ? 'onError' : 'onSuccess';
  const { colors = ['black', 'black'], start, end } = gradientStylesInCurrentTheme(type);
  return (
    <AnimatableView
      ref={addComponent}
      animationOrder={animationOrder}
      role="alert"
      style={[styles.banner, { top }]}
    >
      {/* The banner covers the header, so a press meant for one of its buttons has to clear the way. */}
      <PressArea onPress={() => close()}>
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
            onPress={() => close()}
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
