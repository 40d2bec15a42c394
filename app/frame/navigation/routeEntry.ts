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

type Screen<Name extends RouteName> = ComponentType<ScreenProps<Name>> & {
  navigationOptions?: Options<Name>;
};

/** A navigator exposes its entries, so that the navigators around it can navigate to them. */
export type Navigator = ComponentType & { entries: readonly RouteEntry[] };

export type RouteEntry = {
  [Name in RouteName]: {
    key: Name;
    component: Screen<Name> | Navigator;
    navigationOptions?: Options<Name>;
    /** A route with another ID is pushed above the open one instead of replacing its parameters. */
    getId?: (route: { params: RouteParams[Name] }) => string;
  };
}[RouteName];

/** Options are an object, or a function of the route and its navigation. */
export const resolveOptions = (options: unknown, props: unknown): unknown =>
  typeof options === 'function' ? options(props) : options;

export const isNavigator = (component: RouteEntry['component']): component is Navigator =>
  'entries' in component;

const innerEntries = ({ component }: RouteEntry) => (isNavigator(component) ? component.entries : []);

/** Whether the entry contains a route of that name, at any depth. */
export const holds = (entry: RouteEntry, name: string): boolean =>
  innerEntries(entry).some((inner) => inner.key === name || holds(inner, name));
