import type { RouteProp } from '@react-navigation/native';
import type { StackNavigationOptions, StackNavigationProp } from '@react-navigation/stack';
import type { ComponentType } from 'react';

import type { RouteName, RouteParams } from '@/screen/routes';

type ScreenProps<Name extends RouteName> = {
  navigation: StackNavigationProp<RouteParams, Name>;
  route: RouteProp<RouteParams, Name>;
};

type Options<Name extends RouteName> =
  StackNavigationOptions | ((props: ScreenProps<Name>) => StackNavigationOptions);

export type Screen<Name extends RouteName> = ComponentType<ScreenProps<Name>> & {
  navigationOptions?: Options<Name>;
};

/** A navigator shows its entries, so that the navigators around it can lead to them. */
export type Navigator = ComponentType & { entries: readonly RouteEntry[] };

export type RouteEntry = {
  [Name in RouteName]: {
    key: Name;
    component: Screen<Name> | Navigator;
    navigationOptions?: Options<Name>;
    /** Tells the things a screen can show apart, so that another one opens above it instead of taking its place. */
    getId?: (route: { params: RouteParams[Name] }) => string;
  };
}[RouteName];

export const isNavigator = (component: RouteEntry['component']): component is Navigator =>
  'entries' in component;

const innerEntries = ({ component }: RouteEntry) => (isNavigator(component) ? component.entries : []);

/** Whether a route lies somewhere inside another. */
export const holds = (entry: RouteEntry, name: string): boolean =>
  innerEntries(entry).some((inner) => inner.key === name || holds(inner, name));

export const namesIn = (entries: readonly RouteEntry[]): string[] =>
  entries.flatMap((entry) => [entry.key, ...namesIn(innerEntries(entry))]);
