import { accountID } from '../../accounts/demo/people';
import { demoAccounts } from '../../demo/accounts';
import { Random } from '../../demo/Random';
import type { Bet } from '../placedBets';
import type { VenueTournament } from '../Tournament';
import { randomOutcome } from './games';

/** A deleted account has no e-mail address. */
const DELETED_USER_ID = accountID('');

const PLAYER_IDS = [
  ...[demoAccounts.main, demoAccounts.friend, demoAccounts.private].map(accountID),
  ...Array.from({ length: 23 }, (_, index) => String(index + 6)),
  DELETED_USER_ID,
];

/** The regulars bet as soon as betting opens. A bet depends only on its player and game, so none is stored. */
export const demoBets = ({ id, tournament }: VenueTournament, now: number): Bet[] =>
  tournament.games
    .filter((game) => game.bettingOpensAt <= now)
    .flatMap((game) =>
      PLAYER_IDS.flatMap((userID) => {
        const random = new Random(`bet of ${userID} on ${game.id}`);
        if (!random.chance(0.7)) return [];
        return {
          // Negative ids stay clear of those of the placed bets.
          id: -(game.id * 100 + Number(userID)),
          userID,
          venueTournamentID: id,
          gameID: game.id,
          prediction: random.chance(0.2) ? game.result : randomOutcome(random, game),
          placedAt: game.bettingOpensAt,
        };
      }),
    );
