import { Keyboard as SystemKeyboard } from 'react-native';

import type { Keyboard } from './keyboard';

export const keyboard: Keyboard = {
  subscribe({ onShow, onHide, onWillShow, onWillHide }) {
    const subscriptions = [
      SystemKeyboard.addListener('keyboardDidShow', (event) => onShow?.(event.endCoordinates.height)),
      SystemKeyboard.addListener('keyboardDidHide', () => onHide?.()),
      SystemKeyboard.addListener('keyboardWillShow', () => onWillShow?.()),
      SystemKeyboard.addListener('keyboardWillHide', () => onWillHide?.()),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  },
  isTextField: () => false,
  dismiss: () => SystemKeyboard.dismiss(),
  isOnScreen: () => true,
  isSendKey: () => false,
};
