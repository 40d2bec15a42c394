/*
 * Fetches the standings of a venue's tournament: the user's points and bets, the pages of the
 * ranking, the user's position and the number of participants. Each thunk starts its request,
 * chains the reading of the response onto it, and dispatches the promise with the venue and
 * tournament as meta. They all go through latest, which decides whether a request replaces earlier
 * ones. The last three read the same ranking endpoint in different ways.
 */
import type { Async } from '@/core/actionTypes/ActionShapes';
import { PronosticsActionTypes as types } from '@/core/actionTypes/PronosticsActionTypes';
import type { ActionResult, Thunk } from '@/core/store/actions';
import { takeLatest } from '@/core/store/takeLatest';
import { type CurrentUserState, getCurrentUserID } from '@/core/user/currentUserSelectors';

import type { VenueTournamentKey } from '../ByVenueTournament';
import { venueTournamentRankingURL, venueTournamentUserInfoURL } from '../pronosticsURLs';
import {
  parseRanking,
  parseUserInfo,
  PRONOSTICS_RANKING_ENTRIES_PER_PAGE,
  type RankingPage,
  type TournamentUserInfo,
} from './standingsRecords';

/**
 * Declaration merging adds these actions to the shared interface, each with its payload first and
 * its meta second.
 */
declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    PRONOSTICS_FETCH_VENUE_TOURNAMENT_USER_INFO: Async<TournamentUserInfo, VenueTournamentKey>;
    /**
     * The page is part of the meta because latest reads it to tell a first page from a further
     * one.
     */
    PRONOSTICS_FETCH_VENUE_TOURNAMENT_RANKING: Async<RankingPage, VenueTournamentKey & { page: number }>;
    PRONOSTICS_FETCH_VENUE_TOURNAMENT_USER_POSITION: Async<number | null, VenueTournamentKey>;
    PRONOSTICS_FETCH_VENUE_TOURNAMENT_TOTAL_PARTICIPANTS: Async<number, VenueTournamentKey>;
  }
}

const rankingPageURL = (venueID: number, tournamentID: number, page: number) =>
  `${venueTournamentRankingURL(venueID, tournamentID)}?per_page=${PRONOSTICS_RANKING_ENTRIES_PER_PAGE}&page=${page}`;

/** A request supersedes the earlier ones for the same venue and tournament, unless it asks for a further page. */
const latest = <Type extends string, Payload, Meta extends VenueTournamentKey & { page?: number }>(
  type: Type,
  promise: Promise<Payload>,
  meta: Meta,
) =>
  takeLatest(
    { type, promise, meta },
    { key: `${meta.venueID} ${meta.tournamentID}`, appends: (meta.page ?? 1) > 1 },
  );

export const fetchVenueTournamentUserInfo =
  (venueID: number, tournamentID: number): Thunk<Promise<ActionResult>> =>
  (dispatch, _getState, api) => {
    // Parsing is part of the promise, so a response that makes the parser throw rejects it just as
    // a failed request does.
    const info = api
      .get(venueTournamentUserInfoURL(venueID, tournamentID))
      .then(({ json }) => parseUserInfo(json.data));
    return dispatch(
      latest(types.PRONOSTICS_FETCH_VENUE_TOURNAMENT_USER_INFO, info, { venueID, tournamentID }),
    );
  };

export const fetchVenueTournamentRanking =
  (venueID: number, tournamentID: number, page: number): Thunk<Promise<ActionResult<RankingPage>>> =>
  (dispatch, _getState, api) => {
    const ranking = api
      .get(rankingPageURL(venueID, tournamentID, page))
      .then(({ json }) => parseRanking(json.data));
    // Page 1 replaces the requests before it, while page 2 and later ones are marked as appending.
    return dispatch(
      latest(types.PRONOSTICS_FETCH_VENUE_TOURNAMENT_RANKING, ranking, { venueID, tournamentID, page }),
    );
  };

/** Positions start at 1. An unranked user gets 0, and a guest null. */
export const fetchVenueTournamentUserPosition =
  (venueID: number, tournamentID: number): Thunk<Promise<ActionResult<number | null>>, CurrentUserState> =>
  (dispatch, getState, api) => {
    // Without page parameters the data is read as a plain list of entries, unlike the paged
    // response, whose data is an object with a total.
    const position = api.get(venueTournamentRankingURL(venueID, tournamentID)).then(({ json }) => {
      const entries: { user_id: string }[] = json.data;
      // The state is read once the response has arrived, so the position is that of whoever is
      // signed in by then.
      const userID = getCurrentUserID(getState());
      // An index of 2 gives position 3, and the -1 of a missing user becomes 0. A guest has to be
      // handled first, or they would look like an unranked user.
      return userID === null ? null : entries.findIndex(({ user_id }) => user_id === userID) + 1;
    });
    return dispatch(
      latest(types.PRONOSTICS_FETCH_VENUE_TOURNAMENT_USER_POSITION, position, { venueID, tournamentID }),
    );
  };

export const fetchVenueTournamentTotalParticipants =
  (venueID: number, tournamentID: number): Thunk<Promise<ActionResult<number>>> =>
  (dispatch, _getState, api) => {
    // Only the total of the first page is used, and its entries are dropped.
    const total = api
      .get(rankingPageURL(venueID, tournamentID, 1))
      .then(({ json }): number => json.data.total);
    return dispatch(
      latest(types.PRONOSTICS_FETCH_VENUE_TOURNAMENT_TOTAL_PARTICIPANTS, total, { venueID, tournamentID }),
    );
  };
