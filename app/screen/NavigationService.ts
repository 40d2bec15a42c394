import { CommonActions, type NavigationContainerRef } from '@react-navigation/native';

import type { ParamsArgument, RouteName, RouteParams } from './routes';

type Navigator = NavigationContainerRef<RouteParams>;

let navigator: Navigator | null = null;
let routes: ReadonlySet<string> = new Set();

/** Moves the app to a route from code that is not a screen. Without a navigator nothing happens. */
export const NavigationService = {
  setTopLevelNavigator(reference: Navigator | null) {
    navigator = reference;
  },

  /** The names that the app's navigators hold. */
  setRoutes(names: ReadonlySet<string>) {
    routes = names;
  },

  /** An edition may lack a feature: what would lead to its screens is then not offered. */
  leadsTo: (name: RouteName) => routes.has(name),

  navigate<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
    const target = navigator;
    if (!target) return;
    const go = () => target.dispatch(CommonActions.navigate(name, params));
    if (target.isReady()) {
      go();
      return;
    }
    // While the app mounts, the container is there before its first screen is.
    const unsubscribe = target.addListener('ready', () => {
      unsubscribe();
      go();
    });
  },
};
