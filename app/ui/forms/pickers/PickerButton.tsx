/*
 * Draws the closed state of a picker: one line of text and an arrow in a bordered box. It holds no
 * state, so the caller supplies the text and reacts to the press.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';

import { disabledStyle } from '../../buttons/disabledStyle';
import { Touchable } from '../../buttons/Touchable';
import { Icon } from '../../icons/Icon';
import { Typography } from '../../text/Typography';

type Props = {
  /**
   * With an `accessibilityLabel` of "CITY" and the label "Genève", screen readers get "CITY,
   * Genève". Without one they get the label alone.
   */
  label: string;
  /** Screen readers announce this before the value, because the caption above is not linked to the button. */
  accessibilityLabel?: string;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * This changes only the background and border colours.
   */
  alternativeDesign?: boolean;
};

/** This button shows a picker's current value and opens its list. */
export const PickerButton = ({
  label,
  accessibilityLabel,
  onPress,
  disabled = false,
  style,
  alternativeDesign = false,
}: Props) => (
  <Touchable
    accessibilityLabel={accessibilityLabel ? `${accessibilityLabel}, ${label}` : label}
    onPress={onPress}
    disabled={disabled}
    style={[
      styles.base,
      alternativeDesign ? styles.alternative : styles.standard,
      disabled && disabledStyle,
      style,
    ]}
  >
    <Typography numberOfLines={1} style={styles.label}>
      {label}
    </Typography>
    <Icon icon="arrow-down-simple" size={16} />
  </Touchable>
);

/**
 * The caller's `style` is applied last and can override any of these, even the dimming. The
 * label's `flex: 1` makes long text truncate instead of pushing the arrow out.
 */
const styles = StyleSheet.create({
  base: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 48,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 4,
  },
  standard: {
    backgroundColor: nativeColor('grey-extra-light-buttons'),
    borderColor: nativeColor('grey-light'),
  },
  alternative: { backgroundColor: nativeColor('surface'), borderColor: nativeColor('grey-light-2') },
  label: { flex: 1, marginRight: 2 },
});
