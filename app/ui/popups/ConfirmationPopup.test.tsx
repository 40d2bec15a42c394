/*
 * Drives the popup through its ref and its buttons, while the handlers write their names into one
 * shared array. That array therefore shows which callbacks ran and also in what order. `open` has
 * to empty it first, because it outlives each render and each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, createRef } from 'react';

import { ConfirmationPopup, type ConfirmationPopupHandle } from './ConfirmationPopup';

const calls: string[] = [];
const note = (name: string) => () => void calls.push(name);
const popup = createRef<ConfirmationPopupHandle>();

const open = async (props: Partial<ComponentProps<typeof ConfirmationPopup>>) => {
  calls.length = 0;
  await render(
    <ConfirmationPopup
      ref={popup}
      textKey="delete_account_popup_confirmation"
      icon="alert-success"
      onClose={note('close')}
      onCancelPress={note('cancel')}
      onAltOkPress={note('alternative')}
      {...props}
    />,
  );
  // The popup mounts closed, so its text may only appear after the call through the ref.
  expect(screen.queryByText(/supprimer/)).toBeNull();
  await act(() => popup.current?.open());
};

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('closes on confirm, unless the parent handles onOkPress', async () => {
  await open({});
  expect(screen.getAllByRole('button')).toHaveLength(2);
  await press('Confirmer');
  expect(screen.queryByText(/supprimer/)).toBeNull();
  expect(calls).toEqual(['close']);

  await open({ onOkPress: note('ok') });
  await press('Confirmer');
  expect(screen.getByText(/supprimer/)).toBeVisible();
  await press('Annuler');
  // `onOkPress` replaces the closing, so the first press adds only `ok`. Cancel then closes before
  // it calls its own handler.
  expect(calls).toEqual(['ok', 'close', 'cancel']);
});

test('ignores confirm and cancel while the action is pending', async () => {
  await open({ onOkPress: note('ok'), okLoading: true, altOkText: 'general_text_allow' });
  await press('Confirmer');
  await press('Annuler');
  await press('Autoriser');
  // `okLoading` disables confirm and cancel, but the third button depends on `altOkLoading`, which
  // is still false here.
  expect(calls).toEqual(['alternative']);
});

test('toggle calls no callbacks', async () => {
  await open({});
  await act(() => popup.current?.toggle());
  expect(screen.queryByText(/supprimer/)).toBeNull();
  expect(calls).toEqual([]);
});
