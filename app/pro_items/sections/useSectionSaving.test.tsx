/*
 * Checks that the save queue of useSectionSaving stops when the user changes. Two sections are
 * saved at once while the first request is held open, then the store is reset before that request
 * ends.
 */
import { act } from '@testing-library/react-native';

import { actionTypes } from '@/core/actionTypes/actionTypes';
import { currentUser } from '@/core/user/currentUserReducers';
import { renderScreen, settle } from '@/screen/screenFixtures';

import { proItems } from '../state';
import { SectionTemplate } from './SectionTemplate';
import { useSectionSaving } from './useSectionSaving';

jest.useFakeTimers();

test('a section that waits for an earlier save is not sent as the next user', async () => {
  const saving: { save?: ReturnType<typeof useSectionSaving>['save'] } = {};
  const Editors = () => {
    // Each render hands the hook's latest save function to the test.
    Object.assign(saving, useSectionSaving(1, false));
    return null;
  };
  let endSave = () => {};
  // Stays pending until endSave is called, which keeps the second section waiting in the queue.
  const firstSave = new Promise((resolve) => (endSave = () => resolve({ stale: true })));
  const saveItemSection = jest.fn(() => () => firstSave);
  const store = await renderScreen(Editors, {
    name: 'myPlaces',
    params: undefined,
    reducers: { ...proItems.reducers, currentUser },
    actionCreators: { saveItemSection },
  });
  store.dispatch({ type: actionTypes.SET_CURRENT_USER, payload: { id: 'owner' } });
  const sections = [1, 2].map((id) => new SectionTemplate(id, '', `${id}`, 1, false, [], [], {}));
  await act(() => sections.forEach((section) => saving.save?.({}, section, {})));
  // The reset must come before endSave, or the second section would be sent for the same user.
  store.dispatch({ type: actionTypes.RESET });
  endSave();
  await settle();
  expect(saveItemSection).toHaveBeenCalledTimes(1);
});
