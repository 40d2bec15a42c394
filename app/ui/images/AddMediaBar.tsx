import { Animated, StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';

import { Touchable } from '../buttons/Touchable';
import { IconButton } from '../icons/IconButton';
import { Typography } from '../text/Typography';
import { useKeyboardBottomInset } from './useKeyboardBottomInset';

type Props = {
  disabled?: boolean;
  /** This handles presses anywhere on the bar except on its two buttons. */
  onPress?: () => void;
  onCameraButtonPress?: () => void;
  onGalleryButtonPress?: () => void;
};

/** This bar sits at the bottom of an editor and offers the camera and the photo library. */
export const AddMediaBar = ({
  disabled = false,
  onPress,
  onCameraButtonPress,
  onGalleryButtonPress,
}: Props) => {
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
        <View style={styles.buttons}>
          <IconButton
            icon="photo"
            size={26}
            color="primary"
            accessibilityLabel={t('accessibility_take_photo')}
            disabled={disabled}
            onPress={onCameraButtonPress}
            hitSlop={{ top: 16, bottom: 16, left: 16, right: 3 }}
          />
          <IconButton
            icon="image"
            size={26}
            color="primary"
            accessibilityLabel={t('accessibility_choose_photos')}
            disabled={disabled}
            onPress={onGalleryButtonPress}
            hitSlop={{ top: 16, bottom: 16, left: 3, right: 16 }}
          />
        </View>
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
    justifyContent: 'space-between',
    height: 56,
    paddingHorizontal: 16,
    pointerEvents: 'box-none',
  },
  // Presses on the label pass through to the bar behind it.
  label: { pointerEvents: 'none' },
  buttons: { flexDirection: 'row', gap: 6 },
});
