import { expect, goToTab, recordRequests, tab } from '../e2e/guide';
import { sendNotification } from '../e2e/sendNotification';
import { demoAccounts } from '../server/demo/accounts';
import { withApp } from './harness/browser';
import { countCalls } from './harness/countCalls';
import { reportCount } from './harness/report';

const NOTIFICATIONS = 1000;
/** In milliseconds: long enough for the list to fill its window. */
const SETTLE = 2000;

export const measure = () =>
  withApp(async (page, guide) => {
    // A row renders again when its age reads differently, which "3 hours ago" won't do during the run.
    await guide.setClock(new Date(Date.now() - 3 * 3_600_000));
    for (let number = 1; number <= NOTIFICATIONS; number++) {
      await sendNotification(guide, demoAccounts.newcomer, `Nouvelle ${number}`, {
        notification_type: 'news',
      });
    }
    await guide.setClock(new Date());
    await guide.startAs(page, demoAccounts.newcomer);
    await goToTab(page, 'Notifications');
    const deleteButtons = page.getByRole('button', { name: 'Supprimer cette notification' });
    await deleteButtons.first().focus();
    await page.waitForTimeout(SETTLE);
    reportCount(`${NOTIFICATIONS} notifications: rows mounted`, await deleteButtons.count(), 60);

    const deletion = await countCalls(page, ['Cell', 'Notification'], async () => {
      await page.keyboard.press('Enter');
      await expect(tab(page, 'Notifications')).toHaveAccessibleName(new RegExp(`${NOTIFICATIONS - 1}`));
      await page.waitForTimeout(SETTLE);
    });
    // One row moves up into the rendered window.
    reportCount('A deletion: rows rendered', deletion.Cell, 1);
    reportCount('models built', deletion.Notification, 0);

    const marks = recordRequests(page, 'account/read');
    await goToTab(page, 'Ulvara');
    await expect(tab(page, 'Notifications')).toHaveAccessibleName('Notifications');
    reportCount('Marking all as read: requests', marks.length, 1);
  });
