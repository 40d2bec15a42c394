/*
 * Draws a bar with a link for a forgotten password on the left and one for logging in on the
 * right. It keeps no state: the parent reports through `sending` that a login is under way, and a
 * spinner then replaces the login link, so the bar cannot send a second one. The other link stays
 * active meanwhile.
 */
import { StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { spacings } from '@/core/theme/spacings';
import { useTranslation } from '@/localisation/useTranslation';
import { Spinner } from '@/ui/loading/Spinner';
import { Typography } from '@/ui/text/Typography';

type Props = { sending: boolean; onLoginPress: () => void; onForgotPasswordPress: () => void };

/** The bar sits on the keyboard, which covers the form's own button. */
export const KeyboardLoginBar = ({ sending, onLoginPress, onForgotPasswordPress }: Props) => {
  const { t } = useTranslation();
  return (
    <View style={styles.bar}>
      <Typography variant="subhead" color="onPrimary" onPress={onForgotPasswordPress}>
        {t('login_forgot_password_button_label')}
      </Typography>
      {sending ? (
        <Spinner color="onPrimary" />
      ) : (
        <Typography color="onPrimary" onPress={onLoginPress}>
          {t('login_login_button_label')}
        </Typography>
      )}
    </View>
  );
};

/**
 * The fixed height keeps the bar the same size when the spinner takes the place of the text.
 */
const styles = StyleSheet.create({
  bar: {
    height: 42,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacings.tiny,
    backgroundColor: nativeColor('brand'),
  },
});
