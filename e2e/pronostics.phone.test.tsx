/*
 * Opens a tournament directly by its route in a freshly launched phone app, and places a bet on
 * one of its games. The launch supplies a position, which placing a bet requires.
 */
import { screen, within } from '@testing-library/react-native';

import { demoAccounts } from '../server/demo/accounts';
import { LIVELY_VENUE } from '../server/demo/livelyVenue';
import { championshipGame, championshipGameIDAt } from '../server/pronostics/demo/games';
import { launchApp, openRoute, press } from './phone';

test('a tournament that opens before anything is stored loads itself and its venue, and takes a bet', async () => {
  await launchApp({ as: demoAccounts.newcomer, position: { latitude: 45.75, longitude: 4.85 } });
  await openRoute('pronosticsTournament', {
    title: 'Chez Marthe',
    venueID: LIVELY_VENUE.id,
    tournamentID: 1,
  });
  // The game is picked relative to the present, three ids after the current one, so the test
  // doesn't depend on the day it runs.
  const [home, away] = championshipGame(championshipGameIDAt(Date.now()) + 3).teams;
  const box = within(await screen.findByLabelText(`${home.shortName} - ${away.shortName}`));
  await press(`Un but de plus pour ${home.shortName}`, box);
  await press('Valider', box);
  await box.findByRole('button', { name: 'Validé' });
});
