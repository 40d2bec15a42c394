import { findFocusedRoute, NavigationContainer, type NavigationContainerRef } from '@react-navigation/native';
import { Platform } from 'react-native';

import { errorReportingClient } from '@/core/reporting/errorReportingClient';
import { NavigationService } from '@/screen/NavigationService';
import type { CommonParams, RouteParams } from '@/screen/routes';

import { namesIn } from './routeEntry';
import { RootSwitch } from './routeTable';

NavigationService.setRoutes(new Set(namesIn(RootSwitch.entries)));

const holdTopLevelNavigator = (navigator: NavigationContainerRef<RouteParams>) => {
  NavigationService.setTopLevelNavigator(navigator);
  const unsubscribe = navigator.addListener('__unsafe_action__', ({ data: { action, noop } }) => {
    const { name } = { ...action.payload } as { name?: string };
    if (name && !noop) {
      errorReportingClient.leaveBreadcrumb(name, { type: 'navigation', actionType: action.type });
    }
  });
  return () => {
    unsubscribe();
    NavigationService.setTopLevelNavigator(null);
  };
};

/**
 * In a browser: its back button goes back in the app, and its address bar holds the link of what is on top, where
 * there is one. Links are followed at the start, not here; parameters hold functions and models, and are never
 * turned into an address.
 */
const browserLinking = {
  enabled: Platform.OS === 'web',
  prefixes: [],
  getStateFromPath: () => undefined,
  getPathFromState: (state: Parameters<typeof findFocusedRoute>[0]) =>
    (findFocusedRoute(state)?.params as CommonParams | undefined)?.address ?? '/',
};

export const RootNavigator = () => (
  <NavigationContainer
    ref={holdTopLevelNavigator}
    linking={browserLinking}
    documentTitle={{ enabled: false }}
    // Going back where nothing is left to go back to is no mistake.
    onUnhandledAction={() => undefined}
  >
    <RootSwitch />
  </NavigationContainer>
);
