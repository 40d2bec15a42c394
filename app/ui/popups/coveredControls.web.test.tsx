/*
 * Checks that a control under a banner or drawer responds to a press soon after the popup has
 * gone. The page is rendered by React DOM with a control and, at first, a popup over it. Pressing
 * the popup's close button leads to `onClose`, which renders the page again without the popup
 * after a delay.
 */
import { act, type ReactNode } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';

import { InEnglish } from '@/localisation/localeFixtures';
import { trackChange } from '@/platform/ignoreBlindPresses';

import { Touchable } from '../buttons/Touchable';
import { BottomDrawer } from '../drawer/BottomDrawer';
import { TopBanner } from './TopBanner';

jest.unmock('@/platform/ignoreBlindPresses');
// Fake timers also replace `performance.now`, so press times and delays share one clock.
jest.useFakeTimers();
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

const root = createRoot(document.body.appendChild(document.createElement('div')));
const onPress = jest.fn();

const show = (popup?: ReactNode) =>
  root.render(
    <InEnglish>
      <Touchable accessibilityLabel="Covered" onPress={onPress} />
      {popup}
    </InEnglish>,
  );

/** Animations take no time in Jest, so this waits like an exit. Then the store removes the popup. */
const onClose = () =>
  void setTimeout(() => {
    trackChange();
    // `flushSync` removes the popup within this timer callback, so no later render has to be
    // awaited.
    flushSync(() => show());
  }, 250);

const press = (name: string) => {
  const click = new MouseEvent('click', { bubbles: true, detail: 1 });
  const finger = { pageX: 100, pageY: 100, timeStamp: performance.now() };
  // The `MouseEvent` constructor can't set these read-only values, so own properties shadow them.
  for (const [key, value] of Object.entries(finger)) Object.defineProperty(click, key, { value });
  document.querySelector(`[aria-label="${name}"]`)?.dispatchEvent(click);
};

test.each([
  ['banner', <TopBanner text="Not saved" onClose={onClose} />],
  ['drawer', <BottomDrawer accessibilityLabel="Terms" hasCloseButton onClose={onClose} />],
])('what a %s has covered can be pressed right after its exit', async (_, popup) => {
  const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  onPress.mockClear();
  act(() => show(popup));
  // The banner ignores presses during its first 1000 ms, and 2000 ms is well past that.
  await wait(2000);
  act(() => press('Close'));
  // The 250 ms of `onClose` fit into this, with 160 ms left for the exit before it.
  await wait(410);
  expect(document.querySelector('[aria-label="Close"]')).toBeNull();
  press('Covered');
  expect(onPress).toHaveBeenCalledTimes(1);
});
