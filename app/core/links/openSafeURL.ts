import { links } from '@/platform/links';

import { isIOS } from '../edition/layoutConstants';

const SAFE_URL = isIOS ? /^(https?:\/\/|mailto:|tel:|telprompt:)/i : /^(https?:\/\/|mailto:|tel:)/i;

export const isSafeURL = (url: string) => SAFE_URL.test(url);

/**
 * The one way to open an address from outside: a server's text, a person's post, a link. Other schemes could start
 * anything on the device. Resolves to whether it opened.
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
