import type { StateOf } from '@/core/store/featureState';

import type { currentLocale } from './localeReducers';

export type LocaleState = StateOf<{ currentLocale: typeof currentLocale }>;

export const getCurrentLocale = (state: LocaleState) => state.currentLocale;
