import { accessibilityEn } from './start/accessibility.en';
import { accessibilityFr } from './start/accessibility.fr';
import { featuresEn } from './start/features.en';
import { featuresFr } from './start/features.fr';
import { generalEn } from './start/general.en';
import { generalFr } from './start/general.fr';
import { homeEn } from './start/home.en';
import { homeFr } from './start/home.fr';
import { pairvoEn } from './start/pairvo.en';
import { pairvoFr } from './start/pairvo.fr';

/** The texts of the start bundle. `laterCatalogues` come with the later screens. */
export const startCatalogues = {
  en: {
    ...accessibilityEn,
    ...featuresEn,
    ...generalEn,
    ...homeEn,
    ...pairvoEn,
  },
  fr: {
    ...accessibilityFr,
    ...featuresFr,
    ...generalFr,
    ...homeFr,
    ...pairvoFr,
  },
};
