import type { CommonNavigationAction, NavigationState, Router } from '@react-navigation/native';

import { holds, isNavigator, type RouteEntry } from './routeEntry';

type AnyRouter = Router<NavigationState, CommonNavigationAction>;

/**
 * Lets `navigate` reach a route by its own name, wherever it is nested. The library asks the navigator of the present
 * screen first and then the ones around it; with this, each also answers for the navigators inside it, in their
 * order, those never shown included. A route that is open already is returned to, with the new parameters laid over
 * its own.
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
      // A navigator gets no parameters of its own: the library would read some of their names as commands.
      const payload = holds(entry, name)
        ? { name: entry.key, params: { screen: name, params, initial: inner[0]?.key === name }, pop: true }
        : { name: entry.key, params: inner.length > 0 ? undefined : params, pop: true, merge: true };
      return router.getStateForAction(state, { ...action, payload }, options);
    },
  });
