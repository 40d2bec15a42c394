import type { ViewStyle } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';

/** `flex: 1` would let a form shrink below its content in a low window, and its button could not be scrolled to. */
const flexible: ViewStyle = { flexGrow: 1 };

export const formGroupStyles = {
  placeholderTextColor: nativeColor('placeholder'),
  container: flexible,
  submitButtonSeparator: flexible,
  submitButtonContainer: flexible,
  /** This spacer stands in for the submit button in a form without one. */
  noSubmitButtonContainer: { ...flexible, width: 0, height: 0 },
};
