import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { ColorName } from '@/core/theme/palette';
import type { TypographyVariant } from '@/core/theme/typographyVariants';

import { Typography } from '../../text/Typography';

type Props = {
  label?: string;
  variant?: TypographyVariant;
  color?: ColorName;
  showRequiredCharacter?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The caption is not linked to its field, so the field needs the same text as its accessible name. */
export const FieldCaption = ({ label, variant = 'caption', color, showRequiredCharacter, style }: Props) => (
  <View style={[styles.row, style]}>
    <Typography variant={variant} color={color}>
      {label}
    </Typography>
    {showRequiredCharacter && (
      <Typography variant="body" color="error" style={styles.requiredCharacter}>
        *
      </Typography>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  // The asterisk is larger than the label, and must not push the field down.
  requiredCharacter: { marginLeft: 4, lineHeight: 16 },
});
