import { laterCatalogues } from './laterCatalogues';
import { startCatalogues } from './startCatalogues';

/** All texts that the app brings. Only types and tests may import it, because it would put all into the start bundle. */
export const builtInCatalogues = {
  en: { ...startCatalogues.en, ...laterCatalogues.en },
  fr: { ...startCatalogues.fr, ...laterCatalogues.fr },
};
