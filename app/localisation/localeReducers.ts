import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Action } from '@/core/store/actions';

import type { LocaleState } from './localeSelectors';

export const currentLocale = (
  state: LocaleState['currentLocale'] = null,
  action: Action,
): LocaleState['currentLocale'] => (action.type === actionTypes.SET_CURRENT_LOCALE ? action.payload : state);
