import { Linking } from 'react-native';

import type { Links } from './links';

export const links: Links = {
  openURL: async (url) => void (await Linking.openURL(url)),
  getInitialURL: () => Linking.getInitialURL(),
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  canOpenSettings: true,
  openSettings: () => Linking.openSettings(),
};
