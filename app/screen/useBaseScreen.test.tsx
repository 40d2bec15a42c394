/*
 * Checks that an open screen's header is translated again when the locale changes and when new
 * texts arrive. In both cases `useBaseScreen` sets a route parameter, which makes the navigator
 * compute the title anew.
 */
import { act, screen } from '@testing-library/react-native';

import { updateTranslations } from '@/localisation/i18n';
import { changeLocale } from '@/localisation/localeActions';

import { createLocalizedNavigationOptions } from './headers/createLocalizedNavigationOptions';
import { renderScreen } from './screenFixtures';
import { useBaseScreen } from './useBaseScreen';

beforeEach(() => jest.useFakeTimers());
// The texts are held outside the store, so a replaced one would otherwise last into the next test.
afterEach(() => updateTranslations({}));

const Favorites = () => {
  useBaseScreen();
  return null;
};
Favorites.navigationOptions = createLocalizedNavigationOptions((_, t) => ({ title: t('favorites_title') }));

test("keeps the header in the user's language, and with the server's latest texts", async () => {
  const store = await renderScreen(Favorites, { name: 'favorites', params: undefined });
  expect(screen.getByRole('heading', { name: 'Favorites' })).toBeOnTheScreen();

  await act(() => store.dispatch(changeLocale('fr')));
  expect(screen.getByRole('heading', { name: 'Favoris' })).toBeOnTheScreen();

  // The locale stays French here, so only the new text can change the title.
  await act(() => updateTranslations({ fr: { favorites_title: 'Mes adresses' } }));
  expect(screen.getByRole('heading', { name: 'Mes adresses' })).toBeOnTheScreen();
});
