/*
 * Checks what the search bar reports to its parent, online and offline. `setUp` renders it with
 * mocked callbacks and returns them along with the handle and the text field, so each test can act
 * on the field and then inspect the calls.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { createRef } from 'react';
import { Provider } from 'react-redux';
import { createStore } from 'redux';

import { SearchBar, type SearchBarHandle } from './SearchBar';

/**
 * The reducer ignores actions, so the locale stays English throughout.
 */
const store = createStore(() => ({ currentLocale: 'en' }));

const setUp = async (hasInternet: boolean) => {
  const owner = { onSearchSubmitEditing: jest.fn(), onSearchBlur: jest.fn(), explain: jest.fn() };
  // `explain` is not a prop of the bar. It is split off to serve as the press handler that
  // `callActionCheckingInternet` returns.
  const { explain, ...callbacks } = owner;
  const ref = createRef<SearchBarHandle>();
  await render(
    <SearchBar
      ref={ref}
      placeHolder="Find a person"
      hasInternet={hasInternet}
      callActionCheckingInternet={() => explain}
      {...callbacks}
    />,
    { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> },
  );
  return { ...owner, ref, field: screen.getByPlaceholderText('Find a person') };
};

test('reports the query on submit and on clear, but not while typing', async () => {
  const { onSearchSubmitEditing, onSearchBlur, ref, field } = await setUp(true);
  await fireEvent.changeText(field, 'ann');
  expect(onSearchSubmitEditing).not.toHaveBeenCalled();

  await fireEvent(field, 'submitEditing', { nativeEvent: { text: 'ann' } });
  expect(onSearchSubmitEditing.mock.calls).toEqual([['ann']]);
  // The field's own `blur` reports without an event, so the bar sees no focus moving to its cancel
  // controls and passes the blur on.
  expect(onSearchBlur).toHaveBeenCalled();

  await act(() => ref.current?.clearAndUnfocus());
  // Clearing submits the empty text, hence the second call with ''.
  expect(onSearchSubmitEditing.mock.calls).toEqual([['ann'], ['']]);
  expect(field).toHaveDisplayValue('');
});

test('is read-only while offline, and a press explains why', async () => {
  const { explain, field } = await setUp(false);
  expect(field.props.editable).toBe(false);
  // Offline, a touchable covers the field and has the placeholder as its label. The role tells it
  // from the field, which has the same label.
  await userEvent.press(screen.getByRole('button', { name: 'Find a person' }));
  expect(explain).toHaveBeenCalledTimes(1);
});
