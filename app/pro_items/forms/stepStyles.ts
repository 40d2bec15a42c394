import { StyleSheet } from 'react-native';

/** This is the side margin of every wizard step and edit form. */
export const STEP_PADDING_HORIZONTAL = 20;

export const { stepPaddingHorizontal } = StyleSheet.create({
  stepPaddingHorizontal: { paddingHorizontal: STEP_PADDING_HORIZONTAL },
});
