/*
 * Renders bars, a layout and lists under hand-made safe area insets, and checks that the matching
 * padding ends up on the root or on the list's content container.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { InEnglish } from '@/localisation/localeFixtures';

import { CellList } from '../cells/CellList';
import { SwipeableSectionList } from '../cells/SwipeableSectionList';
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
    // Both renders use the same tree with other insets, so the component updates instead of
    // mounting again.
    const within = (top: number, bottom: number) => (
      <SafeAreaInsetsContext value={{ top, bottom, left: 0, right: 0 }}>
        <Component />
      </SafeAreaInsetsContext>
    );
    // The insets start at zero. A component that kept the values of its first render would still
    // have a padding of 0 after the second.
    await render(within(0, 0), { wrapper: InEnglish });
    await screen.rerender(within(40, 24));
    expect(screen.root).toHaveStyle(padding);
  },
);

/**
 * One row is enough to keep the lists from being empty.
 */
const rows = [{ id: 1, title: 'Trophée des Gones' }];

test.each([
  ['CellList', <CellList key="list" data={rows} />],
  ['SwipeableSectionList', <SwipeableSectionList key="list" sections={[{ data: rows }]} />],
])("the last row of a %s scrolls clear of Android's buttons", async (_, list) => {
  await render(
    <SafeAreaInsetsContext value={{ top: 24, right: 0, bottom: 48, left: 0 }}>{list}</SafeAreaInsetsContext>,
    { wrapper: InEnglish },
  );
  // The container's style may be a nested array, so it is flattened before the padding is
  // compared.
  expect(StyleSheet.flatten(screen.root?.props.contentContainerStyle)).toMatchObject({ paddingBottom: 48 });
});
