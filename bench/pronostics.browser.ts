import { expect, tab } from '../e2e/guide';
import { VENUE_LINK } from '../e2e/steps/livelyVenue';
import { openTournament } from '../e2e/steps/pronostics';
import { demoAccounts } from '../server/demo/accounts';
import { championshipGame, championshipGameIDAt } from '../server/pronostics/demo/games';
import { withApp } from './harness/browser';
import { countCalls } from './harness/countCalls';
import { reportCount } from './harness/report';

export const measure = () =>
  withApp(async (page, guide) => {
    // The server goes back to the last kick-off, so that the ranking can't change during the run. The page keeps the
    // real clock, because a fake one hides the resource timings that `countCalls` reads.
    await guide.reset(new Date(championshipGame(championshipGameIDAt(Date.now())).startsAt));
    await guide.startAs(page, demoAccounts.main, VENUE_LINK);
    await openTournament(page);
    await tab(page, 'Classement').click();
    const rows = page.getByRole('row');
    await expect(rows).toHaveCount(21);

    const paging = await countCalls(page, ['RankingRow'], async () => {
      await rows.last().evaluate((row) => row.scrollIntoView());
      await expect(rows).toHaveCount(28);
    });
    reportCount('A ranking page of 7 players: rows rendered', paging.RankingRow, 7);

    await tab(page, 'Pronostics').click();
    const addGoal = page.getByRole('button', { name: 'Un but de plus' }).last();
    await addGoal.hover();
    const step = await countCalls(page, ['PronosticBox'], () => addGoal.click());
    reportCount('A press on a stepper: bet boxes rendered', step.PronosticBox, 1);
  });
