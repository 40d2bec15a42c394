/*
 * Keeps the menu drawer's entries, with null for a closed drawer, so one value holds both the
 * content and the open state.
 */
import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Action } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';

import type { MenuDrawerEntry } from './drawerActions';

export const menuDrawerEntries = clearedAtLogout(
  (
    state: MenuDrawerEntry[] | null = null,
    { type, payload }: Action<MenuDrawerEntry[]>,
  ): MenuDrawerEntry[] | null => {
    // Without a payload the drawer stays closed, while an empty array counts as open.
    if (type === actionTypes.OPEN_MENU_DRAWER) return payload ?? null;
    return type === actionTypes.CLOSE_MENU_DRAWER ? null : state;
  },
);

export const isMenuDrawerOpen = (state: { menuDrawerEntries: MenuDrawerEntry[] | null }) =>
  state.menuDrawerEntries !== null;
