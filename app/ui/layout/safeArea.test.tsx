import { render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { InEnglish } from '@/localisation/localeFixtures';

import { SearchBar } from '../search/SearchBar';
import { AuthLayout } from './AuthLayout';
import { NavBar } from './NavBar';

test.each([
  ['NavBar', () => <NavBar />, { paddingTop: 40 }],
  [
    'SearchBar',
    () => <SearchBar hasInternet callActionCheckingInternet={() => jest.fn()} />,
    { paddingTop: 40 },
  ],
  ['AuthLayout', () => <AuthLayout title="Connexion" />, { paddingTop: 40, paddingBottom: 24 }],
])(
  "%s stays clear of Android's system bars, also when they are reported late",
  async (_, Component, padding) => {
    const within = (top: number, bottom: number) => (
      <SafeAreaInsetsContext value={{ top, bottom, left: 0, right: 0 }}>
        <Component />
      </SafeAreaInsetsContext>
    );
    await render(within(0, 0), { wrapper: InEnglish });
    await screen.rerender(within(40, 24));
    expect(screen.root).toHaveStyle(padding);
  },
);
