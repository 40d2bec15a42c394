/*
 * Drives a guest's visit through the rendered app in one pass: it launches at a given position,
 * narrows the concerts with two kinds of filter, then searches for a quarter. All steps share one
 * launch, so each needs the screen that the one before it left. The store is read where the screen
 * alone would not prove the result.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { launchApp, press, user } from './phone';

test('a guest browses a subcategory, narrows it with a filter and finds a quarter', async () => {
  const { store } = await launchApp({ position: { latitude: 45.767, longitude: 4.834 } });
  await screen.findByRole('button', { name: 'Restaurants, Le top 10' });
  expect(store.getState().mapCenter).toMatchObject({ latitude: 45.767, longitude: 4.834 });

  await press('Événements');
  await press('Concerts');
  await user.press(await screen.findByRole('tab', { name: 'Voir tout' }));

  await press('Filtres');
  await user.press(await screen.findByRole('switch', { name: 'Entrée libre' }));
  // One step up takes the minimum off zero, which the check of the first stored range relies on.
  await fireEvent(screen.getByLabelText('Entrée, minimum'), 'accessibilityAction', {
    nativeEvent: { actionName: 'increment' },
  });
  await press('Appliquer');
  expect(store.getState().selectedFilterBooleans.size).toBe(1);
  expect(store.getState().selectedFilterNumberRange.first()?.min).toBeGreaterThan(0);

  await press('Recherche, Position actuelle');
  await user.type(await screen.findByLabelText(/^Que cherchez-vous/), 'croix', { submitEditing: true });
  await press('Croix-Rousse, Lyon, France');
  await screen.findByRole('button', { name: 'Recherche, Croix-Rousse' });
});
