import { isIOS } from '../edition/layoutConstants';

export const getEmailURI = (address: string) => `mailto:${address}`;

/** On iOS the system asks before it calls. */
export const getPhoneNumberURI = (number: string) => `${isIOS ? 'telprompt' : 'tel'}:${number}`;
