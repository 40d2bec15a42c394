import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import type { ColorName } from '@/core/theme/palette';

import { Typography } from '../text/Typography';

type Props = {
  /** The circle stretches into a pill when the count needs more room. */
  text: string;
  textColor?: ColorName;
  backgroundColor?: ColorName;
  style?: StyleProp<ViewStyle>;
};

export const Badge = ({ text, textColor = 'onPrimary', backgroundColor = 'error', style }: Props) => (
  <View style={[styles.badge, style, { backgroundColor: nativeColor(backgroundColor) }]}>
    <Typography variant="overline" align="center" color={textColor} numberOfLines={1}>
      {text}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    minWidth: 16,
    height: 16,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 3,
    paddingBottom: 1,
  },
});
