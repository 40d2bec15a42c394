/*
 * Reads the current language code, with its type derived from the reducers.
 */
import type { StateOf } from '@/core/store/featureState';

import type { localeReducers } from './localeReducers';

export type LocaleState = StateOf<typeof localeReducers>;

export const getCurrentLocale = (state: LocaleState) => state.currentLocale;
