import { View } from 'react-native';

import { spacingForCurrentTheme } from '@/core/theme/currentTheme';
import type { SpacingName } from '@/core/theme/spacings';

type Props = {
  /** "flexible" takes the free room. */
  size: SpacingName | 'flexible';
  /** "vertical" parts what stands one above the other, "horizontal" what stands side by side. */
  direction?: 'vertical' | 'horizontal';
};

/** The gap between two things. */
export const Spacer = ({ size, direction = 'vertical' }: Props) => {
  if (size === 'flexible') return <View style={{ flex: 1 }} />;
  const extent = spacingForCurrentTheme(size);
  return <View style={direction === 'vertical' ? { height: extent } : { width: extent }} />;
};
