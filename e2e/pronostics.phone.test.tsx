import { screen } from '@testing-library/react-native';

import { demoAccounts } from '../server/demo/accounts';
import { LIVELY_VENUE } from '../server/demo/livelyVenue';
import { launchApp, openRoute, user } from './phone';

test('a tournament that opens before anything is stored loads itself and its venue, and takes a bet', async () => {
  await launchApp({ as: demoAccounts.newcomer, position: { latitude: 45.75, longitude: 4.85 } });
  await openRoute('pronosticsTournament', {
    title: 'Chez Marthe',
    venueID: LIVELY_VENUE.id,
    tournamentID: 1,
  });
  const [addGoal] = await screen.findAllByRole('button', { name: /^Un but de plus/ });
  const [validate] = screen.getAllByRole('button', { name: 'Valider' });
  if (!addGoal || !validate) throw new Error('No game is open for bets');
  await user.press(addGoal);
  await user.press(validate);
  await screen.findByRole('button', { name: 'Validé' });
});
