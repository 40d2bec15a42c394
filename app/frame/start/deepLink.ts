import { webItemsURL } from '@/core/http/apiURLs';
import { isEmail } from '@/core/texts/formatValidators';

/** The target of a link. It is "default" when the app does not recognise the link. */
type DeepLink =
  | { to: 'newPassword'; token: string; email: string }
  | { to: 'item'; categorySlug: string; itemSlug?: string }
  | { to: 'default' };

const PARAMETER = /([^=&]+)=([^&]*)/g;
const SLUG = /^[\w.~-]+$/;

/** Returns the raw query parameters: percent escapes are not decoded. */
export const getURLParams = (link: string): Record<string, string> => {
  const query =
    link
      .replace(/^.*:\/\//s, '')
      .split('#', 1)[0]
      ?.split('?')[1] ?? '';
  return Object.fromEntries([...query.matchAll(PARAMETER)].map(([, name = '', value = '']) => [name, value]));
};

const decodeBase64 = (text: string) => {
  try {
    const bytes = Uint8Array.from(atob(text), (character) => character.charCodeAt(0));
    return new TextDecoder('utf-8', { fatal: true }).decode(bytes);
  } catch {
    return null;
  }
};

/** Links are outside input: a malformed one leads to the default screen. */
export const readDeepLink = (link: string | null, root = webItemsURL): DeepLink => {
  if (link?.startsWith(`${root}resetpassword`)) {
    const { pt: token, em } = getURLParams(link);
    const email = em ? decodeBase64(em) : null;
    if (token && email && isEmail(email)) return { to: 'newPassword', token, email };
  }
  const itemsRoot = `${root}category/`;
  if (link?.startsWith(itemsRoot)) {
    const [path = ''] = link.slice(itemsRoot.length).split(/[?#]/);
    const [categorySlug = '', , itemSlug] = path.split('/');
    if (SLUG.test(categorySlug) && (!itemSlug || SLUG.test(itemSlug)))
      return { to: 'item', categorySlug, itemSlug: itemSlug || undefined };
  }
  return { to: 'default' };
};
