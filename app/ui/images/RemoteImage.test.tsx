/*
 * Checks the retry behaviour that `RemoteImage` and `ChosenImageView` have in common. A retry
 * mounts a new element, so the test detects one by comparing the root element's identity before
 * and after an event.
 */
import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { Image } from '@/core/media/Image';

import { ChosenImageView } from './ChosenImageView';
import { RemoteImage } from './RemoteImage';

jest.useFakeTimers();

/**
 * The listener that was registered last is called directly, inside `act` so that the resulting
 * state changes are rendered before the next check.
 */
const setConnected = (isConnected: boolean) =>
  act(() => jest.mocked(NetInfo.addEventListener).mock.lastCall?.[0]({ isConnected } as NetInfoState));

const uri = 'https://ulvara.example/terrasse.jpg';

test.each([
  ['an image', <RemoteImage source={uri} />],
  ['a chosen photo', <ChosenImageView image={new Image(1, undefined, uri)} />],
])('loads %s again twice after a failure, and then only when the network returns', async (_, element) => {
  await render(element);
  const image = () => screen.root as ReturnType<typeof screen.getByText>;
  const isReplacedAfterFailure = async () => {
    const failed = image();
    await fireEvent(failed, 'error', { nativeEvent: { error: 'failed' } });
    await act(() => jest.advanceTimersByTime(10_000));
    return image() !== failed;
  };
  // The first attempt and two retries make three, so the third failure leaves the element in
  // place.
  expect(await isReplacedAfterFailure()).toBe(true);
  expect(await isReplacedAfterFailure()).toBe(true);
  expect(await isReplacedAfterFailure()).toBe(false);

  const last = image();
  // A report of being connected isn't enough by itself: the connection must be lost first.
  await setConnected(true);
  expect(image()).toBe(last);
  await setConnected(false);
  await setConnected(true);
  expect(image()).not.toBe(last);
});
