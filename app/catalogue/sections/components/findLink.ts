import { getEmailURI, getPhoneNumberURI } from '@/core/links/uriHelpers';
import { isEmail, isPhoneNumber, isURL } from '@/core/texts/formatValidators';

const WEB_URL = /(?:https?:\/\/|www\.)\S*[^\s.,;:!?'")\]»]/i;

const findWebURL = (text: string) => {
  const url = WEB_URL.exec(text)?.[0];
  return url && (/^http/i.test(url) ? url : `https://${url}`);
};

/** Returns the URL to open for an e-mail address, a phone number, or a text that contains a web link. */
export const findLink = (text: string | null | undefined) => {
  if (!text) return undefined;
  if (isEmail(text)) return getEmailURI(text);
  if (isPhoneNumber(text)) return getPhoneNumberURI(text);
  return isURL(text) ? findWebURL(text) : undefined;
};
