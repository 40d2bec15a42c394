import { StyleSheet } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { Touchable } from '@/ui/buttons/Touchable';
import { Icon } from '@/ui/icons/Icon';
import { Spinner } from '@/ui/loading/Spinner';
import { Typography } from '@/ui/text/Typography';

type Props = { text: string; icon?: string; isRunning?: boolean; onPress?: () => void };

export const DrawerMenuCell = ({ text, icon, isRunning, onPress }: Props) => (
  <Touchable
    disabled={isRunning}
    onPress={onPress}
    activeOpacity={1}
    underlayColor={nativeColor('grey-extra-light')}
    hitSlop={null}
    style={styles.cell}
  >
    {isRunning ? (
      <Spinner style={styles.spinner} />
    ) : (
      icon && <Icon icon={icon} tintColor="primary" style={styles.icon} />
    )}
    <Typography style={styles.text}>{text}</Typography>
  </Touchable>
);

const styles = StyleSheet.create({
  cell: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 60,
    borderBottomWidth: 1,
    borderBottomColor: nativeColor('grey-extra-light'),
  },
  icon: { marginHorizontal: 18 },
  /** It is as wide as the icon. */
  spinner: { width: 24, marginHorizontal: 18 },
  text: { flex: 1, marginLeft: 10 },
});
