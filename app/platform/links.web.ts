import type { Links } from './links';

// Read at the start: the address changes as soon as somebody moves through the app.
const { href, pathname, search, hash } = window.location;
const initialURL = pathname === '/' && !search && !hash ? null : href;

export const links: Links = {
  async openURL(url) {
    // Another program opens these: a new window would stay behind, empty.
    if (/^(mailto|tel):/i.test(url)) {
      window.location.assign(url);
      return;
    }
    const opened = window.open(url, '_blank');
    if (!opened) throw new Error('The browser did not open a new window');
    opened.opener = null;
  },
  getInitialURL: async () => initialURL,
  // Following a link loads the page anew, so that none can arrive later.
  subscribe: () => () => undefined,
  canOpenSettings: false,
  openSettings: () => Promise.reject(new Error('A page cannot open the settings of its browser')),
};
