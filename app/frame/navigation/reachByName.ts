import type { CommonNavigationAction, NavigationState, Router } from '@react-navigation/native';

import { holds, isNavigator, type RouteEntry } from './routeEntry';

type AnyRouter = Router<NavigationState, CommonNavigationAction>;

/**
 * Lets `navigate` reach a route by its name, however deeply it is nested. React Navigation asks the focused navigator
 * first and then its ancestors. With this override each of them also handles the routes of its descendants, in order,
 * even those that were never mounted. Navigating to an open route pops back to it and merges the parameters.
 */
export const reachByName =
  (entries: readonly RouteEntry[]) =>
  (router: AnyRouter): Partial<AnyRouter> => ({
    getStateForAction(state, action, options) {
      if (action.type !== 'NAVIGATE') return router.getStateForAction(state, action, options);
      const { name, params } = action.payload;
      const entry = entries.find(({ key }) => key === name) ?? entries.find((outer) => holds(outer, name));
      if (!entry) return null;
      const inner = isNavigator(entry.component) ? entry.component.entries : [];
      // A navigator gets no parameters of its own: React Navigation would treat `screen` or `state` as commands.
      const payload = holds(entry, name)
        ? { name: entry.key, params: { screen: name, params, initial: inner[0]?.key === name }, pop: true }
        : { name: entry.key, params: inner.length > 0 ? undefined : params, pop: true, merge: true };
      return router.getStateForAction(state, { ...action, payload }, options);
    },
  });
