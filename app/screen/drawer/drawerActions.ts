import type { Plain } from '@/core/actionTypes/ActionShapes';
import { actionTypes } from '@/core/actionTypes/actionTypes';

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    OPEN_MENU_DRAWER: Plain<MenuDrawerEntry[]>;
    CLOSE_MENU_DRAWER: Plain;
  }
}

/** One row of the menu drawer. */
export type MenuDrawerEntry = {
  icon: string;
  /** The caller passes it already translated. */
  text: string;
  onPress?: () => unknown;
  /** Hides the drawer once the action has settled, however it ended. */
  closeOnActionCompleted?: boolean;
  /** A spinner replaces the icon, and presses have no effect. */
  isRunning?: boolean;
};

export const openMenuDrawer = (entries: MenuDrawerEntry[]) => ({
  type: actionTypes.OPEN_MENU_DRAWER,
  payload: entries,
});

export const closeMenuDrawer = () => ({ type: actionTypes.CLOSE_MENU_DRAWER });
