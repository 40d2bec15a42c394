import { Platform } from 'react-native';

/** Phones animate off the JavaScript thread; a browser can't, and would complain about being asked to. */
export const nativeDriver = { useNativeDriver: Platform.OS !== 'web' };
