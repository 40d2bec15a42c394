import { type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType, ReactNode } from 'react';

import { nativeColor } from '@/core/theme/currentTheme';
import { stackHeaderOptions } from '@/screen/headers/stackHeaderOptions';

import { reachByName } from './reachByName';
import { isNavigator, type Navigator, type RouteEntry } from './routeEntry';
import { createSwitch } from './SwitchNavigator';

type NavigatorProps = { initialRouteName?: string; backBehavior?: 'none'; screenOptions?: object };

/** The library types each kind of navigator by itself; here they are all built alike. */
type Parts = {
  Navigator: ComponentType<NavigatorProps & { UNSTABLE_router: unknown; children: ReactNode }>;
  Screen: ComponentType<{ name: string; component: unknown; options: unknown; getId: unknown }>;
};

/** The options of a route: those of its screen, then those of its entry. The navigator's own come before both. */
const optionsOf = ({ component, navigationOptions }: RouteEntry) => {
  const layers: unknown[] = [
    isNavigator(component) ? undefined : component.navigationOptions,
    navigationOptions,
  ];
  return (props: unknown): object =>
    Object.assign({}, ...layers.map((layer) => (typeof layer === 'function' ? layer(props) : layer)));
};

const createNavigator = (
  parts: unknown,
  entries: readonly RouteEntry[],
  props: NavigatorProps,
): Navigator => {
  const { Navigator, Screen } = parts as Parts;
  const router = reachByName(entries);
  const screens = entries.map((entry) => (
    <Screen
      key={entry.key}
      name={entry.key}
      component={entry.component}
      options={optionsOf(entry)}
      getId={entry.getId}
    />
  ));
  const Entries = () => (
    <Navigator {...props} UNSTABLE_router={router}>
      {screens}
    </Navigator>
  );
  return Object.assign(Entries, { entries });
};

const whiteCard = {
  // In a browser a card would grow with its content, and nothing in it could be scrolled.
  cardStyle: { flex: 1, backgroundColor: nativeColor('surface') },
  cardShadowEnabled: false,
} as const;

/** Cards with the themed header, which a screen's or an entry's own options change or hide. */
export const createDefaultStackNavigator = (
  entries: readonly RouteEntry[],
  options: StackNavigationOptions = {},
) =>
  createNavigator(createStackNavigator(), entries, {
    screenOptions: { ...stackHeaderOptions, ...whiteCard, ...options },
  });

/** Cards that open over what is below them, each with a header of its own. */
export const createModalStackNavigator = (
  entries: readonly RouteEntry[],
  options: StackNavigationOptions = {},
) =>
  createNavigator(createStackNavigator(), entries, {
    screenOptions: {
      presentation: 'modal',
      // Browsers have no default for modals: without it a card would just be there.
      animation: 'slide_from_bottom',
      headerShown: false,
      ...options,
    } satisfies StackNavigationOptions,
  });

export const createTabs = (
  entries: readonly RouteEntry[],
  initialRouteName: string,
  screenOptions: BottomTabNavigationOptions,
) =>
  createNavigator(createBottomTabNavigator(), entries, {
    initialRouteName,
    // On the first screen of a tab, going back leaves the app: it never jumps to another tab.
    backBehavior: 'none',
    screenOptions,
  });

/** One route at a time; a route that was left starts from its beginning when it is shown again. */
export const createSwitchNavigator = (entries: readonly RouteEntry[]) =>
  createNavigator(createSwitch(), entries, {});
