import { openApplication } from './askBeforeUnload.web';
import { hardwareBack } from './hardwareBack';
import type { Links } from './links';
import { DOUBLE_PRESS_TIME } from './whenSeen';

// The URL is read at launch, because navigation changes it.
const { href, pathname, search, hash } = window.location;
const initialURL = pathname === '/' && !search && !hash ? null : href;

let last = { url: '', time: 0 };

export const links: Links = {
  async openURL(url) {
    const time = performance.now();
    const isRepeated = url === last.url && time < last.time + DOUBLE_PRESS_TIME;
    last = { url, time };
    if (isRepeated) return;
    // Another application handles these schemes, so a new window would stay open and empty.
    if (/^(mailto|tel):/i.test(url)) {
      openApplication(url);
      return;
    }
    const opened = window.open(url, '_blank');
    if (!opened) throw new Error('The browser did not open a new window');
    opened.opener = null;
  },
  getInitialURL: async () => initialURL,
  // Following a link reloads the page, so only Forward can bring one to the running app.
  subscribe: (listener) =>
    hardwareBack.subscribeToForward((url) => {
      if (new URL(url).pathname !== '/') listener(url);
    }),
  canOpenSettings: false,
  openSettings: () => Promise.reject(new Error('A page cannot open the settings of its browser')),
};
