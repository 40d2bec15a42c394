/*
 * Shows an icon and a message at the top of a full-height column, and a button at its bottom that
 * navigates to the landing route.
 */
import { StyleSheet, View } from 'react-native';

import { columns, columnSize } from '@/core/edition/layoutConstants';
import { nativeColor } from '@/core/theme/currentTheme';

import { Button } from '../buttons/Button';
import { Icon, type IconProps } from '../icons/Icon';
import { Typography } from '../text/Typography';
import { CenteredColumn } from './CenteredColumn';
import { Spacer } from './Spacer';

type Props = {
  /**
   * Only this one call is needed, so any navigator that has the route fits.
   */
  navigation: { navigate(routeName: 'landing'): void };
  message?: string;
  buttonText: string;
  icon?: IconProps['icon'];
};

/** Signed-out users see this instead of a screen that needs an account. */
export const UnauthenticatedPlaceholder = ({ navigation, message, buttonText, icon = 'heart' }: Props) => (
  <CenteredColumn size={columnSize} sm={columns} md={columns} lg={columns} style={styles.screen}>
    <Spacer size="large" />
    <View style={styles.icon}>
      <Icon icon={icon} size={40} tintColor="grey-dark" />
    </View>
    <Spacer size="base" />
    <Typography align="center" color="grey-dark">
      {message}
    </Typography>
    <Spacer size="flexible" />
    <Button text={buttonText} onPress={() => navigation.navigate('landing')} />
    <Spacer size="large" />
  </CenteredColumn>
);

/**
 * `flex: 1` is what gives the column its height. The flexible spacer takes up whatever the other
 * children leave of it, and so pushes the button down.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: nativeColor('surface') },
  icon: { alignItems: 'center' },
});
