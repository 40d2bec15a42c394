/*
 * Draws a pressable cover that leads to editing the photos, with the current photo behind the
 * caption if there is one. The layers are stacked in the order they are rendered: photo, gradient,
 * text.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { useTranslation } from '@/localisation/useTranslation';
import { Touchable } from '@/ui/buttons/Touchable';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { Typography } from '@/ui/text/Typography';

type Props = { image?: string; onImagePress: () => void };

/**
 * Without a photo both ends of the gradient have this colour, which gives an even dark area.
 */
const DARK = 'rgba(0, 0, 0, 0.54)';
/**
 * Over a photo the gradient fades to this towards the bottom, so the picture stays visible there.
 */
const LIGHT = 'rgba(0, 0, 0, 0.06)';

export const EditPhotosCover = ({ image, onImagePress }: Props) => {
  const { t } = useTranslation();
  return (
    <Touchable hitSlop={null} activeOpacity={0.9} onPress={onImagePress} style={styles.cover}>
      {image && <RemoteImage source={image} accessibilityLabel="" style={StyleSheet.absoluteFill} />}
      <LinearGradient colors={[DARK, image ? LIGHT : DARK]} style={StyleSheet.absoluteFill} />
      <Typography variant="title-2" color="onPrimary" style={styles.text}>
        {t('edit_photos_text')}
      </Typography>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  cover: { aspectRatio: 1 / 0.54, alignItems: 'center', justifyContent: 'center' },
  /** The backing keeps the text legible on a light photo. */
  text: {
    paddingHorizontal: 20,
    paddingVertical: 10,
    borderRadius: 23,
    overflow: 'hidden',
    backgroundColor: DARK,
  },
});
