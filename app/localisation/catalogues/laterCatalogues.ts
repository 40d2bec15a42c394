import { accountsEn } from './later/accounts.en';
import { accountsFr } from './later/accounts.fr';
import { fanWallEn } from './later/fanWall.en';
import { fanWallFr } from './later/fanWall.fr';
import { itemDetailEn } from './later/itemDetail.en';
import { itemDetailFr } from './later/itemDetail.fr';
import { profilesEn } from './later/profiles.en';
import { profilesFr } from './later/profiles.fr';
import { proItemsEn } from './later/proItems.en';
import { proItemsFr } from './later/proItems.fr';
import { pronosticsEn } from './later/pronostics.en';
import { pronosticsFr } from './later/pronostics.fr';
import { termsAndConditionsEn } from './later/termsAndConditions.en';
import { termsAndConditionsFr } from './later/termsAndConditions.fr';

/** The texts that only the later screens need. */
export const laterCatalogues = {
  en: {
    ...accountsEn,
    ...fanWallEn,
    ...itemDetailEn,
    ...profilesEn,
    ...proItemsEn,
    ...pronosticsEn,
    ...termsAndConditionsEn,
  },
  fr: {
    ...accountsFr,
    ...fanWallFr,
    ...itemDetailFr,
    ...profilesFr,
    ...proItemsFr,
    ...pronosticsFr,
    ...termsAndConditionsFr,
  },
};
