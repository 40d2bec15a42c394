import { getDefaultHeaderHeight } from '@react-navigation/elements';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { height, isIOS, width } from './layoutConstants';

/** Every stack's header is this high, with its part behind the status bar. */
export const useHeaderMetrics = () => {
  const { top } = useSafeAreaInsets();
  // The tall status bars of iPhones leave room below their icons, which the header may use.
  const headerStatusBarHeight = isIOS ? 0.7 * top : top;
  return {
    headerStatusBarHeight,
    headerHeight: getDefaultHeaderHeight({ width, height }, false, headerStatusBarHeight),
  };
};
