import { StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { Badge } from '@/ui/icons/Badge';
import { Icon, type IconProps } from '@/ui/icons/Icon';

export type NotificationIconProps = Pick<IconProps, 'icon' | 'size' | 'nativeTintColor'>;

type Props = NotificationIconProps & { notificationsAmount?: number };

export const NotificationIcon = ({ notificationsAmount = 0, ...iconProps }: Props) => (
  <View style={styles.area}>
    <Icon {...iconProps} />
    {notificationsAmount > 0 && <Badge text={String(notificationsAmount)} style={styles.badge} />}
  </View>
);

const styles = StyleSheet.create({
  /** On phones a badge can't grow wider than its parent, so a long count needs room beside the bell. */
  area: { width: 56, alignItems: 'center' },
  /** The badge is centred on the bell's corner. Its rim sets the red off from the green bar. */
  badge: { position: 'absolute', top: -8, right: 8, boxShadow: `0 0 0 1.5px ${nativeColor('onPrimary')}` },
});
