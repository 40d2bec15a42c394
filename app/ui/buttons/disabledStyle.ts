import { StyleSheet } from 'react-native';

/** Fields, cells and checkboxes share this look while they are disabled. */
export const { disabledStyle } = StyleSheet.create({ disabledStyle: { opacity: 0.4 } });
