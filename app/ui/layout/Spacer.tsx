import { View } from 'react-native';

import { spacingForCurrentTheme } from '@/core/theme/currentTheme';
import type { SpacingName } from '@/core/theme/spacings';

type Props = {
  /** A "flexible" spacer takes up all the free space. */
  size: SpacingName | 'flexible';
  /** A "vertical" spacer has a height, and a "horizontal" one has a width. */
  direction?: 'vertical' | 'horizontal';
};

export const Spacer = ({ size, direction = 'vertical' }: Props) => {
  if (size === 'flexible') return <View style={{ flex: 1 }} />;
  const extent = spacingForCurrentTheme(size);
  return <View style={direction === 'vertical' ? { height: extent } : { width: extent }} />;
};
