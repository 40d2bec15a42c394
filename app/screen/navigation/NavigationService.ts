import { CommonActions, type NavigationAction, type NavigationContainerRef } from '@react-navigation/native';

import type { ParamsArgument, RouteName, RouteParams } from '../routes';

type Navigator = NavigationContainerRef<RouteParams>;

let navigator: Navigator | null = null;

type StateTree = { key?: string; routes: readonly { key?: string; state?: StateTree }[] };

const keyOfNavigatorWith = (routeKey: string, state?: StateTree): string | undefined =>
  state?.routes.some(({ key }) => key === routeKey)
    ? state.key
    : state?.routes.map((route) => keyOfNavigatorWith(routeKey, route.state)).find((key) => !!key);

const dispatch = (action: NavigationAction) => {
  const target = navigator;
  if (!target) return;
  if (target.isReady()) {
    target.dispatch(action);
    return;
  }
  // During the first mount the container exists before its first screen does.
  const unsubscribe = target.addListener('ready', () => {
    unsubscribe();
    target.dispatch(action);
  });
};

const FORCED = { isForced: true };

export const isForced = (action: NavigationAction) => 'isForced' in action;

/** Navigates from code outside a screen. Calls do nothing until a navigator has mounted. */
export const NavigationService = {
  setTopLevelNavigator(reference: Navigator | null) {
    navigator = reference;
  },

  navigate<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
    dispatch(CommonActions.navigate(name, params));
  },

  goBack() {
    if (navigator?.canGoBack()) navigator.goBack();
  },

  /** Also leaves a screen with unsaved changes, without asking the user. */
  forceNavigate(name: RouteName) {
    dispatch({ ...CommonActions.navigate(name), ...FORCED });
  },

  /** Changes the parameters of a mounted route without showing it, even when it lies in another tab. */
  setParamsOf(routeKey: string, params: object) {
    const target = keyOfNavigatorWith(routeKey, navigator?.getRootState());
    if (target) navigator?.dispatch({ ...CommonActions.setParams(params), source: routeKey, target });
  },
};
