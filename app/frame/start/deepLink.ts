import { webItemsURL } from '@/core/http/apiURLs';
import { tryWithDefault } from '@/core/serialization/serializationHelpers';
import { isEmail } from '@/core/texts/formatValidators';

/** The target of a link. It is "default" when the app does not recognise the link. */
type DeepLink =
  | { to: 'newPassword'; token: string; email: string }
  | { to: 'item'; categorySlug: string; itemSlug?: string }
  | { to: 'default' };

const PARAMETER = /([^=&]+)=([^&]*)/g;
const SLUG = /^[\w.~-]+$/;
/** The slug of an item that a professional has created keeps the accents and the punctuation of its name. */
const ENCODED_SLUG = /^[\w.~%!*'()-]+$/;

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

const decodeSlug = (text: string) =>
  ENCODED_SLUG.test(text) ? tryWithDefault(() => decodeURIComponent(text), null) : null;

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
    const [categorySlug = '', , encodedSlug] = path.split('/');
    const itemSlug = encodedSlug ? decodeSlug(encodedSlug) : undefined;
    if (SLUG.test(categorySlug) && itemSlug !== null) return { to: 'item', categorySlug, itemSlug };
  }
  return { to: 'default' };
};
