import { type IconName, icons } from './icons';

export const isIconName = (name: string): name is IconName => Object.hasOwn(icons, name);

/** Local schemes count too, because a picked image has not been uploaded yet. */
export const isImageURL = (name: string) => /^(https?|file|blob|data):/i.test(name);

/** The server may send icon names that this build lacks, and callers then use "categories-fallback". */
export const iconExists = (name: string) => isIconName(name) || isImageURL(name);
