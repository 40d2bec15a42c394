import { isIOS } from '../edition/layoutConstants';

export const getEmailURI = (address: string) => `mailto:${address}`;

/** With "telprompt", iOS asks for confirmation before it calls. */
export const getPhoneNumberURI = (number: string) => `${isIOS ? 'telprompt' : 'tel'}:${number}`;
