/*
 * Creates the actions that open and close the terms drawer and the tournament drawer, and declares
 * their shapes for the whole app. The drawer reducers turn them into state.
 */
import type { Plain } from '@/core/actionTypes/ActionShapes';
import { actionTypes } from '@/core/actionTypes/actionTypes';

import type { Tournament } from '../tournaments/Tournament';

/**
 * Declaration merging adds these entries to the shared interface, so each key has to match the
 * action type that is dispatched below.
 */
declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    DRAWERS_SHOW_PRONOSTICS_TERMS_AND_CONDITIONS: Plain;
    DRAWERS_HIDE_PRONOSTICS_TERMS_AND_CONDITIONS: Plain;
    DRAWERS_SHOW_TOURNAMENT_INFORMATION: Plain<Tournament>;
    DRAWERS_HIDE_TOURNAMENT_INFORMATION: Plain;
  }
}

export const showPronosticsTermsAndConditionsDrawer = () => ({
  type: actionTypes.DRAWERS_SHOW_PRONOSTICS_TERMS_AND_CONDITIONS,
});

export const hidePronosticsTermsAndConditionsDrawer = () => ({
  type: actionTypes.DRAWERS_HIDE_PRONOSTICS_TERMS_AND_CONDITIONS,
});

/**
 * Carries the whole model, which the reducer stores as it is.
 */
export const showTournamentInformationDrawer = (tournament: Tournament) => ({
  type: actionTypes.DRAWERS_SHOW_TOURNAMENT_INFORMATION,
  payload: tournament,
});

export const hideTournamentInformationDrawer = () => ({
  type: actionTypes.DRAWERS_HIDE_TOURNAMENT_INFORMATION,
});
