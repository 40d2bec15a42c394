import { openAuthSessionAsync } from 'expo-web-browser';

import { implicitFlow } from './implicitFlow';
import type { OAuthDialog } from './oauthDialog';

const redirectURL = 'ulvara://oauth-redirect';

const open = async (url: string) => {
  const result = await openAuthSessionAsync(url, redirectURL);
  return result.type === 'success' ? result.url : null;
};

/** Phones use this dialog only for the local server's stand-in, so the state need not be unguessable. */
const createState = () => Math.random().toString(36).slice(2);

export const oauthDialog: OAuthDialog = { requestToken: implicitFlow({ redirectURL, createState, open }) };
