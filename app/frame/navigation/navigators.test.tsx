import 'react-native-gesture-handler/jestSetup';

import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createStore } from 'redux';

import type { RouteName, RouteParams } from '@/screen/routes';

import {
  createDefaultStackNavigator,
  createModalStackNavigator,
  createSwitchNavigator,
  createTabs,
} from './navigators';
import type { RouteEntry } from './routeEntry';

const Blank = () => null;
const screen = (key: RouteName) => ({ key, component: Blank }) as RouteEntry;

const tabs = createTabs(
  [
    { key: 'accountTab', component: createDefaultStackNavigator([screen('currentUserProfile')]) },
    { key: 'homeTab', component: createDefaultStackNavigator([screen('home')]) },
    {
      key: 'preferencesTab',
      component: createDefaultStackNavigator([screen('preferences'), screen('currentUserProfile')]),
    },
  ],
  'homeTab',
  { headerShown: false },
);

const items = createDefaultStackNavigator([
  {
    key: 'itemFullInformation',
    component: Blank,
    getId: ({ params }) => String(params.itemID),
  },
]);

const Root = createSwitchNavigator([
  screen('splash'),
  { key: 'auth', component: createDefaultStackNavigator([screen('landing')]) },
  {
    key: 'main',
    component: createModalStackNavigator([
      { key: 'mainTabs', component: tabs },
      { key: 'itemFullInformationModal', component: items },
      { key: 'userProfileModal', component: createDefaultStackNavigator([screen('userProfile')]) },
      {
        key: 'currentUserProfileModal',
        component: createDefaultStackNavigator([screen('currentUserProfile')]),
      },
    ]),
  },
]);

type State = NavigationState | PartialState<NavigationState>;

/** Returns the route names from the outermost to the focused one. */
const pathTo = (state?: State): string[] => {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return route ? [route.name, ...pathTo(route.state)] : [];
};

const start = async () => {
  const navigator = createNavigationContainerRef<RouteParams>();
  await render(
    <Provider store={createStore(() => ({ currentUser: null, currentLocale: 'fr' }))}>
      <NavigationContainer ref={navigator} onUnhandledAction={() => undefined}>
        <Root />
      </NavigationContainer>
    </Provider>,
  );
  const shown = () => pathTo(navigator.getRootState()).at(-1);
  return {
    shown,
    path: () => pathTo(navigator.getRootState()).join(' '),
    params: () => navigator.getCurrentRoute()?.params,
    go: (name: RouteName, params?: object) =>
      act(() => navigator.dispatch(CommonActions.navigate(name, params))),
    pop: () => act(() => navigator.dispatch(StackActions.pop())),
  };
};

test('a route is reached by its own name, even if its navigator was never mounted', async () => {
  const app = await start();
  expect(app.path()).toBe('splash');

  await app.go('itemFullInformation', { itemID: 7 });
  expect(app.path()).toBe('main itemFullInformationModal itemFullInformation');
  expect(app.params()).toEqual({ itemID: 7 });

  await app.pop();
  expect(app.path()).toBe('main mainTabs homeTab home');
});

test('a name that two navigators share leads to the nearer one', async () => {
  const app = await start();
  await app.go('main');
  await app.go('currentUserProfile');
  expect(app.path()).toBe('main mainTabs accountTab currentUserProfile');

  await app.go('preferences');
  await app.go('currentUserProfile');
  expect(app.path()).toBe('main mainTabs preferencesTab currentUserProfile');
  await app.pop();
  expect(app.shown()).toBe('preferences');
});

test('going back on the first screen of a tab stays there', async () => {
  const app = await start();
  await app.go('main');
  await app.go('preferencesTab');
  await app.pop();
  expect(app.shown()).toBe('preferences');
});

test('what a screen opens lies above it, even when it is open already, and a second press opens nothing', async () => {
  const app = await start();
  const place = { itemID: 7, itemSlug: 'seven' };
  const opened = [
    ['itemFullInformation', place],
    ['itemFullInformation', { itemID: 8 }],
    ['itemFullInformation', { itemID: 7 }],
    ['userProfile', { userId: 'a' }],
    ['currentUserProfile', { userId: 'me' }],
    ['itemFullInformation', { itemID: 7 }],
  ] as const;
  for (const [name, params] of opened) {
    await app.go(name, params);
    await app.go(name, params);
  }
  for (const [, params] of [...opened].reverse()) {
    expect(app.params()).toEqual(params);
    await app.pop();
  }
  expect(app.shown()).toBe('home');
});

test('a branch of the switch that was left loses its navigation state', async () => {
  const app = await start();
  await app.go('preferences');
  await app.go('landing');
  expect(app.path()).toBe('auth landing');
  await app.go('main');
  expect(app.shown()).toBe('home');
});
