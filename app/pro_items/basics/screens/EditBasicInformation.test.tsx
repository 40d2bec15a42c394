/*
 * Checks when the delayed warning of EditBasicInformation may appear after a category was changed.
 * The first half leaves for another screen before the delay is over and expects the warning only
 * after coming back. The second half tries to leave with a change, which raises an alert, and
 * expects no warning beneath it.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';

import { serverCategory } from '@/catalogue/categories/categoryFixtures';
import { parseCachedCategories } from '@/catalogue/categories/categoryRecord';
import { placeRecord } from '@/catalogue/items/itemFixtures';
import { catalogue } from '@/catalogue/state';
import { responseOf } from '@/core/store/storeFixtures';
import type { RouteParams } from '@/screen/routes';
import { renderScreen, settle } from '@/screen/screenFixtures';

import { proItems } from '../../state';
import { EditBasicInformation } from './EditBasicInformation';

// The warning comes after a delay, so the test controls the clock instead of really waiting.
jest.useFakeTimers();

test('the delayed warning about changed categories shows neither on another screen nor below a question', async () => {
  let navigation!: NavigationProp<RouteParams>;
  // The wrapper picks up the navigation object from inside the screen, so that the test can leave
  // it and return.
  const Editor = () => {
    navigation = useNavigation();
    return <EditBasicInformation />;
  };
  const store = await renderScreen(Editor, {
    name: 'editBasicInformation',
    params: { itemID: 1 },
    reducers: { ...catalogue.reducers, ...proItems.reducers },
  });
  // Category 10 is the box, and 11 and 12 are its rows. The item starts with 11, so pressing 12
  // changes its categories.
  const categories = [
    serverCategory(10, { descendants: [{ id: 11 }, { id: 12 }] }),
    serverCategory(11, { parent_id: 10 }),
    serverCategory(12, { parent_id: 10 }),
  ];
  await act(() => {
    store.dispatch(catalogue.actions.setCategories(parseCachedCategories(categories)));
    store.dispatch(responseOf('FETCH_MY_ITEM', placeRecord({ id: 1, category_id: [11] })));
  });
  const tick = () => fireEvent.press(screen.getByRole('checkbox', { name: /12/ }));
  // Hidden elements are included, so a warning that is mounted but covered by another screen would
  // be found too.
  const cancelButton = () => screen.queryByRole('button', { name: 'Cancel', includeHiddenElements: true });

  // The rows are mounted only once their box has been opened.
  await fireEvent.press(screen.getByRole('button', { name: /10/ }));
  await settle();
  await tick();
  await act(() => navigation.navigate('main'));
  await settle();
  expect(cancelButton()).toBeNull();
  await act(() => navigation.goBack());
  await fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  await settle();

  // The mock leaves the question unanswered, so it still stands when the delay has passed.
  const ask = jest.spyOn(Alert, 'alert').mockReturnValue();
  await tick();
  await act(() => navigation.goBack());
  await settle();
  expect(ask).toHaveBeenCalledTimes(1);
  expect(cancelButton()).toBeNull();
});
