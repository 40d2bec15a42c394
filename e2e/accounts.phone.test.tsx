/*
 * Runs the app in Jest: one login with the keyboard up, then a walk through the preference
 * screens, each opened by its route and checked by one control or text. The later screens rely on
 * the session of that login, so the order matters.
 */
import { act, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

import { DEMO_PASSWORD, demoAccounts } from '../server/demo/accounts';
import { goToTab, launchApp, openRoute, press, user } from './phone';

test('a guest logs in from the bar on the keyboard, and opens each screen of the preferences', async () => {
  const { store } = await launchApp();
  await openRoute('login', { userEmail: demoAccounts.professional });
  await user.paste(await screen.findByLabelText('MOT DE PASSE'), DEMO_PASSWORD);
  // No real keyboard opens in Jest, so its event is emitted by hand, within act so that the
  // resulting updates are applied before the press.
  await act(async () =>
    DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { height: 300, screenY: 500 } }),
  );
  await press('Se connecter');
  await goToTab('Préférences');
  expect(store.getState().currentUser?.group_slug).toBe('professionals');

  await press('Réglages des notifications');
  await screen.findByRole('switch', { name: 'Activer les notifications push', checked: true });
  await openRoute('privacySelection', { setting: 'pairvo' });
  await screen.findByRole('radio', { name: 'Seulement les Matchs', checked: true });
  await openRoute('editAccount');
  await screen.findByDisplayValue('Marthe');
  await openRoute('changePassword');
  await screen.findByLabelText('ANCIEN MOT DE PASSE');
  await openRoute('termsAndConditions');
  await screen.findByText(/^Article 1\b/);
});
