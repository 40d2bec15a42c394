import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import { InEnglish } from '@/localisation/localeFixtures';
import { Modal } from '@/ui/popups/Modal';

import { MenuDrawer } from './MenuDrawer';

beforeEach(() => jest.useFakeTimers());

const press = async (text: string) => {
  await fireEvent.press(screen.getByText(text));
  await act(() => jest.advanceTimersByTimeAsync(1000));
};

test('closes once the chosen action has ended, also when it has failed, and only if it should', async () => {
  const onClose = jest.fn();
  const stay = jest.fn();
  const fail = jest.fn(() => Promise.reject(new Error('refused')));
  await render(
    <MenuDrawer
      onClose={onClose}
      entries={[
        { icon: 'photo', text: 'Stay', onPress: stay },
        { icon: 'image', text: 'Nothing', closeOnActionCompleted: true },
        { icon: 'trash', text: 'Delete', onPress: fail, closeOnActionCompleted: true },
      ]}
    />,
    { wrapper: InEnglish },
  );
  const drawer = screen.getByText('Stay');
  await fireEvent(drawer, 'layout', { nativeEvent: { layout: { height: 180 } } });

  await press('Stay');
  await press('Nothing');
  expect(stay).toHaveBeenCalledTimes(1);
  expect(onClose).not.toHaveBeenCalled();

  await press('Delete');
  expect(fail).toHaveBeenCalledTimes(1);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a popup that an entry opens appears only when the menu has gone', async () => {
  const Screen = () => {
    const [isAsking, setIsAsking] = useState(false);
    const entry = {
      icon: 'trash',
      text: 'Delete',
      onPress: () => setIsAsking(true),
      closeOnActionCompleted: true,
    };
    return (
      <>
        <Modal visible={isAsking} onRequestClose={() => setIsAsking(false)}>
          <Text>Are you sure?</Text>
        </Modal>
        <MenuDrawer entries={[entry]} />
      </>
    );
  };
  await render(<Screen />, { wrapper: InEnglish });

  const popup = () => screen.queryByText('Are you sure?', { includeHiddenElements: true });
  await fireEvent.press(screen.getByText('Delete'));
  expect(popup()).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(popup()).toBeOnTheScreen();
});
