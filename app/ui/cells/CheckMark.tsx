import { StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';

import { Icon } from '../icons/Icon';

/** This only renders the box. The parent provides the role, the name and the press handling. */
export const CheckMark = ({ isChecked }: { isChecked: boolean }) => (
  <View style={[styles.box, isChecked && styles.checked]}>
    {isChecked && <Icon icon="check-thick" size={20} tintColor="onPrimary" />}
  </View>
);

const styles = StyleSheet.create({
  box: {
    width: 24,
    height: 24,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: nativeColor('primary'),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: nativeColor('surface'),
  },
  checked: { backgroundColor: nativeColor('primary') },
});
