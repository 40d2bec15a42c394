import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { isIOS } from '@/core/edition/layoutConstants';
import { keyboard } from '@/platform/keyboard';

import { useBottomInset } from '../layout/useBottomInset';

/**
 * This hook animates a bottom bar's safe-area inset to 0 while the keyboard is open. Only iOS announces the keyboard
 * before it moves, so elsewhere the bar follows it.
 */
export const useKeyboardBottomInset = () => {
  const inset = useBottomInset();
  // An iPhone's home indicator is a thin line in the middle of its inset, but Android's buttons fill theirs.
  const maxValue = isIOS ? inset / 2 : inset;
  const [animatedValue] = useState(() => new Animated.Value(maxValue));

  useEffect(() => {
    // The device may report its safe area only after the first render.
    animatedValue.setValue(maxValue);
    const moveTo = (toValue: number) =>
      // The native driver cannot animate layout properties such as padding.
      Animated.timing(animatedValue, { toValue, duration: 300, useNativeDriver: false }).start();
    const onOpen = () => moveTo(0);
    const onClose = () => moveTo(maxValue);
    return keyboard.subscribe({
      onWillShow: onOpen,
      onShow: onOpen,
      onWillHide: onClose,
      onHide: onClose,
    });
  }, [animatedValue, maxValue]);

  return { animatedValue, maxValue };
};
