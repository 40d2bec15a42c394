import Constants from 'expo-constants';

import type { LoadFirebaseAnalytics } from './firebaseAnalytics';

export const loadFirebaseAnalytics: LoadFirebaseAnalytics = async () => {
  // Without a Firebase config the build omits the native module, and the import alone would crash the app.
  if (!Constants.expoConfig?.android?.googleServicesFile) return null;
  const { getAnalytics, logEvent, setUserId } = await import('@react-native-firebase/analytics');
  const analytics = getAnalytics();
  return {
    logEvent: (name, parameters) => logEvent(analytics, name, parameters),
    setUserId: (id) => setUserId(analytics, id),
  };
};
