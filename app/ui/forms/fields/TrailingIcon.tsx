/*
 * Shows an icon at the end of a field, as a button when there is a press handler and as a plain
 * image otherwise.
 */
import { StyleSheet, View } from 'react-native';

import type { ColorName } from '@/core/theme/palette';

import { Icon } from '../../icons/Icon';
import { IconButton } from '../../icons/IconButton';
import type { IconName } from '../../icons/icons';

type Props = {
  icon: IconName;
  color?: ColorName;
  /** The icon is decorative without this. */
  onPress?: () => void;
  /**
   * This is read out for the button only. The plain icon doesn't receive it.
   */
  label?: string;
};

export const TrailingIcon = ({ icon, color, onPress, label = '' }: Props) => (
  <View style={styles.container}>
    {onPress ? (
      <IconButton icon={icon} color={color} accessibilityLabel={label} onPress={onPress} />
    ) : (
      <Icon icon={icon} tintColor={color} />
    )}
  </View>
);

const styles = StyleSheet.create({ container: { marginHorizontal: 8 } });
