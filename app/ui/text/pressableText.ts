import { type GestureResponderEvent, Platform, type TextProps } from 'react-native';

import { ignoreBlindPresses } from '@/platform/ignoreBlindPresses';

type OnPress = (event: GestureResponderEvent) => void;

const pressWithKeyboard = (onPress: OnPress) => ({
  tabIndex: 0,
  onKeyDown: (event: GestureResponderEvent & { key: string }) => {
    if (event.key !== 'Enter' && event.key !== ' ') return;
    event.preventDefault();
    event.stopPropagation();
    onPress(event);
  },
});

/** On the web a pressable `Text` only handles clicks, so these props add the role and keyboard support. */
export const pressableText = (onPress: OnPress): TextProps => {
  const handlePress = ignoreBlindPresses(onPress);
  return {
    role: 'button',
    suppressHighlighting: true,
    onPress: handlePress,
    ...(Platform.OS === 'web' && pressWithKeyboard(handlePress)),
  };
};
