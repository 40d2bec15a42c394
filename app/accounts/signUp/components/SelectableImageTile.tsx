/*
 * Draws one option of a radio group as a picture with a caption, and marks the chosen one with a
 * coloured border, a tint and a check mark. It keeps no state: the parent passes selected and
 * changes it in onSelect, so exclusivity is the parent's job.
 */
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';

import { getColorWithAlpha } from '@/core/theme/colorUtils';
import { nativeColor } from '@/core/theme/currentTheme';
import { spacings } from '@/core/theme/spacings';
import { Touchable } from '@/ui/buttons/Touchable';
import { Icon } from '@/ui/icons/Icon';
import { BundledImage } from '@/ui/images/BundledImage';
import { Typography } from '@/ui/text/Typography';

type Props = { text?: string; image: ImageSourcePropType; selected: boolean; onSelect: () => void };

/** One of a few large options that stand side by side. */
export const SelectableImageTile = ({ text, image, selected, onSelect }: Props) => (
  <Touchable
    role="radio"
    aria-checked={selected}
    hitSlop={null}
    activeOpacity={0.6}
    onPress={onSelect}
    style={[styles.tile, selected && styles.selected]}
  >
    <BundledImage source={image} resizeMode="contain" aria-hidden style={styles.image} />
    <Typography variant="subhead" align="center" numberOfLines={2}>
      {text}
    </Typography>
    {selected && (
      <View style={styles.check}>
        <Icon icon="check-thick" size={14} tintColor="onPrimary" />
      </View>
    )}
  </Touchable>
);

/**
 * Two tiles take 97% of a row and leave 3% as the gap between them. The border is 2 wide in both
 * states, so selecting a tile doesn't shift its content. The check's radius of 11 is half of 14 +
 * 2 × 4, which makes it a circle.
 */
const styles = StyleSheet.create({
  tile: {
    width: '48.5%',
    alignItems: 'center',
    gap: spacings.tiny,
    paddingVertical: spacings.base,
    borderWidth: 2,
    borderRadius: 12,
    borderColor: nativeColor('grey-light-2'),
  },
  selected: {
    borderColor: nativeColor('brand'),
    backgroundColor: getColorWithAlpha(nativeColor('brand'), 0.08),
  },
  image: { width: 82, height: 104 },
  check: {
    position: 'absolute',
    top: 8,
    right: 8,
    padding: 4,
    borderRadius: 11,
    backgroundColor: nativeColor('brand'),
  },
});
