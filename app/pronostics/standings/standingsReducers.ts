/*
 * Stores the standings of each venue's tournaments in four slices: the ranking entries, the user's
 * ranking info, the user's position and the number of participants. Each reducer waits for the
 * success phase of one fetch action and otherwise returns the state it was given, so a pending or
 * failed request leaves earlier data in place. The action's `meta` says which venue and tournament
 * a value belongs to. All four are wrapped in `clearedAtLogout` on export.
 */
import { Map } from 'immutable';

import { PronosticsActionTypes as types } from '@/core/actionTypes/PronosticsActionTypes';
import type { Action } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';

import { type ByVenueTournament, valueFor, withValue } from '../ByVenueTournament';
import {
  PRONOSTICS_RANKING_ENTRIES_PER_PAGE,
  type RankingEntry,
  type UserRankingInfo,
} from './standingsRecords';

type Rankings = ByVenueTournament<readonly RankingEntry[]>;

const venueTournamentsRankings = (state: Rankings = Map(), action: Action): Rankings => {
  if (action.type !== types.PRONOSTICS_FETCH_VENUE_TOURNAMENT_RANKING || action.phase !== 'success')
    return state;
  const { payload, meta } = action;
  const stored = valueFor(state, meta) ?? [];
  // Fetching a page again drops the pages after it, which may no longer follow on from it.
  const before = stored.slice(0, (meta.page - 1) * PRONOSTICS_RANKING_ENTRIES_PER_PAGE);
  // With 30 entries stored and 10 per page, a new page 2 keeps `slice(0, 10)` and appends its own
  // 10, which leaves 20. For page 1 the slice is empty, so the new page replaces the whole list.
  return withValue(state, meta, [...before, ...payload.ranking]);
};

type UserInfos = ByVenueTournament<UserRankingInfo>;

const venueTournamentsUserRankingInfo = (state: UserInfos = Map(), action: Action): UserInfos => {
  if (action.type !== types.PRONOSTICS_FETCH_VENUE_TOURNAMENT_USER_INFO || action.phase !== 'success')
    return state;
  // A successful response may come without this info, and then the info stored earlier stays.
  const info = action.payload.user_ranking_info;
  return info ? withValue(state, action.meta, info) : state;
};

/**
 * Here null is a real answer from the server and is stored as such.
 */
type Positions = ByVenueTournament<number | null>;

const venueTournamentsUserPosition = (state: Positions = Map(), action: Action): Positions =>
  action.type === types.PRONOSTICS_FETCH_VENUE_TOURNAMENT_USER_POSITION && action.phase === 'success'
    ? withValue(state, action.meta, action.payload)
    : state;

type Counts = ByVenueTournament<number>;

const venueTournamentsTotalParticipants = (state: Counts = Map(), action: Action): Counts =>
  action.type === types.PRONOSTICS_FETCH_VENUE_TOURNAMENT_TOTAL_PARTICIPANTS && action.phase === 'success'
    ? withValue(state, action.meta, action.payload)
    : state;

export const standingsReducers = {
  venueTournamentsRankings: clearedAtLogout(venueTournamentsRankings),
  venueTournamentsUserRankingInfo: clearedAtLogout(venueTournamentsUserRankingInfo),
  venueTournamentsUserPosition: clearedAtLogout(venueTournamentsUserPosition),
  venueTournamentsTotalParticipants: clearedAtLogout(venueTournamentsTotalParticipants),
};
