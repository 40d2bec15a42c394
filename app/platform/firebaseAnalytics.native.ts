import Constants from 'expo-constants';

import type { LoadFirebaseAnalytics } from './firebaseAnalytics';

export const loadFirebaseAnalytics: LoadFirebaseAnalytics = async () => {
  // Without an account the build leaves out the native part, and the import alone would end the app.
  if (!Constants.expoConfig?.android?.googleServicesFile) return null;
  const { getAnalytics, logEvent, setUserId } = await import('@react-native-firebase/analytics');
  const analytics = getAnalytics();
  return {
    logEvent: (name, parameters) => logEvent(analytics, name, parameters),
    setUserId: (id) => setUserId(analytics, id),
  };
};
