/*
 * Keeps the rows of the open menu drawer, where null means closed. Opening replaces any earlier
 * rows.
 */
import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Action } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import type { StateOf } from '@/core/store/featureState';

import type { MenuDrawerEntry } from './drawerActions';

export const menuDrawerEntries = clearedAtLogout(
  (state: MenuDrawerEntry[] | null = null, { type, payload }: Action): MenuDrawerEntry[] | null => {
    if (type === actionTypes.OPEN_MENU_DRAWER) return payload;
    return type === actionTypes.CLOSE_MENU_DRAWER ? null : state;
  },
);

export const menuDrawerReducers = { menuDrawerEntries };

/**
 * Compares with null instead of checking the length, so a drawer opened with an empty list counts
 * as open.
 */
export const isMenuDrawerOpen = (state: StateOf<typeof menuDrawerReducers>) =>
  state.menuDrawerEntries !== null;
