import { links } from '@/platform/links';

import { isIOS } from '../edition/layoutConstants';

const SAFE_URL = isIOS ? /^(https?:\/\/|mailto:|tel:|telprompt:)/i : /^(https?:\/\/|mailto:|tel:)/i;

export const isSafeURL = (url: string) => SAFE_URL.test(url);

const BARE_ADDRESS = /^[^\s/?#:@.]+(\.[^\s/?#:@.]+)+(:\d+)?([/?#]|$)/;

/** People type web addresses without a scheme, such as "example.org/menu". */
export const withScheme = (url: string) => (BARE_ADDRESS.test(url.trim()) ? `https://${url.trim()}` : url);

/**
 * Every URL from outside input (server content, posts, links) must be opened through this function, because other
 * schemes could launch anything on the device. Resolves to true when the URL was opened.
 */
export const openSafeURL = async (url: string | null | undefined): Promise<boolean> => {
  if (!url || !isSafeURL(url)) return false;
  try {
    await links.openURL(url);
    return true;
  } catch {
    return false;
  }
};
