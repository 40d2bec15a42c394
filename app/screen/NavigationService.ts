import { CommonActions, type NavigationContainerRef } from '@react-navigation/native';

import type { ParamsArgument, RouteName, RouteParams } from './routes';

type Navigator = NavigationContainerRef<RouteParams>;

let navigator: Navigator | null = null;
let routes: ReadonlySet<string> = new Set();

/** Navigates from code outside a screen. Calls do nothing until a navigator has mounted. */
export const NavigationService = {
  setTopLevelNavigator(reference: Navigator | null) {
    navigator = reference;
  },

  /** The names that the app's navigators hold. */
  setRoutes(names: ReadonlySet<string>) {
    routes = names;
  },

  /** An edition may lack a feature, and then hides the controls that lead to its screens. */
  leadsTo: (name: RouteName) => routes.has(name),

  navigate<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
    const target = navigator;
    if (!target) return;
    const go = () => target.dispatch(CommonActions.navigate(name, params));
    if (target.isReady()) {
      go();
      return;
    }
    // During the first mount the container exists before its first screen does.
    const unsubscribe = target.addListener('ready', () => {
      unsubscribe();
      go();
    });
  },
};
