import type { ViewStyle } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';

const flexible: ViewStyle = { flex: 1 };

export const formGroupStyles = {
  placeholderTextColor: nativeColor('placeholder'),
  container: flexible,
  submitButtonSeparator: flexible,
  submitButtonContainer: flexible,
  /** This spacer stands in for the submit button in a form without one. */
  noSubmitButtonContainer: { ...flexible, width: 0, height: 0 },
};
