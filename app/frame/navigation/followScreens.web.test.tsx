import {
  createNavigationContainerRef,
  createNavigatorFactory,
  NavigationContainer,
  StackRouter,
  useNavigationBuilder,
  usePreventRemove,
} from '@react-navigation/native';
import { act, type ReactNode, useState } from 'react';
import { AppRegistry } from 'react-native';

import { useHardwareBack } from '@/platform/useHardwareBack';
import { useScreenBack } from '@/screen/leaving/useScreenBack';
import type { RouteParams } from '@/screen/routes';

import { followScreens } from './followScreens';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

const Stack = createNavigatorFactory((props: { children: ReactNode }) => {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props);
  return <NavigationContent>{state.routes.map(({ key }) => descriptors[key]?.render())}</NavigationContent>;
})();

const Home = () => {
  const [hasOverlay, setHasOverlay] = useState(false);
  useScreenBack(hasOverlay, () => setHasOverlay(false));
  return hasOverlay ? <p id="overlay" /> : <button id="open" onClick={() => setHasOverlay(true)} />;
};

const ChangedForm = () => {
  const [discard, setDiscard] = useState<() => void>();
  usePreventRemove(true, ({ data }) => setDiscard(() => () => navigator.dispatch(data.action)));
  useHardwareBack(Boolean(discard), () => setDiscard(undefined));
  return <div id="form">{discard && <button id="discard" onClick={discard} />}</div>;
};

const navigator = createNavigationContainerRef<RouteParams>();

/** Lets our timer and the moves of the history run, each of which takes a turn of the event loop. */
const perform = async (action: () => void) => {
  await act(async () => action());
  for (let turn = 0; turn < 10; turn++) await act(() => new Promise<void>((resolve) => setTimeout(resolve)));
};
const press = (id: string) => perform(() => document.getElementById(id)?.click());
const goBack = () => perform(() => history.back());
const shown = () => ({
  ids: [...document.querySelectorAll('body [id]')].map(({ id }) => id),
  depth: history.state?.depth,
});

beforeAll(async () => {
  followScreens(navigator);
  AppRegistry.registerComponent('app', () => () => (
    <NavigationContainer ref={navigator}>
      <Stack.Navigator>
        <Stack.Screen name="home" component={Home} />
        <Stack.Screen name="language" component={ChangedForm} />
      </Stack.Navigator>
    </NavigationContainer>
  ));
  const rootTag = document.body.appendChild(document.createElement('div'));
  await perform(() => AppRegistry.runApplication('app', { rootTag }));
});

test('Back closes an overlay on the first screen, and the history does not grow', async () => {
  for (let round = 0; round < 5; round++) {
    await press('open');
    expect(shown()).toEqual({ ids: ['overlay'], depth: 1 });
    await goBack();
    expect(shown().ids).toEqual(['open']);
  }
  expect(history.length).toBe(2);
});

test('a changed form asks on every Back, and the overlay under it waits for its turn', async () => {
  await press('open');
  await perform(() => navigator.navigate('language'));
  const { length } = history;

  for (let round = 0; round < 3; round++) {
    await goBack();
    expect(shown()).toEqual({ ids: ['overlay', 'form', 'discard'], depth: 1 });
    await goBack();
    expect(shown()).toEqual({ ids: ['overlay', 'form'], depth: 1 });
  }
  // Browsers would skip the page if Back had been answered with a new entry.
  expect(history.length).toBe(length);

  await goBack();
  await press('discard');
  expect(shown()).toEqual({ ids: ['overlay'], depth: 1 });
  await goBack();
  expect(shown().ids).toEqual(['open']);
});
