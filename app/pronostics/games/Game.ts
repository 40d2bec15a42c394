/*
 * Joins a parsed game record with the user's bet and answers what the screens ask about it:
 * whether it can be bet on, whether it is being played, who has won and which texts describe it.
 * The states in time compare its dates with the clock through timeOf. Goals are looked up by
 * participant id, whereas first and second participant depend on the order of the participants in
 * the record.
 */
import { formatGameDate } from '@/core/dates/dateRanges';

import type { Bet } from '../bets/Bet';
import {
  BET_TYPE_SCORE_AND_WINNER,
  type BetType,
  type GameRecord,
  type GameResult,
  type Score,
} from './gameRecord';
import { getPhaseTranslation, MATCH_PHASE_GROUP } from './matchPhases';
import { Participant } from './Participant';

/** A missing date compares as the epoch. An invalid one gives NaN, which fails every comparison. */
export const timeOf = (date: Date | null) => date?.getTime() ?? 0;

/**
 * Includes the start and excludes the end: from 10 until 20 covers 10 but not 20. A missing start
 * counts as long past, while a missing end is 0 and makes the answer false.
 */
const isNowBetween = (from: Date | null, until: Date | null) => {
  const now = Date.now();
  return timeOf(from) <= now && now < timeOf(until);
};

/** Its states read the clock each time, so they can change while the model stays the same. */
export class Game {
  constructor(
    readonly id: number,
    readonly city: string | undefined,
    readonly startsAt: Date | null,
    readonly endsAt: Date | null,
    readonly pronosticableFrom: Date | null,
    readonly pronosticableUntil: Date | null,
    readonly betType: BetType | undefined,
    readonly participants: readonly Participant[],
    readonly additionalData: GameRecord['additional_data'],
    readonly currentUserBet: Bet | undefined,
    readonly result: GameResult | null,
  ) {}

  /**
   * The names of the participants are fixed in this locale, so another language needs a new model.
   * Several neighbouring arguments share the type of a date or null, so the compiler won't notice
   * if two of them are swapped.
   */
  static fromJSON(record: GameRecord, bet: Bet | undefined, locale: string) {
    return new Game(
      record.id,
      record.city,
      record.starting_datetime,
      record.ending_datetime,
      record.pronosticable_from,
      record.pronosticable_until,
      record.bet_type,
      record.participants.map((participant) => Participant.fromJSON(participant, locale)),
      record.additional_data,
      bet,
      record.result,
    );
  }

  get isPronosticableNow() {
    return isNowBetween(this.pronosticableFrom, this.pronosticableUntil);
  }

  get canBeBet() {
    return this.isPronosticableNow;
  }

  get isOnGoing() {
    return isNowBetween(this.startsAt, this.endsAt);
  }

  /**
   * A game without an end date has ended by this rule, but one with an invalid date has not, as
   * the comparison with NaN fails.
   */
  get hasEnded() {
    return Date.now() >= timeOf(this.endsAt);
  }

  get hasCurrentBet() {
    return this.currentUserBet !== undefined;
  }

  get hasResults() {
    return this.result !== null;
  }

  /**
   * Tells a bet whose points are still undefined from one that earned nothing; the two getters for
   * points return 0 in both cases.
   */
  get earnedPointsAreReady() {
    return this.currentUserBet?.earnedPoints !== undefined;
  }

  get shouldSelectWinnerOnTie() {
    return this.betType === BET_TYPE_SCORE_AND_WINNER;
  }

  /**
   * Has one entry for each participant, keyed by id: goals of 2 and 0 for the ids 7 and 9 give {
   * 7: 2, 9: 0 }. Without a bet it is empty.
   */
  get currentBetScore(): Score {
    const bet = this.currentUserBet;
    return bet
      ? Object.fromEntries(this.participants.map(({ id }) => [id, bet.getGoalsForParticipant(id)]))
      : {};
  }

  get earnedPointsByCorrectWinner() {
    return this.currentUserBet?.earnedPoints?.winner_prediction_points ?? 0;
  }

  get earnedPointsByGoals() {
    return this.currentUserBet?.earnedPoints?.score_prediction_points ?? 0;
  }

  get hasAtLeastTwoParticipants() {
    return this.participants.length >= 2;
  }

  /**
   * A lone participant is not returned, so that the first and the second are either both there or
   * both undefined.
   */
  get firstParticipant() {
    return this.hasAtLeastTwoParticipants ? this.participants[0] : undefined;
  }

  get secondParticipant() {
    return this.participants[1];
  }

  /**
   * Only missing goals become a dash; 0 stays 0.
   */
  get firstParticipantGoals() {
    return this.goalsOf(this.firstParticipant) ?? '-';
  }

  get secondParticipantGoals() {
    return this.goalsOf(this.secondParticipant) ?? '-';
  }

  get isFirstParticipantWinner() {
    return this.isParticipantWithIndexTheWinner(0);
  }

  get isSecondParticipantWinner() {
    return this.isParticipantWithIndexTheWinner(1);
  }

  /**
   * Meant for the indexes 0 and 1, since any index but 0 is compared with the first participant.
   * At 1-1 neither side has more goals, so tie_winner_id decides. If the goals of either side are
   * missing, the comparison of goals names no winner.
   */
  isParticipantWithIndexTheWinner(index: number) {
    const participant = this.participants[index];
    if (!this.result || !participant) return false;
    const goals = this.goalsOf(participant);
    const conceded = this.goalsOf(this.participants[index === 0 ? 1 : 0]);
    const hasMoreGoals = goals !== undefined && conceded !== undefined && goals > conceded;
    return hasMoreGoals || this.result.tie_winner_id === participant.id;
  }

  /**
   * The English text for group B is "Group B". sortPhaseNames builds the same texts to find their
   * place, so a change of this format has to be made there too.
   */
  getCurrentPhaseText(locale: string) {
    const { match_phase, group } = this.additionalData ?? {};
    const name = getPhaseTranslation(match_phase, locale);
    return match_phase === MATCH_PHASE_GROUP && group ? `${name} ${group}` : name;
  }

  /**
   * Both a missing date, which gives 0, and an invalid one, which gives NaN, are falsy here and
   * never reach the formatter.
   */
  getFormattedStartingDate(locale: string) {
    return timeOf(this.startsAt) ? formatGameDate(this.startsAt, locale) : undefined;
  }

  /**
   * Empty parts are left out first, so the dash appears only between a city and a date.
   */
  getFormattedCityAndStartingDate(locale: string) {
    return [this.city, this.getFormattedStartingDate(locale)].filter((part) => !!part).join(' - ');
  }

  private goalsOf(participant?: Participant) {
    return participant && this.result?.score[participant.id];
  }
}
