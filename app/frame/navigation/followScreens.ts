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

/** Route parameters hold functions and models, so a URL is never built from them: a screen names its own. */
const pathOf = (state: State) => {
  const route = findFocusedRoute(state);
  if (!route || ROUTES_THAT_KEEP_THE_LINK.has(route.name)) return undefined;
  return (route.params as CommonParams | undefined)?.address ?? '/';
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
