import { type IconName, icons } from './icons';

export const isIconName = (name: string): name is IconName => Object.hasOwn(icons, name);

/** Of a server's picture, wherever that server runs, or of one that is still on this device. */
export const isImageURL = (name: string) => /^(https?|file|blob|data):/i.test(name);

/** Names that come from the server may be unknown: "categories-fallback" is there to take their place. */
export const iconExists = (name: string) => isIconName(name) || isImageURL(name);
