/*
 * Draws a left arrow in a square box with margins beside it; the defaults take 16 + 24 + 16 = 56
 * across.
 */
import { View } from 'react-native';

import type { ColorName } from '@/core/theme/palette';
import { Icon } from '@/ui/icons/Icon';

type Props = { tintColor?: ColorName; size?: number; margin?: number };

export const HeaderBackImage = ({ tintColor = 'onSurface', size = 24, margin = 16 }: Props) => (
  <View style={{ width: size, height: size, marginHorizontal: margin }}>
    <Icon icon="arrow-left" size={size} tintColor={tintColor} />
  </View>
);
