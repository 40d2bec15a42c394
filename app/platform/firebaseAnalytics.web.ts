import Constants from 'expo-constants';

import type { LoadFirebaseAnalytics } from './firebaseAnalytics';

/** This is the JSON that the Firebase console provides for a web app. */
const account: string | undefined = Constants.expoConfig?.extra?.settings?.FIREBASE_WEB_CONFIG;

export const loadFirebaseAnalytics: LoadFirebaseAnalytics = async () => {
  if (!account) return null;
  const { initializeAnalytics, initializeApp, logEvent, setUserId } = await import('./firebaseSdk');
  const analytics = initializeAnalytics(initializeApp(JSON.parse(account)), {
    // By default the SDK sends the page's URL, whose query may contain credentials.
    config: { send_page_view: false, page_location: window.location.origin },
  });
  return {
    logEvent: (name, parameters) => logEvent(analytics, name, parameters),
    setUserId: (id) => setUserId(analytics, id),
  };
};
