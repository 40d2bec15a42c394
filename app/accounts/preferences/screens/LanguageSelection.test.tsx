/*
 * Checks that choosing a language and applying it are two steps: the locale in the store may
 * change only with the second, which also closes the screen.
 */
import { screen, userEvent } from '@testing-library/react-native';

import { chooseLocale } from '@/localisation/localeActions';
import { renderScreen, settle } from '@/screen/screenFixtures';

import { LanguageSelection } from './LanguageSelection';

test('changes the language only when it is applied', async () => {
  jest.useFakeTimers();
  const user = userEvent.setup();
  const store = await renderScreen(LanguageSelection, {
    name: 'language',
    params: undefined,
    actionCreators: { chooseLocale },
  });
  expect(screen.getByRole('heading', { name: 'Choose language' })).toBeOnTheScreen();

  await user.press(screen.getByRole('radio', { name: 'French' }));
  expect(screen.getByRole('radio', { name: 'French' })).toBeChecked();
  // The row is checked already, yet the store still holds English, so the choice is only local so
  // far.
  expect(store.getState()).toMatchObject({ currentLocale: 'en' });

  await user.press(screen.getByRole('button', { name: 'Apply' }));
  await settle();
  expect(store.getState()).toMatchObject({ currentLocale: 'fr' });
  expect(screen.getByText('The screen below')).toBeOnTheScreen();
  // In French the row would read 'Français', so looking for 'French' would find nothing even if
  // the list were still open.
  expect(screen.queryByText('Français')).not.toBeOnTheScreen();
});
