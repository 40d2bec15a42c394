import { render, screen } from '@testing-library/react-native';

import { InEnglish } from '@/localisation/localeFixtures';

import { SearchBar } from '../search/SearchBar';
import { AuthLayout } from './AuthLayout';
import { NavBar } from './NavBar';

jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual<object>('react-native-safe-area-context'),
  initialWindowMetrics: { insets: { top: 40, right: 0, bottom: 24, left: 0 } },
}));

test.each([
  ['NavBar', () => <NavBar />, { paddingTop: 40 }],
  [
    'SearchBar',
    () => <SearchBar hasInternet callActionCheckingInternet={() => jest.fn()} />,
    { paddingTop: 40 },
  ],
  ['AuthLayout', () => <AuthLayout title="Connexion" />, { paddingTop: 40, paddingBottom: 24 }],
])("%s stays clear of Android's system bars", async (_, Component, padding) => {
  await render(<Component />, { wrapper: InEnglish });
  expect(screen.root).toHaveStyle(padding);
});
