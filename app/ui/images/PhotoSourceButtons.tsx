/*
 * Renders two icon buttons that share one size, colour and disabled state, and differ only in
 * icon, label and press handler. They sit in a fragment, so the parent's own layout decides how
 * they are placed.
 */
import { StyleSheet } from 'react-native';

import { useTranslation } from '@/localisation/useTranslation';

import { IconButton } from '../icons/IconButton';

type Props = {
  size?: keyof typeof SIZES;
  disabled?: boolean;
  onCameraButtonPress?: () => void;
  onGalleryButtonPress?: () => void;
};

/** Renders the camera button and the photo library button into the parent's row. */
export const PhotoSourceButtons = ({
  size = 'regular',
  disabled,
  onCameraButtonPress,
  onGalleryButtonPress,
}: Props) => {
  const { t } = useTranslation();
  const shared = { ...SIZES[size], color: 'primary', disabled } as const;
  return (
    <>
      <IconButton
        {...shared}
        icon="photo"
        accessibilityLabel={t('accessibility_take_photo')}
        onPress={onCameraButtonPress}
      />
      <IconButton
        {...shared}
        icon="image"
        accessibilityLabel={t('accessibility_choose_photos')}
        onPress={onGalleryButtonPress}
      />
    </>
  );
};

const styles = StyleSheet.create({
  regular: { width: 44, height: 46, justifyContent: 'center' },
  compact: { width: 34, height: 38, justifyContent: 'center' },
});

/**
 * The size name picks an icon size together with its touch box. This table must stay below
 * `styles`, which it reads as the module loads; the component reads it only while rendering.
 */
const SIZES = {
  regular: { size: 26, style: styles.regular },
  compact: { size: 24, style: styles.compact },
};
