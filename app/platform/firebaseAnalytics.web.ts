import Constants from 'expo-constants';

import type { LoadFirebaseAnalytics } from './firebaseAnalytics';

/** JSON, as the service's console gives it for a web app. */
const account: string | undefined = Constants.expoConfig?.extra?.settings?.FIREBASE_WEB_CONFIG;

export const loadFirebaseAnalytics: LoadFirebaseAnalytics = async () => {
  if (!account) return null;
  const { initializeAnalytics, initializeApp, logEvent, setUserId } = await import('./firebaseSdk');
  const analytics = initializeAnalytics(initializeApp(JSON.parse(account)), {
    // It would send the page's address along, and a link's parameters may let its bearer in.
    config: { send_page_view: false, page_location: window.location.origin },
  });
  return {
    logEvent: (name, parameters) => logEvent(analytics, name, parameters),
    setUserId: (id) => setUserId(analytics, id),
  };
};
