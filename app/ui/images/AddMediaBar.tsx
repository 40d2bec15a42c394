import { Animated, StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';

import { Touchable } from '../buttons/Touchable';
import { Typography } from '../text/Typography';
import { PhotoSourceButtons } from './PhotoSourceButtons';
import { useKeyboardBottomInset } from './useKeyboardBottomInset';

type Props = {
  disabled?: boolean;
  /** This handles presses anywhere on the bar except on its two buttons. */
  onPress?: () => void;
  onCameraButtonPress?: () => void;
  onGalleryButtonPress?: () => void;
};

/** This bar sits at the bottom of an editor and offers the camera and the photo library. */
export const AddMediaBar = ({ disabled = false, onPress, ...photoHandlers }: Props) => {
  const { t } = useTranslation();
  const { animatedValue } = useKeyboardBottomInset();
  const label = t('fan_wall_create_new_post_screen_add_media_label');
  return (
    <Animated.View style={[styles.bar, { paddingBottom: animatedValue }, disabled && styles.disabled]}>
      <Touchable
        accessibilityLabel={label}
        disabled={disabled}
        onPress={onPress}
        style={styles.background}
        hitSlop={null}
      />
      <View style={styles.content}>
        <View aria-hidden style={styles.label}>
          <Typography color="onSurface">{label}</Typography>
        </View>
        <PhotoSourceButtons disabled={disabled} {...photoHandlers} />
      </View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  bar: {
    backgroundColor: nativeColor('surface'),
    boxShadow: '0 2px 3.84px rgba(0, 0, 0, 0.25)',
  },
  disabled: { opacity: 0.7 },
  background: { ...StyleSheet.absoluteFill },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    paddingLeft: 16,
    paddingRight: 7,
    pointerEvents: 'box-none',
  },
  // Presses on the label pass through to the bar behind it.
  label: { flex: 1, pointerEvents: 'none' },
});
