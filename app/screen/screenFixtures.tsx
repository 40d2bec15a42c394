/*
 * Mounts one screen in a working stack navigator with its own Redux store, so that a test meets it
 * much as a user would. `renderScreen` creates the store, binds the action creators to its
 * `dispatch`, renders the providers with the screen above a home route, and then lets timers run.
 * The returned store is the one the screen reads, so a test can dispatch to it and watch the
 * screen react.
 */
import 'react-native-gesture-handler/jestSetup';

import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import {
  type ActionCreatorsMapObject,
  applyMiddleware,
  bindActionCreators,
  combineReducers,
  createStore,
  type Reducer,
} from 'redux';
import { withExtraArgument } from 'redux-thunk';

import { promiseMiddleware } from '@/core/store/promiseMiddleware';
import { currentLocale } from '@/localisation/localeReducers';

import * as infoMessageActions from './banners/infoMessageActions';
import { infoMessage } from './banners/infoMessageReducer';
import type { RouteName, RouteParams } from './routes';
import { ActionCreatorsContext, type BoundActionCreators } from './useActionCreators';

type Setting<Name extends RouteName> = {
  name: Name;
  /**
   * The key is required, so a route without parameters still passes `params: undefined`.
   */
  params: RouteParams[Name];
  /** These are added to the reducers that every screen needs. */
  reducers?: Record<string, Reducer>;
  actionCreators?: ActionCreatorsMapObject;
  /**
   * Thunks receive this as their third argument, and get undefined there when it is left out.
   */
  api?: object;
};

const Stack = createStackNavigator();

const Home = () => <Text>The screen below</Text>;
const Main = () => <Text>The main app</Text>;

/** Runs pending timers and animations to completion. */
export const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));

/** Opens a screen above another one, with its header and a store in English. It can go to "main". Needs fake timers. */
export const renderScreen = async <Name extends RouteName>(
  Screen: ComponentType & { navigationOptions?: unknown },
  { name, params, reducers, actionCreators = {}, api }: Setting<Name>,
) => {
  // Only the locale is preloaded; the other slices start from their reducers' own initial state. A
  // reducer passed under an existing name replaces the default one.
  const store = createStore(
    combineReducers<Record<string, unknown>>({ currentLocale, infoMessage, ...reducers }),
    { currentLocale: 'en' },
    applyMiddleware(withExtraArgument(api), promiseMiddleware),
  );
  // The test's creators are spread last, so a mock named like a banner action takes its place.
  const bound = bindActionCreators(
    { ...infoMessageActions, ...actionCreators },
    store.dispatch,
  ) as unknown as BoundActionCreators;
  // No index is given, so the stack opens on the last route. Home lies below it, which gives going
  // back somewhere to land.
  const routes = [{ name: 'home' }, { name, params }];
  await render(
    <Provider store={store}>
      <ActionCreatorsContext value={bound}>
        <NavigationContainer initialState={{ routes }}>
          <Stack.Navigator screenOptions={{ animation: 'none' }}>
            <Stack.Screen name="home" component={Home} />
            <Stack.Screen name="main" component={Main} />
            <Stack.Screen
              name={name}
              component={Screen}
              options={Screen.navigationOptions as StackNavigationOptions}
            />
          </Stack.Navigator>
        </NavigationContainer>
      </ActionCreatorsContext>
    </Provider>,
  );
  // Staggered entrances wait on timers. A part of order 3 with the default duration starts at 150
  // ms and ends at about 350 ms, well within the time that `settle` advances.
  await settle();
  return store;
};
