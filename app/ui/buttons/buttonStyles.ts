import { StyleSheet } from 'react-native';

import { getColorMixed, getColorWithAlpha } from '@/core/theme/colorUtils';
import { nativeColor } from '@/core/theme/currentTheme';
import type { ColorName } from '@/core/theme/palette';

export const heightForSizes = { tiny: 30, small: 36, base: 46, big: 90 };

export type ButtonSize = keyof typeof heightForSizes;

const borderRadius = 4;

export const buttonStyleConstants = {
  defaultType: 'filled',
  defaultColor: 'onPrimary',
  defaultSurfaceColor: 'brand',
  borderRadius,
  ...StyleSheet.create({
    container: {
      position: 'relative',
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: 'transparent',
      borderRadius,
    },
    outlined: { borderRadius, borderWidth: 2 },
    /** The padding keeps a long title off the border. A caller's own padding overrides it. */
    padded: { paddingHorizontal: 12 },
    content: {
      flex: 1,
      alignSelf: 'stretch',
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
    },
    loader: { position: 'absolute', right: 8 },
    loaderCentered: { left: 8, right: 8 },
  }),
  text: StyleSheet.create({
    container: { alignItems: 'center', justifyContent: 'center', flexShrink: 1 },
    fullWidth: { flex: 1 },
  }),
} as const;

/** A dimmed colour is blended into an opaque one, so that nothing behind the button shows through. */
export const buttonNativeColor = (
  name: ColorName,
  isDimmed: boolean,
  dimmingAlpha: number,
  backgroundColor: string,
  alpha = 1,
) => {
  const color = getColorWithAlpha(nativeColor(name), isDimmed ? alpha * dimmingAlpha : alpha);
  return isDimmed ? getColorMixed(color, backgroundColor) : color;
};
