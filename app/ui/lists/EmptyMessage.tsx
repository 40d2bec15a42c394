import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Icon, type IconProps } from '../icons/Icon';
import { Typography } from '../text/Typography';

type Props = { icon?: IconProps['icon']; message: string; iconSize?: number; style?: StyleProp<ViewStyle> };

export const EmptyMessage = ({ icon, message, iconSize = 40, style }: Props) => (
  <View style={[styles.container, style]}>
    {icon && <Icon icon={icon} size={iconSize} tintColor="grey-dark" style={styles.icon} />}
    <Typography color="grey-dark" align="center">
      {message}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 34 },
  icon: { marginBottom: 24 },
});
