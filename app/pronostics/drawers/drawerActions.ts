import { actionTypes } from '@/core/actionTypes/actionTypes';

import type { Tournament } from '../tournaments/Tournament';

export const showPronosticsTermsAndConditionsDrawer = () => ({
  type: actionTypes.DRAWERS_SHOW_PRONOSTICS_TERMS_AND_CONDITIONS,
});

export const hidePronosticsTermsAndConditionsDrawer = () => ({
  type: actionTypes.DRAWERS_HIDE_PRONOSTICS_TERMS_AND_CONDITIONS,
});

export const showTournamentInformationDrawer = (tournament: Tournament) => ({
  type: actionTypes.DRAWERS_SHOW_TOURNAMENT_INFORMATION,
  payload: tournament,
});

export const hideTournamentInformationDrawer = () => ({
  type: actionTypes.DRAWERS_HIDE_TOURNAMENT_INFORMATION,
});
