import { onAnyPress } from './anyPress';
import { implicitFlow } from './implicitFlow';
import type { OAuthDialog } from './oauthDialog';

const POLL_INTERVAL = 100;

const redirectURL = `${window.location.origin}/oauth-redirect.html`;

const addressOf = (popup: Window) => {
  try {
    return popup.location.href;
  } catch {
    // The address of a page from another origin can't be read.
    return '';
  }
};

/** The token is read straight from the popup, so it passes through no storage. */
const open = (url: string) =>
  new Promise<string | null>((resolve, reject) => {
    const popup = window.open(url, 'oauth', 'width=500,height=680');
    if (!popup) return reject(new Error('The browser has blocked the dialog'));
    // Whoever presses something in the app has come back to it, maybe from a tab that they have left open.
    const stopListening = onAnyPress(() => popup.close());
    const timer = setInterval(() => {
      const address = addressOf(popup);
      const hasReturned = address.startsWith(redirectURL);
      if (!hasReturned && !popup.closed) return;
      clearInterval(timer);
      stopListening();
      popup.close();
      resolve(hasReturned ? address : null);
    }, POLL_INTERVAL);
  });

/** `randomUUID` exists only on secure origins, and a phone may reach the local server over plain HTTP. */
const createState = () => crypto.getRandomValues(new Uint32Array(4)).join('-');

export const oauthDialog: OAuthDialog = { requestToken: implicitFlow({ redirectURL, createState, open }) };
