import { StyleSheet, View } from 'react-native';

import { Icon } from '@/ui/icons/Icon';
import { Spacer } from '@/ui/layout/Spacer';
import { LocalizedTypography } from '@/ui/text/LocalizedTypography';

export const NoNotifications = () => (
  <View style={styles.column}>
    <Spacer size="large" />
    <Icon icon="bell" size={40} tintColor="grey-dark" />
    <Spacer size="base" />
    <LocalizedTypography
      locKey="notifications_empty_title"
      variant="headline"
      color="grey-dark"
      align="center"
    />
    <LocalizedTypography locKey="notifications_empty_description" color="grey-dark" align="center" />
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingHorizontal: 34 },
});
