/*
 * Checks that the bottom padding of `AddMediaBar` gives way to the keyboard and returns
 * afterwards. Keyboard events are emitted by hand under fake timers, and the style of the rendered
 * root is read after each one.
 */
import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { InEnglish } from '@/localisation/localeFixtures';

import { AddMediaBar } from './AddMediaBar';

// The timers must be fake before the bar renders, so that the test can move time forward itself.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['Android', 'keyboardDidShow', 'keyboardDidHide'],
  ['iOS', 'keyboardWillShow', 'keyboardWillHide'],
])('the bar leaves no gap above the keyboard of %s', async (_, shown, hidden) => {
  // Emitting and waiting share one `act`, so the state updates and timers that the event sets off
  // have run before the next expectation.
  const emit = (event: string) =>
    act(async () => {
      DeviceEventEmitter.emit(event, { endCoordinates: { height: 300 } });
      await jest.advanceTimersByTimeAsync(1000);
    });
  await render(
    <SafeAreaInsetsContext value={{ top: 24, right: 0, bottom: 48, left: 0 }}>
      <AddMediaBar />
    </SafeAreaInsetsContext>,
    { wrapper: InEnglish },
  );
  // The keyboard is 300 high, yet the padding becomes 0 and not 300: the bar only gives up its
  // bottom inset of 48.
  await emit(shown);
  expect(screen.root).toHaveStyle({ paddingBottom: 0 });
  await emit(hidden);
  expect(screen.root).toHaveStyle({ paddingBottom: 48 });
});
