import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { keyboard } from '@/platform/keyboard';

/**
 * How far a bar at the bottom keeps clear of the screen's edge: not at all while the keyboard lies there. Only iOS
 * says in time that the keyboard is about to move, elsewhere the value stays.
 */
export const useKeyboardBottomInset = () => {
  const maxValue = useSafeAreaInsets().bottom / 2;
  const [animatedValue] = useState(() => new Animated.Value(maxValue));

  useEffect(() => {
    const moveTo = (toValue: number) =>
      // No platform animates heights and paddings off the JavaScript thread.
      Animated.timing(animatedValue, { toValue, duration: 300, useNativeDriver: false }).start();
    return keyboard.subscribe({ onWillShow: () => moveTo(0), onWillHide: () => moveTo(maxValue) });
  }, [animatedValue, maxValue]);

  return { animatedValue, maxValue };
};
