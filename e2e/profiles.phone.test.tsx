/*
 * Checks in the phone app that profiles open on the right person and page. Both tests launch the
 * app as the main demo account, open a route by its name, and then wait for headings and tabs,
 * because the screens appear asynchronously.
 */
import { screen } from '@testing-library/react-native';

import { demoAccounts } from '../server/demo/accounts';
import { launchApp, openRoute, user } from './phone';

test("a notification opens another user's profile", async () => {
  await launchApp({ as: demoAccounts.main });
  await openRoute('notificationsTab');
  await user.press(await screen.findByText('Aya aimerait vous rencontrer'));
  await screen.findByRole('heading', { name: 'Aya Benali' });
});

test("the user's own profile moves to each page that its route asks for", async () => {
  await launchApp({ as: demoAccounts.main });
  await openRoute('currentUserProfile', { tab: 'visits' });
  await screen.findByRole('heading', { name: 'Camille Verdier' });
  await screen.findByRole('tab', { name: 'Visites', selected: true });

  await user.press(screen.getByRole('tab', { name: 'Photos' }));
  await screen.findByRole('tab', { name: 'Photos', selected: true });
  // The route gets the same `visits` value as at first. Having moved to the photos in between, the
  // profile must still follow it back.
  await openRoute('currentUserProfile', { tab: 'visits' });
  await screen.findByRole('tab', { name: 'Visites', selected: true });
});
