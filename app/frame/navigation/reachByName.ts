import type { CommonNavigationAction, NavigationState, Router } from '@react-navigation/native';

import { holds, isNavigator, type RouteEntry } from './routeEntry';

type AnyRouter = Router<NavigationState, CommonNavigationAction>;

/** A stack would bring an open route of the same ID to the top, out of the place that Back returns to. */
const WITHOUT_IDS = { routeGetIdList: {} };

/**
 * Lets `navigate` reach a route by its name, however deeply it is nested. React Navigation asks the focused navigator
 * first and then its ancestors. With this override each of them also handles the routes of its descendants, in order,
 * even those that were never mounted.
 *
 * In a stack, whatever opens lies on top of what is open, so that Back returns there. Only the route in front takes the
 * new parameters instead, as after a second press, and only the first route, such as the tabs, is popped back to.
 */
export const reachByName =
  (entries: readonly RouteEntry[]) =>
  (router: AnyRouter): Partial<AnyRouter> => ({
    getStateForAction(state, action, options) {
      if (action.type !== 'NAVIGATE') return router.getStateForAction(state, action, options);
      const { name, params } = action.payload;
      const holders = entries.filter((outer) => holds(outer, name));
      // The first route, such as the tabs, would close what lies above it.
      const nearest = state.type === 'stack' && state.index > 0 ? holders.at(-1) : holders[0];
      const entry = entries.find(({ key }) => key === name) ?? nearest;
      if (!entry) return null;
      const inner = isNavigator(entry.component) ? entry.component.entries : [];
      // A navigator gets no parameters of its own: React Navigation would treat `screen` or `state` as commands.
      const payload = holds(entry, name)
        ? { name: entry.key, params: { screen: name, params, initial: inner[0]?.key === name } }
        : { name: entry.key, params: inner.length > 0 ? undefined : params, merge: true };
      if (state.type !== 'stack') return router.getStateForAction(state, { ...action, payload }, options);

      const idOf = (route: { params?: object }) =>
        options.routeGetIdList[entry.key]?.({ params: route.params ?? {} });
      const isTarget = (route?: { name: string; params?: object }) =>
        route?.name === entry.key && idOf(route) === idOf(payload);
      const returns =
        isTarget(state.routes[state.index]) || (isTarget(state.routes[0]) && idOf(payload) === undefined);
      return router.getStateForAction(
        state,
        {
          ...action,
          type: returns ? 'NAVIGATE' : 'PUSH',
          payload: { ...payload, pop: true },
        } as typeof action,
        { ...options, ...WITHOUT_IDS },
      );
    },
  });
