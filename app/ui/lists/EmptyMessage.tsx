/*
 * Shows a centred column with an optional icon, an optional title and the message, all in the same
 * grey. Icon and title bring their own bottom margin, so a missing one leaves no gap.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Icon, type IconProps } from '../icons/Icon';
import { Typography } from '../text/Typography';

type Props = {
  icon?: IconProps['icon'];
  title?: string;
  message: string;
  iconSize?: number;
  style?: StyleProp<ViewStyle>;
};

/**
 * The caller's `style` comes last in the array, so it overrides the container's centring and side
 * padding.
 */
export const EmptyMessage = ({ icon, title, message, iconSize = 40, style }: Props) => (
  <View style={[styles.container, style]}>
    {icon && <Icon icon={icon} size={iconSize} tintColor="grey-dark" style={styles.icon} />}
    {title && (
      <Typography variant="headline" color="grey-dark" align="center" style={styles.title}>
        {title}
      </Typography>
    )}
    <Typography color="grey-dark" align="center">
      {message}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 34 },
  title: { marginBottom: 4 },
  icon: { marginBottom: 24 },
});
