import { NavigationContainer, type NavigationContainerRef } from '@react-navigation/native';
import { use } from 'react';

import { errorReportingClient } from '@/core/reporting/errorReportingClient';
import { announcePress } from '@/platform/anyPress';
import { NavigationService } from '@/screen/navigation/NavigationService';
import type { RouteParams } from '@/screen/routes';

import { chooseFirstRoute } from '../start/chooseFirstRoute';
import { followScreens } from './followScreens';
import { RootSwitch } from './routeTable';

const registerTopLevelNavigator = (navigator: NavigationContainerRef<RouteParams>) => {
  NavigationService.setTopLevelNavigator(navigator);
  const unsubscribe = navigator.addListener('__unsafe_action__', ({ data: { action, noop } }) => {
    const { name } = { ...action.payload } as { name?: string };
    // A phone's or browser's own Back presses nothing that the app shows.
    if (/^(GO_BACK|POP)$/.test(action.type)) announcePress();
    if (name && !noop) {
      errorReportingClient.leaveBreadcrumb(name, { type: 'navigation', actionType: action.type });
    }
  });
  const stopFollowingScreens = followScreens(navigator);
  return () => {
    stopFollowingScreens();
    unsubscribe();
    NavigationService.setTopLevelNavigator(null);
  };
};

// It is created at import time so that the route table initialises while the persisted state is read.
const routes = <RootSwitch />;

export const RootNavigator = () => (
  <NavigationContainer
    ref={registerTopLevelNavigator}
    initialState={{ routes: [{ name: use(chooseFirstRoute()) }] }}
    documentTitle={{ enabled: false }}
    // Going back from the first screen is not an error.
    onUnhandledAction={() => undefined}
  >
    {routes}
  </NavigationContainer>
);
