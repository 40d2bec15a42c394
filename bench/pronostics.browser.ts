import { expect, tab } from '../e2e/guide';
import { NOW, openTournament, VENUE_LINK } from '../e2e/openTournament';
import { demoAccounts } from '../server/demo/accounts';
import { withApp } from './harness/browser';
import { countCalls } from './harness/countCalls';
import { reportCount } from './harness/report';

export const measure = () =>
  withApp(async (page, guide) => {
    await guide.resetAt(page, NOW);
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
    const addGoal = page.getByRole('button', { name: 'Un but de plus' }).first();
    await addGoal.hover();
    const step = await countCalls(page, ['PronosticBox'], () => addGoal.click());
    reportCount('A press on a stepper: bet boxes rendered', step.PronosticBox, 1);
  });
