/*
 * Pairs a pressable check mark with optional content that serves as its label. It holds no checked
 * state, so the mark stays as it is until the parent passes a new `value`.
 */
import { type ReactNode, useId } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { disabledStyle } from '../buttons/disabledStyle';
import { Touchable } from '../buttons/Touchable';
import { CheckMark } from './CheckMark';

/** A checkbox without a visible label needs one for screen readers. */
type Name =
  | { children: ReactNode; accessibilityLabel?: undefined }
  | { children?: undefined; accessibilityLabel: string };

type Props = Name & {
  /** The checkbox is controlled: the parent updates this in `onValueChange`. */
  value?: boolean;
  /**
   * It receives the opposite of the current `value`, so an unset checkbox reports true.
   */
  onValueChange?: (value: boolean) => void;
  enabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * The label lies outside the `Touchable`, so pressing the text itself doesn't toggle the box.
 */
export const Checkbox = ({
  value = false,
  onValueChange,
  enabled = true,
  style,
  accessibilityLabel,
  children,
}: Props) => {
  // Each instance gets its own id, so that `aria-labelledby` finds this checkbox's label and not
  // another one's.
  const labelID = useId();
  return (
    <View aria-disabled={!enabled} style={[styles.row, !enabled && disabledStyle, style]}>
      <Touchable
        role="checkbox"
        aria-checked={value}
        accessibilityLabel={accessibilityLabel}
        aria-labelledby={children ? labelID : undefined}
        disabled={!enabled}
        hitSlop={SLOP}
        onPress={() => onValueChange?.(!value)}
        style={styles.box}
      >
        <CheckMark isChecked={value} />
      </Touchable>
      {children && (
        <View id={labelID} style={styles.label}>
          {children}
        </View>
      )}
    </View>
  );
};

/**
 * On the right, this reaches across the 14-point margin up to the label.
 */
const SLOP = { top: 14, right: 14, bottom: 14, left: 14 };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: { marginRight: 14 },
  label: { flexShrink: 1 },
});
