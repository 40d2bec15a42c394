import { Random } from '../../demo/Random';
import { DAY, HOUR } from '../../world/durations';
import type { Game, Outcome } from '../Tournament';
import { teamAt, teams } from './teams';

const GAME_DURATION = 2 * HOUR;
const GOALS = [0, 0, 1, 1, 1, 2, 2, 3, 4];
const CITIES = ['Lyon', 'Lyon', 'Villeurbanne', 'Caluire'];

export const randomOutcome = (random: Random, game: Pick<Game, 'teams' | 'needsWinner'>): Outcome => {
  const [home, away] = game.teams;
  const score = { [home.id]: random.pick(GOALS), [away.id]: random.pick(GOALS) };
  const isShootOut = game.needsWinner && score[home.id] === score[away.id];
  return { score, ...(isShootOut && { tie_winner_id: random.pick(game.teams).id }) };
};

type Fixture = Omit<Game, 'city' | 'endsAt' | 'result'>;

const gameOf = (fixture: Fixture, result?: Outcome): Game => {
  const random = new Random(`game ${fixture.id}`);
  return {
    ...fixture,
    city: random.pick(CITIES),
    endsAt: fixture.startsAt + GAME_DURATION,
    result: result ?? randomOutcome(random, fixture),
  };
};

/**
 * The championship never pauses: each game starts when the last one ends, and its id counts the games since the epoch.
 * So one is always live, and a bet still meets its result however long the server was stopped.
 */
export const championshipGameIDAt = (time: number) => Math.floor(time / GAME_DURATION);

export const championshipGame = (id: number): Game => {
  // In a round robin the last team stays put while the others rotate around it.
  const rotating = teams.length - 1;
  const gamesPerRound = teams.length / 2;
  const round = Math.floor(id / gamesPerRound) % rotating;
  const offset = id % gamesPerRound;
  const opponent = offset === 0 ? rotating : (round + rotating - offset) % rotating;
  return gameOf({
    id,
    teams: [teamAt((round + offset) % rotating), teamAt(opponent)],
    phase: 'CHAMPIONSHIP',
    needsWinner: id % 2 === 0,
    bettingOpensAt: (id - 4) * GAME_DURATION,
    startsAt: id * GAME_DURATION,
  });
};

/** The ids of the cup games lie below this one, and those of the championship above it. */
export const LAST_CUP_GAME_ID = 999;

type CupPlan = [
  stage: Exclude<Game['phase'], 'GROUP' | 'CHAMPIONSHIP'> | 'A' | 'B',
  daysFromToday: number,
  home: number,
  away: number,
  /** A game that has been played has its goals, and after a shoot-out its winner. */
  played?: [home: number, away: number, tieWinner?: number],
];

export const cupGames = (today: Date, firstID: number, plans: CupPlan[]): Game[] =>
  plans.map(([stage, days, homeIndex, awayIndex, played], index) => {
    const [home, away] = [teamAt(homeIndex), teamAt(awayIndex)];
    const startsAt = new Date(
      today.getFullYear(),
      today.getMonth(),
      today.getDate() + days,
      20,
      30,
    ).getTime();
    const isGroup = stage === 'A' || stage === 'B';
    return gameOf(
      {
        id: firstID + index,
        teams: [home, away],
        ...(isGroup ? { phase: 'GROUP', group: stage } : { phase: stage }),
        needsWinner: !isGroup,
        bettingOpensAt: startsAt - 5 * DAY,
        startsAt,
      },
      played && {
        score: { [home.id]: played[0], [away.id]: played[1] },
        ...(played[2] !== undefined && { tie_winner_id: teamAt(played[2]).id }),
      },
    );
  });
