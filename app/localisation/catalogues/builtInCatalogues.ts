import { accessibilityEn } from './accessibility.en';
import { accessibilityFr } from './accessibility.fr';
import { accountsEn } from './accounts.en';
import { accountsFr } from './accounts.fr';
import { fanWallEn } from './fanWall.en';
import { fanWallFr } from './fanWall.fr';
import { generalEn } from './general.en';
import { generalFr } from './general.fr';
import { homeEn } from './home.en';
import { homeFr } from './home.fr';
import { itemDetailEn } from './itemDetail.en';
import { itemDetailFr } from './itemDetail.fr';
import { pairvoEn } from './pairvo.en';
import { pairvoFr } from './pairvo.fr';
import { profilesEn } from './profiles.en';
import { profilesFr } from './profiles.fr';
import { proItemsEn } from './proItems.en';
import { proItemsFr } from './proItems.fr';
import { pronosticsEn } from './pronostics.en';
import { pronosticsFr } from './pronostics.fr';

/** These translations are part of the start bundle. The long terms and conditions come with their screen. */
export const builtInCatalogues = {
  en: {
    ...generalEn,
    ...accountsEn,
    ...homeEn,
    ...itemDetailEn,
    ...pronosticsEn,
    ...fanWallEn,
    ...profilesEn,
    ...proItemsEn,
    ...pairvoEn,
    ...accessibilityEn,
  },
  fr: {
    ...generalFr,
    ...accountsFr,
    ...homeFr,
    ...itemDetailFr,
    ...pronosticsFr,
    ...fanWallFr,
    ...profilesFr,
    ...proItemsFr,
    ...pairvoFr,
    ...accessibilityFr,
  },
};
