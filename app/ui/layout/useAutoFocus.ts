import { useRef } from 'react';
import type { View } from 'react-native';

/** In a browser, the view with the returned ref takes the keyboard focus whenever `isOn` becomes true. */
export const useAutoFocus = <Element = View>(_isOn: boolean) => useRef<Element>(null);
