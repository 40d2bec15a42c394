import type { ViewStyle } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';

const flexible: ViewStyle = { flex: 1 };

export const formGroupStyles = {
  placeholderTextColor: nativeColor('grey-medium'),
  container: flexible,
  submitButtonSeparator: flexible,
  submitButtonContainer: flexible,
  /** Takes the button's place in a form that has none. */
  noSubmitButtonContainer: { ...flexible, width: 0, height: 0 },
};
