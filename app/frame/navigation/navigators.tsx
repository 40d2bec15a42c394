import { type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType, ReactNode } from 'react';

import { useHeaderMetrics } from '@/core/edition/useHeaderMetrics';
import { nativeColor } from '@/core/theme/currentTheme';
import { stackHeaderOptions } from '@/screen/headers/stackHeaderOptions';
import type { RouteName } from '@/screen/routes';

import { reachByName } from './reachByName';
import { isNavigator, type Navigator, resolveOptions, type RouteEntry } from './routeEntry';
import { ScreenBoundary, type ScreenBoundaryProps } from './ScreenBoundary';
import { ScreenFocus } from './ScreenFocus';
import { createSwitch } from './SwitchNavigator';

type NavigatorProps = { initialRouteName?: string; backBehavior?: 'none'; screenOptions?: object };

/** React Navigation types each kind of navigator separately, while one function builds them all here. */
type NavigatorComponents = {
  Navigator: ComponentType<
    NavigatorProps & { UNSTABLE_router: unknown; screenLayout: unknown; children: ReactNode }
  >;
  Screen: ComponentType<{ name: string; component: unknown; options: unknown; getId: unknown }>;
};

/** An entry's options override its screen's, which override the navigator's. */
const optionsOf = ({ component, navigationOptions }: RouteEntry) => {
  const layers: unknown[] = [
    isNavigator(component) ? undefined : component.navigationOptions,
    navigationOptions,
  ];
  return (props: unknown): object =>
    Object.assign({}, ...layers.map((layer) => resolveOptions(layer, props)));
};

const createNavigator = (
  components: unknown,
  entries: readonly RouteEntry[],
  props: NavigatorProps,
): Navigator => {
  const { Navigator, Screen } = components as NavigatorComponents;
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
  const screenLayout = (layout: ScreenBoundaryProps) => (
    <ScreenFocus
      isScreen={entries.some(({ key, component }) => key === layout.route.name && !isNavigator(component))}
    >
      <ScreenBoundary {...layout} />
    </ScreenFocus>
  );
  const Entries = () => (
    <Navigator {...props} UNSTABLE_router={router} screenLayout={screenLayout}>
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

/** The header's inset follows the safe area, so it can't be among the constant options. */
const createHeaderedStack = () => {
  const { Navigator: Stack, ...components } = createStackNavigator() as unknown as NavigatorComponents;
  const Navigator: typeof Stack = (props) => {
    const { headerStatusBarHeight } = useHeaderMetrics();
    return <Stack {...props} screenOptions={{ ...props.screenOptions, headerStatusBarHeight }} />;
  };
  return { ...components, Navigator };
};

/** Cards with the themed header, which a screen's or an entry's own options change or hide. */
export const createDefaultStackNavigator = (
  entries: readonly RouteEntry[],
  options: StackNavigationOptions = {},
) =>
  createNavigator(createHeaderedStack(), entries, {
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
      // React Navigation has no default modal animation in browsers.
      animation: 'slide_from_bottom',
      headerShown: false,
      ...options,
    } satisfies StackNavigationOptions,
  });

/** An entry of the modal stack: a default stack of its own, which gives its screens their header. */
export const createModalEntry = (
  key: RouteName,
  entries: readonly RouteEntry[],
  navigationOptions?: StackNavigationOptions,
) => ({ key, component: createDefaultStackNavigator(entries), navigationOptions }) as RouteEntry;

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

/** Shows one route at a time. A route that was left loses its navigation state. */
export const createSwitchNavigator = (entries: readonly RouteEntry[]) =>
  createNavigator(createSwitch(), entries, {});
