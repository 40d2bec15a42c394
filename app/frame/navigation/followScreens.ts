import {
  findFocusedRoute,
  type NavigationContainerRef,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';

import { hardwareBack } from '@/platform/hardwareBack';
import type { CommonParams, RouteName, RouteParams } from '@/screen/routes';

type State = NavigationState | PartialState<NavigationState>;

/** The link that launched the app is still needed on these routes, so a reload must not lose it. */
const ROUTES_THAT_KEEP_THE_LINK: ReadonlySet<string> = new Set<RouteName>([
  'splash',
  'ageConfirmationNotice',
  'setNewPassword',
]);

/** Only stacks count, because Back never switches tabs. */
const depthOf = (state: State | undefined): number => {
  if (!state) return 0;
  const index = state.index ?? 0;
  return (state.type === 'stack' ? index : 0) + depthOf(state.routes[index]?.state);
};

/**
 * Route parameters hold functions and models, so a URL is never built from them: a screen names its own. Those without
 * one, such as a place's photos, share that of the screen below, to which a reload then returns.
 */
const addressOf = (state: State | undefined): string | undefined => {
  if (!state) return undefined;
  const index = state.index ?? 0;
  const open = state.routes.slice(state.type === 'stack' ? 0 : index, index + 1);
  for (const route of open.reverse()) {
    const address = addressOf(route.state) ?? (route.params as CommonParams | undefined)?.address;
    if (address) return address;
  }
  return undefined;
};

const pathOf = (state: State) => {
  const route = findFocusedRoute(state);
  if (!route || ROUTES_THAT_KEEP_THE_LINK.has(route.name)) return undefined;
  return addressOf(state) ?? '/';
};

/**
 * Keeps a browser's history and address bar in step with the navigator. React Navigation's own linking is not used,
 * because it leaves the screen before an open dialog can take the Back. Returns the function that stops it.
 */
export const followScreens = (navigator: NavigationContainerRef<RouteParams>) =>
  navigator.addListener('state', () => {
    const state = navigator.getRootState();
    if (!state) return;
    hardwareBack.setScreens({ depth: depthOf(state), path: pathOf(state), goBack: () => navigator.goBack() });
  });
