/*
 * Builds the model of a tournament that the screens show, out of records that the store keeps
 * apart: the tournament itself, the venue's offer, the user's bets, the ranking and the number of
 * participants. `Tournament.fromJSON` joins them, picks the texts for one locale and keeps the
 * offered games in display order. Games and ranking entries go through caches, so that an
 * unchanged record yields the same object again and its row needn't render anew. The getters and
 * formatting methods then work from these fields alone.
 */
import { dayjs } from '@/core/dates/dateLocale';
import { formatDateRangeForTournamentsList } from '@/core/dates/dateRanges';
import { parseOptionalJSON } from '@/core/serialization/serializationHelpers';
import { modelCache } from '@/core/store/modelCache';
import { translatorFor } from '@/localisation/i18n';
import { getLocalizedProperty } from '@/localisation/localizedProperties';
import type { CellDataPropType } from '@/ui/cells/CellDataPropType';

import { Bet } from '../bets/Bet';
import type { BetRecord } from '../bets/betRecord';
import type { BetsByGame } from '../bets/betsReducers';
import { Game, timeOf } from '../games/Game';
import type { GameRecord } from '../games/gameRecord';
import { RankingUser } from '../standings/RankingUser';
import type { RankingEntry } from '../standings/standingsRecords';
import type { TournamentRecord, VenueTournamentSpec } from './tournamentRecord';

/**
 * The dates span all games of the phase, from the earliest start to the latest end.
 */
export type PhaseEntry = { games: Game[]; startingAt: Date | null; endingAt: Date | null };

/**
 * The cache depends on the record, the bet and the locale together, so a new bet rebuilds its own
 * game and leaves the others identical. Creating `Bet` inside the cached function matters: passed
 * in as a fresh object, it would defeat the cache.
 */
const gameOf = modelCache((record: GameRecord, bet: BetRecord | undefined, locale: string) =>
  Game.fromJSON(record, bet && Bet.fromJSON(bet), locale),
);

/** An entry keeps its identity when a further page arrives, so that its row doesn't render again. */
const rankingEntryOf = modelCache((entry: RankingEntry) => ({
  ...entry,
  user: RankingUser.fromJSON(entry.user),
}));

/** Live games come first, then the coming ones from the nearest, then the ended ones from the latest. */
const compareGames = (a: Game, b: Game) =>
  Number(b.isOnGoing) - Number(a.isOnGoing) ||
  Number(a.hasEnded) - Number(b.hasEnded) ||
  (timeOf(a.startsAt) - timeOf(b.startsAt)) * (a.hasEnded ? -1 : 1);

/** Unlike `Date`, Day.js reads a date without a time as local midnight. */
const parseDay = (text?: string) => (text && dayjs(text).isValid() ? dayjs(text).toDate() : undefined);

/** The document's shape is only checked by `toPrizeBlocks`. */
export const parsePrizes = ({ translations }: VenueTournamentSpec, locale: string) =>
  parseOptionalJSON(getLocalizedProperty(translations, 'prizes', locale));

/** This is a tournament as one venue runs it. */
export class Tournament {
  constructor(
    readonly id: number,
    readonly venueID: number,
    readonly name: string,
    readonly description: string,
    readonly sportName: string,
    readonly startingDate: Date | undefined,
    readonly endingDate: Date | undefined,
    readonly games: readonly Game[],
    readonly ranking: readonly RankingEntry<RankingUser>[],
    readonly totalParticipants: number,
    readonly prizes: unknown,
    /** Until then a game without a bet may still have one. */
    readonly areBetsKnown: boolean,
  ) {}

  /**
   * Missing parts get neutral values, so a tournament can be shown before all requests have ended:
   * no ranking gives an empty list, no count gives 0, and missing texts give ''. Missing bets are
   * different, because `areBetsKnown` has to tell "not loaded yet" from "loaded, but empty".
   */
  static fromJSON(
    record: TournamentRecord,
    venueID: number,
    spec: VenueTournamentSpec,
    bets: BetsByGame | undefined,
    ranking: readonly RankingEntry[] | undefined,
    totalParticipants: number | undefined,
    locale: string,
  ) {
    // The record lists all games of the tournament, of which a venue may offer a part. The filter
    // and map below produce a new array, so the in-place sort doesn't touch the stored record.
    const offeredIDs = new Set(spec.game_ids);
    return new Tournament(
      record.id,
      venueID,
      getLocalizedProperty(record.translations, 'name', locale) ?? '',
      record.translations[locale]?.description ?? '',
      getLocalizedProperty(record.game_type.translations, 'name', locale) ?? '',
      parseDay(record.starting_date),
      parseDay(record.ending_date),
      record.games
        .filter(({ id }) => offeredIDs.has(id))
        .map((game) => gameOf(game, bets?.get(game.id), locale))
        .sort(compareGames),
      ranking?.map((entry) => rankingEntryOf(entry)) ?? [],
      totalParticipants ?? 0,
      parsePrizes(spec, locale),
      bets !== undefined,
    );
  }

  /**
   * An unreadable day has become `undefined` by now, so it counts as missing here.
   */
  get hasDates() {
    return !!this.startingDate && !!this.endingDate;
  }

  get endedGamesWithResultsAndBets() {
    return this.games.filter((game) => game.hasEnded && game.hasResults && game.hasCurrentBet);
  }

  /**
   * Without both dates, the part after the bar stays empty, as in '5 Games | '.
   */
  getDataForTournamentListCell(locale: string): CellDataPropType {
    const gamesCount = this.getFormattedGamesCountForTournamentsList(locale);
    return {
      id: this.id,
      overline: this.sportName.toUpperCase(),
      title: this.name,
      meta: `${gamesCount} | ${this.getFormattedDurationForTournamentsList(locale) ?? ''}`,
      trailingIcon: 'arrow-right-simple',
    };
  }

  /**
   * An empty tournament has a text of its own instead of a count of 0.
   */
  getFormattedGamesCountForTournamentsList(locale: string) {
    const t = translatorFor(locale);
    const count = this.games.length;
    return count > 0
      ? t('pronostics_tournaments_list_games_count', { count })
      : t('pronostics_tournaments_list_no_games');
  }

  /**
   * Returns `undefined` unless both days are known, since half a range can't be formatted.
   */
  getFormattedDurationForTournamentsList(locale: string) {
    return this.hasDates
      ? formatDateRangeForTournamentsList(this.startingDate, this.endingDate, locale)
      : undefined;
  }

  /** Groups the games by their phase text. */
  getPhasesDict(locale: string) {
    // `Partial` makes a lookup possibly undefined, which is what lets `??=` below create the entry
    // at the first game of a phase.
    const phases: Partial<Record<string, PhaseEntry>> = {};
    for (const game of this.games) {
      const { startsAt, endsAt } = game;
      const phase = (phases[game.getCurrentPhaseText(locale)] ??= {
        games: [],
        startingAt: startsAt,
        endingAt: endsAt,
      });
      phase.games.push(game);
      // The first game doesn't settle the range, because ended games come latest first. If games
      // from the 18th and then the 15th share a phase, the start moves from the 18th to the 15th
      // and the end stays.
      if (timeOf(startsAt) < timeOf(phase.startingAt)) phase.startingAt = startsAt;
      if (timeOf(endsAt) > timeOf(phase.endingAt)) phase.endingAt = endsAt;
    }
    return phases;
  }
}
