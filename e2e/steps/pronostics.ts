import type { Page } from '@playwright/test';

import { championshipGame, championshipGameIDAt } from '../../server/pronostics/demo/games';
import type { Game } from '../../server/pronostics/Tournament';
import { tab } from '../guide';
import { NOW } from '../NOW';
import { button, press } from './controls';

/** This game is half an hour old, so no betting window closes and no ranking changes during a run. */
export const LIVE_ID = championshipGameIDAt(NOW.getTime());

/** These are the next two games. One takes a bet on its score, the other on its winner. */
export const [scoreGame, winnerGame] = (LIVE_ID % 2 === 0 ? [1, 2] : [2, 1]).map((step) =>
  championshipGame(LIVE_ID + step),
) as [Game, Game];

/** Leads from the venue's screen through the terms to its running tournament. */
export const openTournament = async (page: Page) => {
  await tab(page, 'Pronostics').click();
  await page.getByRole('checkbox').click();
  await press(page, /^Commencer à pronostiquer/, /Trophée des Gones/);
};

export const boxOf = (page: Page, { teams }: Game) => {
  const box = page.getByRole('group', { name: teams.map(({ shortName }) => shortName).join(' - ') });
  return {
    box,
    validate: button(box, 'Valider'),
    validated: button(box, 'Validé'),
    team: (side: 0 | 1) => button(box, teams[side].shortName),
    addGoal: (side: 0 | 1) => press(box, `Un but de plus pour ${teams[side].shortName}`),
    removeGoal: (side: 0 | 1) => press(box, `Un but de moins pour ${teams[side].shortName}`),
  };
};
