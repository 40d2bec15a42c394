/*
 * Runs the whole app as the professional demo account and walks through the editors of its places.
 * Each test enters through `openPlaces`, which launches the app anew and goes to the list. The
 * tests share one store and one server, and none of them presses 'Sauvegarder'.
 */
import { screen, waitFor } from '@testing-library/react-native';

import { layOutMap } from '@/map/mapFixtures';

import { demoAccounts } from '../server/demo/accounts';
import { goToTab, launchApp, press, user } from './phone';

/**
 * Without a position, `launchApp` denies the location permission, so only the test that depends on
 * the location passes one.
 */
const openPlaces = async (position?: { latitude: number; longitude: number }) => {
  await launchApp({ as: demoAccounts.professional, position });
  await goToTab('Préférences');
  await press('Mes lieux');
};

test('a professional opens the editors of a place and its sent notifications', async () => {
  await openPlaces();
  await press(/^Chez Marthe et Gustin/);
  await screen.findByText('PUBLIÉ');

  await press('Informations générales');
  await screen.findByDisplayValue('Chez Marthe et Gustin');
  await press('Retour');
  await press('Tags');
  await screen.findByRole('checkbox', { name: 'Entre amis' });
  await press('Retour');
  await press('Notifications');
  expect(await screen.findAllByText('Mâchon samedi')).not.toEqual([]);
});

test('the address of a new place starts where the professional stands', async () => {
  await openPlaces({ latitude: 45.7675, longitude: 4.8345 });
  await press('Nouveau lieu');
  await user.paste(await screen.findByLabelText('NOM DU LIEU'), 'Le Zinc');
  await user.paste(screen.getByLabelText('DESCRIPTION'), 'Six tabourets.');
  await press('Suivant');
  await press('Restaurants');
  await user.press(await screen.findByRole('checkbox', { name: 'Bistrots' }));
  await press('Suivant');

  await layOutMap();
  // No step has entered a city. It has to come from the coordinates given at launch, which lie in
  // Lyon.
  await screen.findByRole('button', { name: 'VILLE, Lyon' });
  await waitFor(() => expect(screen.getByRole('button', { name: 'Suivant' })).toBeEnabled());
});

test('a professional opens the opening hours and a section with a rich text', async () => {
  await openPlaces();
  await press(/^Chez Marthe et Gustin/);
  await press('Informations complémentaires');
  await press('Horaires');
  expect(await screen.findAllByRole('button', { name: /^Ouverture, \d/ })).not.toEqual([]);
  await press('Fermer');

  await press('À Table');
  await waitFor(() => expect(screen.getAllByLabelText('Le mot de la cuisine')).toHaveLength(2));
  // Checked once the texts are on screen, so that loading them does not count as a change. Turning
  // the switch is the first real one, and it must enable the button.
  expect(screen.getByRole('button', { name: 'Sauvegarder' })).toBeDisabled();
  await user.press(screen.getByRole('switch', { name: 'Terrasse' }));
  expect(screen.getByRole('button', { name: 'Sauvegarder' })).toBeEnabled();
});
