import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Action } from '@/core/store/actions';
import { keptAtLogout } from '@/core/store/keptAtLogout';

/** It holds a language code, or null until the first launch has asked the device. */
export const currentLocale = keptAtLogout((state: string | null = null, action: Action): string | null =>
  action.type === actionTypes.SET_CURRENT_LOCALE ? action.payload : state,
);

export const localeReducers = { currentLocale };
