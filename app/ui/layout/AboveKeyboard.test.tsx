/*
 * Checks, with a made-up layout and keyboard event, that the bottom padding allows for the header
 * above the content and leaves out what the keyboard may cover.
 */
import { HeaderHeightContext } from '@react-navigation/elements';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, View } from 'react-native';

import { AboveKeyboard } from './AboveKeyboard';

test('a screen below a header ends where the keyboard begins', async () => {
  await render(
    <HeaderHeightContext value={112}>
      <AboveKeyboard coverable={24}>
        <View testID="content" />
      </AboveKeyboard>
    </HeaderHeightContext>,
  );
  const layout = { x: 0, y: 0, width: 360, height: 688 };
  await fireEvent(screen.getByTestId('content'), 'layout', { persist: jest.fn(), nativeEvent: { layout } });
  const endCoordinates = { screenX: 0, screenY: 500, width: 360, height: 300 };
  await act(async () => DeviceEventEmitter.emit('keyboardDidShow', { duration: 0, endCoordinates }));
  // The content ends at 112 + 688 = 800 and the keyboard starts at 500.
  expect(screen.root).toHaveStyle({ paddingBottom: 300 - 24 });
});
