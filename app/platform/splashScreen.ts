import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/** Controls the native launch screen. In a browser these functions do nothing. */
export const splashScreen = {
  /** Keeps the launch screen visible until `hide`. Call this before the first render. */
  keep: async (): Promise<void> => void (await preventAutoHideAsync()),
  hide: (): Promise<void> => hideAsync(),
};
