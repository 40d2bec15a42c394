import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import type { ColorName } from '@/core/theme/palette';

import { Typography } from '../text/Typography';

type Props = {
  /** The badge only fits a count of one or two digits. */
  text: string;
  textColor?: ColorName;
  backgroundColor?: ColorName;
  style?: StyleProp<ViewStyle>;
};

export const Badge = ({ text, textColor = 'onPrimary', backgroundColor = 'error', style }: Props) => (
  <View style={[styles.badge, style, { backgroundColor: nativeColor(backgroundColor) }]}>
    <Typography variant="overline" align="center" color={textColor}>
      {text}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    width: 16,
    height: 16,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    paddingLeft: 1,
    paddingBottom: 1,
  },
});
