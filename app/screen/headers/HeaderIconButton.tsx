/*
 * Fits the kit's icon button to the navigation bar's height and margin, and gives it the bar's
 * colour unless the caller chooses another. The remaining props pass through unchanged.
 */
import { StyleSheet } from 'react-native';

import { navigationBarTheme } from '@/core/theme/navigationBarTheme';
import type { ColorName } from '@/core/theme/palette';
import { IconButton } from '@/ui/icons/IconButton';
import type { IconName } from '@/ui/icons/icons';

type Props = {
  icon: IconName;
  /** This is the translated accessibility label. */
  accessibilityLabel: string;
  size?: number;
  onPress?: () => void;
  purpose?: string;
  disabled?: boolean;
  color?: ColorName;
  /**
   * Has an effect only together with `disabled`: the opacity then drops to 0.6. Without it, this
   * component adds no fading.
   */
  opacityOnDisabled?: boolean;
};

export const HeaderIconButton = ({
  color = navigationBarTheme.color,
  disabled = false,
  opacityOnDisabled = false,
  ...props
}: Props) => (
  <IconButton
    {...props}
    color={color}
    disabled={disabled}
    style={[styles.button, disabled && opacityOnDisabled && styles.disabled]}
  />
);

const styles = StyleSheet.create({
  button: { height: 40, justifyContent: 'center', marginHorizontal: navigationBarTheme.actionsMargin },
  disabled: { opacity: 0.6 },
});
