/*
 * Passes the system's back presses to the subscribed handlers. The members that serve a browser's
 * history do nothing here.
 */
import { BackHandler } from 'react-native';

import type { HardwareBack } from './hardwareBack';

export const hardwareBack: HardwareBack = {
  subscribe(handler) {
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
    return () => subscription.remove();
  },
  setScreens: () => undefined,
  subscribeToForward: () => () => undefined,
};
