/*
 * Draws a checkbox with a label in one pressable row. It keeps no state: the caller passes
 * isChecked and changes it in onPress.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Touchable } from '@/ui/buttons/Touchable';
import { CheckMark } from '@/ui/cells/CheckMark';
import { Typography } from '@/ui/text/Typography';

type Props = { label?: string | null; isChecked: boolean; onPress: () => void; style?: StyleProp<ViewStyle> };

export const CHECK_ROW_HEIGHT = 44;

/** The whole row is the checkbox. */
export const CheckRow = ({ label, isChecked, onPress, style }: Props) => (
  <Touchable
    role="checkbox"
    aria-checked={isChecked}
    hitSlop={null}
    activeOpacity={0.6}
    onPress={onPress}
    style={[styles.row, style]}
  >
    <CheckMark isChecked={isChecked} />
    <Typography numberOfLines={1} style={styles.label}>
      {label}
    </Typography>
  </Touchable>
);

/**
 * The caller's style comes after this one and wins. SelectUsers, for example, turns the direction
 * around and raises the height from 44 to 60.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, height: CHECK_ROW_HEIGHT },
  label: { flex: 1 },
});
