/*
 * Keeps which of the two pronostics drawers is open, and the tournament that the second one
 * describes. Each reducer answers one pair of show and hide actions and returns its state
 * unchanged for any other action.
 */
import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Action } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';

import type { Tournament } from '../tournaments/Tournament';

const showingPronosticsTermsAndConditionsDrawer = (state = false, { type }: Action): boolean => {
  if (type === actionTypes.DRAWERS_SHOW_PRONOSTICS_TERMS_AND_CONDITIONS) return true;
  if (type === actionTypes.DRAWERS_HIDE_PRONOSTICS_TERMS_AND_CONDITIONS) return false;
  return state;
};

const showingTournamentInformationDrawer = (state = false, { type }: Action): boolean => {
  if (type === actionTypes.DRAWERS_SHOW_TOURNAMENT_INFORMATION) return true;
  if (type === actionTypes.DRAWERS_HIDE_TOURNAMENT_INFORMATION) return false;
  return state;
};

/**
 * Answers the same two actions as the flag above, so the flag is true exactly while a tournament
 * is held. It keeps the instance that came with the action: later copies of that tournament don't
 * replace it.
 */
const informationDrawerTournament = (
  state: Tournament | null = null,
  { type, payload }: Action,
): Tournament | null => {
  if (type === actionTypes.DRAWERS_SHOW_TOURNAMENT_INFORMATION) return payload;
  if (type === actionTypes.DRAWERS_HIDE_TOURNAMENT_INFORMATION) return null;
  return state;
};

/**
 * Flag and tournament get the same wrapper, so that a reset can't clear one without the other.
 */
export const drawerReducers = {
  informationDrawerTournament: clearedAtLogout(informationDrawerTournament),
  showingPronosticsTermsAndConditionsDrawer: clearedAtLogout(showingPronosticsTermsAndConditionsDrawer),
  showingTournamentInformationDrawer: clearedAtLogout(showingTournamentInformationDrawer),
};
