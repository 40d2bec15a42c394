import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/** The picture that the system shows while the app starts. A browser has none: there these do nothing. */
export const splashScreen = {
  /** Keeps it until `hide`. Call it before anything is drawn. */
  keep: async (): Promise<void> => void (await preventAutoHideAsync()),
  hide: (): Promise<void> => hideAsync(),
};
