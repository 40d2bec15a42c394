import { isURL } from '@/core/texts/formatValidators';

import { type IconName, icons } from './icons';

export const isIconName = (name: string): name is IconName => Object.hasOwn(icons, name);

/** Names that come from the server may be unknown: "categories-fallback" is there to take their place. */
export const iconExists = (name: string) => isIconName(name) || isURL(name);
