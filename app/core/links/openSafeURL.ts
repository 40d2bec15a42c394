import { links } from '@/platform/links';

import { isIOS } from '../edition/layoutConstants';
import { isEmail } from '../texts/formatValidators';
import { getEmailURI } from './uriHelpers';

const SAFE_URL = isIOS ? /^(https?:\/\/|mailto:|tel:|telprompt:)\S/i : /^(https?:\/\/|mailto:|tel:)\S/i;

export const isSafeURL = (url: string) => SAFE_URL.test(url);

const BARE_ADDRESS = /^[^\s/?#:@.]+(\.[^\s/?#:@.]+)+(:\d+)?([/?#]|$)/;

/** People type addresses without a scheme, such as "example.org/menu". Returns undefined for what doesn't open. */
export const safeURLOfLink = (typed: string) => {
  const text = typed.trim();
  if (isEmail(text)) return getEmailURI(text);
  const url = BARE_ADDRESS.test(text) ? `https://${text}` : text;
  return isSafeURL(url) ? url : undefined;
};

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
