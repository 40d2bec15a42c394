/*
 * Renders a list into the DOM and clicks its rows at chosen moments, to check which clicks still
 * count after rows have changed places. Each `show` updates the same root, so the list keeps its
 * history from one step to the next and the order of the steps matters.
 */
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { FlatList } from 'react-native';

import { Touchable } from '../buttons/Touchable';
import { listSettings } from './listSettings';

jest.unmock('@/platform/ignoreBlindPresses');
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

const root = createRoot(document.body.appendChild(document.createElement('div')));
const onPress = jest.fn();

const show = (names: string) =>
  act(() =>
    root.render(
      <FlatList
        {...listSettings}
        data={names.split(' ')}
        keyExtractor={(name) => name}
        renderItem={({ item }) => <Touchable onPress={() => onPress(item)} />}
      />,
    ),
  );

/** Returns the name of the row whose press counts. */
const pressRow = (index: number, { after }: { after: number }) => {
  // A click from the keyboard has a `detail` of 0, so 1 marks this one as a pointer press.
  const click = new MouseEvent('click', { bubbles: true, detail: 1 });
  const finger = { pageX: 100, pageY: index * 80, timeStamp: performance.now() + after };
  for (const [name, value] of Object.entries(finger)) Object.defineProperty(click, name, { value });
  onPress.mockClear();
  act(() => void document.querySelectorAll('button')[index]?.dispatchEvent(click));
  return onPress.mock.lastCall?.[0];
};

test('a press does not count on a row that has just taken the place of another one', () => {
  show('Aya Élise Oscar');
  expect(pressRow(0, { after: 0 })).toBe('Aya');
  show('Aya Élise Oscar Hugo');
  expect(pressRow(2, { after: 0 })).toBe('Oscar');
  // Without Élise, Oscar moves from index 2 to index 1, while Aya keeps index 0 and accepts a
  // press at once.
  show('Aya Oscar Hugo');
  expect(pressRow(0, { after: 0 })).toBe('Aya');
  expect(pressRow(1, { after: 100 })).toBeUndefined();
  expect(pressRow(1, { after: 500 })).toBe('Oscar');
});
