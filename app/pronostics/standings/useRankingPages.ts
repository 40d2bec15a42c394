import { useCallback, useEffect, useRef, useState } from 'react';

import { useReconnect } from '@/core/react/useReconnect';
import { useActionCreators } from '@/screen/useActionCreators';

import type { VenueTournamentKey } from '../ByVenueTournament';
import { PRONOSTICS_RANKING_ENTRIES_PER_PAGE, type RankingPage } from './standingsRecords';

type RankingProgress = {
  /** A short page doesn't count, so it is requested again and may have grown by then. */
  lastFullPage: number;
  /** This is when the server last changed the ranking that is shown. */
  updatedAt: Date | null;
};

type Outcome = { mayHaveMore: boolean; error?: unknown };

/** Returns null when the ranking has changed since the earlier pages, so that it has to start over. */
export const progressAfter = (
  { updatedAt }: RankingProgress,
  page: number,
  { ranking, updated_at }: RankingPage,
): RankingProgress | null => {
  if (page > 1 && updatedAt && updated_at && updated_at > updatedAt) return null;
  const isFull = ranking.length === PRONOSTICS_RANKING_ENTRIES_PER_PAGE;
  return { lastFullPage: isFull ? page : page - 1, updatedAt: updated_at };
};

/** Loads the first page of a ranking on mount, and further pages one at a time. */
export const useRankingPages = ({ venueID, tournamentID }: VenueTournamentKey, onRestart: () => void) => {
  const { fetchVenueTournamentRanking } = useActionCreators();
  const progress = useRef<RankingProgress>({ lastFullPage: 0, updatedAt: null });
  const isBusy = useRef(false);
  const [{ fetching, ...outcome }, setStatus] = useState<Outcome & { fetching: boolean }>({
    fetching: true,
    mayHaveMore: false,
  });

  const loadNextPage = useCallback(() => {
    const load = async (page: number): Promise<Outcome> => {
      const result = await fetchVenueTournamentRanking(venueID, tournamentID, page);
      if (result.error || result.stale) return { mayHaveMore: false, error: result.error && result.payload };
      const next = progressAfter(progress.current, page, result.payload);
      progress.current = next ?? { lastFullPage: 0, updatedAt: null };
      if (next) return { mayHaveMore: next.lastFullPage === page };
      onRestart();
      return load(1);
    };

    if (isBusy.current) return;
    isBusy.current = true;
    setStatus({ fetching: true, mayHaveMore: false });
    void load(progress.current.lastFullPage + 1).then((ended) => {
      isBusy.current = false;
      setStatus({ fetching: false, ...ended });
    });
  }, [fetchVenueTournamentRanking, venueID, tournamentID, onRestart]);

  useEffect(() => loadNextPage(), [loadNextPage]);

  useReconnect(loadNextPage, !!outcome.error);

  return { fetching, ...outcome, loadNextPage };
};
