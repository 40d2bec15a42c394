import { type GestureResponderEvent, Platform, type TextProps } from 'react-native';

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

/** Makes a text a button for everybody: in a browser, texts know only the click. */
export const pressableText = (onPress: OnPress): TextProps => ({
  role: 'button',
  suppressHighlighting: true,
  onPress,
  ...(Platform.OS === 'web' && pressWithKeyboard(onPress)),
});
