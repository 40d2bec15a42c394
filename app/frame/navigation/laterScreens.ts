import { laterCatalogues } from '@/localisation/catalogues/laterCatalogues';
import { addBuiltInTexts } from '@/localisation/i18n';

addBuiltInTexts(laterCatalogues);

// Everything that the first screen can do without is one chunk, because Metro moves whatever two chunks share into
// the start bundle. A name that two features export is a compile error here.
export * from '@/accounts/screens';
export * from '@/fan_wall/screens';
export * from '@/home/screens';
export * from '@/item_detail/screens';
export * from '@/notifications/screens';
export * from '@/pairvo/screens';
export * from '@/pro_items/screens';
export * from '@/profiles/screens';
export * from '@/pronostics/screens';

export * from '../screens';
