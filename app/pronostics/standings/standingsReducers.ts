import { PronosticsActionTypes as types } from '@/core/actionTypes/PronosticsActionTypes';

import { venueTournamentSlice } from '../venueTournamentSlice';
import {
  PRONOSTICS_RANKING_ENTRIES_PER_PAGE,
  type RankingEntry,
  type UserRankingInfo,
} from './standingsRecords';

export const standingsReducers = {
  venueTournamentsRankings: venueTournamentSlice<readonly RankingEntry[]>({
    // Fetching a page again drops the pages after it, which may no longer follow on from it.
    [types.PRONOSTICS_FETCH_VENUE_TOURNAMENT_RANKING]: ({ payload, meta }, stored = []) => [
      ...stored.slice(0, (meta.page - 1) * PRONOSTICS_RANKING_ENTRIES_PER_PAGE),
      ...payload.ranking,
    ],
  }),
  venueTournamentsUserRankingInfo: venueTournamentSlice<UserRankingInfo>({
    [types.PRONOSTICS_FETCH_VENUE_TOURNAMENT_USER_INFO]: ({ payload }) => payload.user_ranking_info,
  }),
  venueTournamentsUserPosition: venueTournamentSlice<number | null>({
    [types.PRONOSTICS_FETCH_VENUE_TOURNAMENT_USER_POSITION]: ({ payload }) => payload,
  }),
  venueTournamentsTotalParticipants: venueTournamentSlice<number>({
    [types.PRONOSTICS_FETCH_VENUE_TOURNAMENT_TOTAL_PARTICIPANTS]: ({ payload }) => payload,
  }),
};
