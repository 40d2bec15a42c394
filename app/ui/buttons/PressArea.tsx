import { Platform, Pressable, type PressableProps } from 'react-native';

import { ignoreBlindPresses } from '@/platform/ignoreBlindPresses';

type Props = Omit<PressableProps, 'onPress'> & { onPress: () => void; purpose?: string };

/** In a browser a dialog's focus trap enters whatever has a tab index, and `Pressable` would set one. */
const unfocusable: object = Platform.OS === 'web' ? { tabIndex: null } : { focusable: false };

/**
 * A surface that takes presses but is no control, such as a backdrop. Keyboards and screen readers don't reach it, so
 * they need another way to do the same.
 */
export const PressArea = ({ onPress, purpose, ...props }: Props) => (
  <Pressable
    accessible={false}
    {...unfocusable}
    {...props}
    onPress={ignoreBlindPresses(onPress, { purpose })}
  />
);
