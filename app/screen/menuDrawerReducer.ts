import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Action } from '@/core/store/actions';

import type { MenuDrawerEntry } from './drawerActions';

export const menuDrawerEntries = (
  state: MenuDrawerEntry[] | null = null,
  { type, payload }: Action<MenuDrawerEntry[]>,
): MenuDrawerEntry[] | null => {
  if (type === actionTypes.OPEN_MENU_DRAWER) return payload ?? null;
  if (type === actionTypes.CLOSE_MENU_DRAWER || type === actionTypes.RESET) return null;
  return state;
};

export const isMenuDrawerOpen = (state: { menuDrawerEntries: MenuDrawerEntry[] | null }) =>
  state.menuDrawerEntries !== null;
