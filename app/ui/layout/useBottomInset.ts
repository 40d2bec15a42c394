import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { use } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The home indicator or Android's navigation bar covers this much of a screen, unless the tab bar is in between. */
export const useBottomInset = () => {
  const { bottom } = useSafeAreaInsets();
  return use(BottomTabBarHeightContext) === undefined ? bottom : 0;
};
