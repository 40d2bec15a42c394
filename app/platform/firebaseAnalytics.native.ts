import type { LoadFirebaseAnalytics } from './firebaseAnalytics';

export const loadFirebaseAnalytics: LoadFirebaseAnalytics = async () => {
  const { getApps } = await import('@react-native-firebase/app');
  // The account is a file in the build: without it the service has no app to speak for.
  if (getApps().length === 0) return null;
  const { getAnalytics, logEvent, setUserId } = await import('@react-native-firebase/analytics');
  const analytics = getAnalytics();
  return {
    logEvent: (name, parameters) => logEvent(analytics, name, parameters),
    setUserId: (id) => setUserId(analytics, id),
  };
};
