/*
 * Draws a text with an optional icon before it, inside the margins shared by the item pages. The
 * text takes the remaining width and wraps there.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { itemInformationHorizontalMargin } from '@/core/edition/layoutConstants';
import type { TypographyVariant } from '@/core/theme/typographyVariants';
import { Icon } from '@/ui/icons/Icon';
import type { IconName } from '@/ui/icons/icons';
import { Typography } from '@/ui/text/Typography';

type Props = { text: string; icon?: IconName; variant?: TypographyVariant; style?: StyleProp<ViewStyle> };

/** Shows one fact about an item. */
export const IconTextRow = ({ text, icon, variant = 'subhead', style }: Props) => (
  <View style={[styles.row, style]}>
    {icon && <Icon icon={icon} size={20} />}
    <Typography variant={variant} style={styles.text}>
      {text}
    </Typography>
  </View>
);

/**
 * The minimum height equals the icon's size, so a short row is no lower without an icon than with
 * one.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4, minHeight: 20, paddingHorizontal: itemInformationHorizontalMargin },
  text: { flex: 1 },
});
