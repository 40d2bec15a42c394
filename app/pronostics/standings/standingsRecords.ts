/*
 * Turns the server's ranking pages and user info into records with numeric points and a user for
 * each entry, even where the server sends none.
 */
import { parseOptionalDate, parseText, tryWithDefault } from '@/core/serialization/serializationHelpers';

import { parseBet, type ServerBet } from '../bets/betRecord';

export const PRONOSTICS_RANKING_ENTRIES_PER_PAGE = 10;

/** Every deleted account gets this id, so it can't serve as the key of a row. */
export const RANKING_DUMMY_USER_ID = 'ranking-dummy-user';

export type UserRankingInfo = { winner_points: number; score_points: number };
export type RankingUserRecord = { id: string; first_name: string; last_name: string };
export type RankingEntry<User = RankingUserRecord> = UserRankingInfo & { user: User };

type ServerRankingEntry = UserRankingInfo & { user?: RankingUserRecord | null };

/**
 * Numeric strings are converted, and whatever isn't a number counts as 0, so that adding the two
 * always gives a number.
 */
const parseRankingInfo = ({ winner_points, score_points }: UserRankingInfo): UserRankingInfo => ({
  winner_points: Number(winner_points) || 0,
  score_points: Number(score_points) || 0,
});

/**
 * A missing user gets the shared dummy id, which RankingUser checks to tell that an account is
 * disabled.
 */
const parseRankingUser = (user: ServerRankingEntry['user']): RankingUserRecord => ({
  id: user?.id ?? RANKING_DUMMY_USER_ID,
  first_name: user ? parseText(user.first_name) : 'User',
  last_name: parseText(user?.last_name),
});

const parseRankingEntry = (entry: ServerRankingEntry): RankingEntry => ({
  ...parseRankingInfo(entry),
  user: parseRankingUser(entry.user),
});

/**
 * There is no fallback for the list itself: if it isn't an array, this throws and the request is
 * rejected.
 */
export const parseRanking = (page: { data: ServerRankingEntry[]; updated_at?: string | null }) => ({
  ranking: page.data.map(parseRankingEntry),
  updated_at: parseOptionalDate(page.updated_at),
});

/**
 * The two parts fall back separately, so unreadable points don't cost the bets. Within the bets,
 * one that throws makes the whole list undefined.
 */
export const parseUserInfo = ({
  user_ranking_info,
  bets,
}: {
  user_ranking_info: UserRankingInfo;
  bets: ServerBet[];
}) => ({
  user_ranking_info: tryWithDefault(() => parseRankingInfo(user_ranking_info), undefined),
  /** They are undefined when the list is unreadable, which tells nothing about the user's bets. */
  bets: tryWithDefault(() => bets.map(parseBet), undefined),
});

export type RankingPage = ReturnType<typeof parseRanking>;
export type TournamentUserInfo = ReturnType<typeof parseUserInfo>;
