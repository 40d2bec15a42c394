import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { RemoteImage } from './RemoteImage';

const setConnected = (isConnected: boolean) =>
  act(() => jest.mocked(NetInfo.addEventListener).mock.lastCall?.[0]({ isConnected } as NetInfoState));

test('loads an image again when the network returns, but not one that failed for another reason', async () => {
  await render(<RemoteImage accessibilityLabel="Terrasse" source="https://ulvara.example/terrasse.jpg" />);
  const image = () => screen.getByLabelText('Terrasse');
  const first = image();
  await fireEvent(first, 'error', { nativeEvent: { error: 'failed' } });
  await setConnected(true);
  expect(image()).toBe(first);
  await setConnected(false);
  await setConnected(true);
  expect(image()).not.toBe(first);
});
