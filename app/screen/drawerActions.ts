import { actionTypes } from '@/core/actionTypes/actionTypes';

/** One row of the menu drawer. */
export type MenuDrawerEntry = {
  icon: string;
  /** Translated by whoever opens the menu. */
  text: string;
  onPress?: () => unknown;
  /** Hides the drawer once the action has settled, however it ended. */
  closeOnActionCompleted?: boolean;
};

export const showPronosticsTermsAndConditionsDrawer = () => ({
  type: actionTypes.DRAWERS_SHOW_PRONOSTICS_TERMS_AND_CONDITIONS,
});

export const hidePronosticsTermsAndConditionsDrawer = () => ({
  type: actionTypes.DRAWERS_HIDE_PRONOSTICS_TERMS_AND_CONDITIONS,
});

export const showTournamentInformationDrawer = <Tournament>(tournament: Tournament) => ({
  type: actionTypes.DRAWERS_SHOW_TOURNAMENT_INFORMATION,
  payload: tournament,
});

export const hideTournamentInformationDrawer = () => ({
  type: actionTypes.DRAWERS_HIDE_TOURNAMENT_INFORMATION,
});

export const openMenuDrawer = (entries: MenuDrawerEntry[]) => ({
  type: actionTypes.OPEN_MENU_DRAWER,
  payload: entries,
});

export const closeMenuDrawer = () => ({ type: actionTypes.CLOSE_MENU_DRAWER });
