import { StyleSheet, View } from 'react-native';

import type { ColorName } from '@/core/theme/palette';

import { Icon } from '../../icons/Icon';
import { IconButton } from '../../icons/IconButton';
import type { IconName } from '../../icons/icons';

type Props = {
  icon: IconName;
  color?: ColorName;
  /** Without it the icon is only a sign. */
  onPress?: () => void;
  label?: string;
};

/** Stands at the right end of a field. */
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
