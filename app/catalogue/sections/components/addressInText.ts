import { getEmailURI, getPhoneNumberURI } from '@/core/links/uriHelpers';
import { isEmail, isPhoneNumber, isURL } from '@/core/texts/formatValidators';

const WEB_ADDRESS = /(?:https?:\/\/|www\.)\S*[^\s.,;:!?'")\]»]/i;

const webAddressIn = (text: string) => {
  const address = WEB_ADDRESS.exec(text)?.[0];
  return address && (/^http/i.test(address) ? address : `https://${address}`);
};

/** What to open for a text: an e-mail address, a phone number, or the web address that it mentions. */
export const addressInText = (text: string | null | undefined) => {
  if (!text) return undefined;
  if (isEmail(text)) return getEmailURI(text);
  if (isPhoneNumber(text)) return getPhoneNumberURI(text);
  return isURL(text) ? webAddressIn(text) : undefined;
};
