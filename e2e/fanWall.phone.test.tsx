/*
 * Drives the native app through one follower's visit to a venue's fan wall. The app is launched
 * once, so each step starts from the screen that the step before has left: terms, comment, report
 * drawer, then the form, which opens by its own route.
 */
import { screen } from '@testing-library/react-native';

import { demoAccounts } from '../server/demo/accounts';
import { LIVELY_VENUE } from '../server/demo/livelyVenue';
import { launchApp, openRoute, press, user } from './phone';

test('a follower accepts the terms, comments on a post, and opens the report drawer and the post form', async () => {
  await launchApp({ as: demoAccounts.main });
  const venue = { itemID: -1, itemType: 'places', itemSlug: LIVELY_VENUE.slug };
  await openRoute('itemFullInformation', { ...venue, activeTab: 'fan-wall' });
  await screen.findByText(/^Afin de poster/);
  await user.press(screen.getByRole('checkbox'));
  await press('Continuer');

  await press('Ouvrir le post : Aya Benali');
  await user.paste(await screen.findByPlaceholderText('Écrire un commentaire...'), 'Et une pour moi');
  await press('Envoyer');
  await screen.findByText('Et une pour moi');

  await press('Options : Théo Marchetti');
  await press('Signaler ce commentaire');
  await screen.findByText('Pourquoi souhaitez-vous signaler ce commentaire ?');
  await press('Annuler');

  await openRoute('fanWallNewPost', { venueID: LIVELY_VENUE.id, isAnEvent: false });
  // Nothing is typed or picked yet, so the form must not be ready to publish.
  expect(await screen.findByRole('button', { name: 'Publier' })).toBeDisabled();
});
