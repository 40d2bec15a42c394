/*
 * Runs the map in a component test with React Native Testing Library, on a fixed position in Lyon.
 * One pin goes from selected, to opened as a place, to deselected by a press elsewhere on the map,
 * and each step relies on the state the previous one left.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { layOutMap } from '@/map/mapFixtures';

import { launchApp, press } from './phone';

const PLACE = 'Orsel et Fille';

test('a pin brings up its card, the card opens the place, and a press on the map drops the selection', async () => {
  await launchApp({ position: { latitude: 45.764, longitude: 4.8357 } });
  await press('Afficher sur la carte');
  await layOutMap();
  await screen.findByRole('img', { name: 'Ma position' });

  await press(PLACE);
  await screen.findByRole('button', { name: PLACE, selected: true });
  // The dot demands a character before the name, so this finds the card and not the pin, whose
  // name is the bare one.
  await press(new RegExp(`.${PLACE}`));
  await screen.findByRole('heading', { name: PLACE });
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Afficher la liste' })).toBeNull());

  await press('Retour');
  await screen.findByRole('button', { name: 'Afficher la liste' });
  await fireEvent.press(await screen.findByLabelText('Carte'), { nativeEvent: { lngLat: [4.83, 45.76] } });
  expect(screen.queryByRole('button', { name: PLACE, selected: true })).toBeNull();
});
