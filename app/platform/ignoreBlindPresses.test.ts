import { onAnyPress } from './anyPress';
import { ignoreBlindPresses, noteArrival, trackChange } from './ignoreBlindPresses';

jest.unmock('./ignoreBlindPresses');
jest.useFakeTimers();

const opener = { textContent: 'Publish' };
const revealed = { textContent: 'Menu' };
const onPress = jest.fn();
const onAnnounced = jest.fn();
onAnyPress(onAnnounced);

type Options = Parameters<typeof ignoreBlindPresses>[1] & { after?: number; finger?: object };

const press = (currentTarget: unknown, { after, finger, ...props }: Options = {}) => {
  if (after) jest.advanceTimersByTime(after);
  const nativeEvent = { pageX: 100, pageY: 100, timeStamp: performance.now(), ...finger };
  jest.clearAllMocks();
  ignoreBlindPresses(onPress, props)({ currentTarget, nativeEvent });
  expect(onAnnounced).toHaveBeenCalledTimes(onPress.mock.calls.length);
  return onPress.mock.calls.length === 1;
};

beforeEach(() => press(opener, { after: 1000 }));

test.each<[string, boolean, unknown, Options]>([
  ['lands on something that the first has brought up', false, revealed, { after: 350 }],
  ['comes after the person can have seen that', true, revealed, { after: 450 }],
  ['lands on the same control', true, opener, { after: 80 }],
  ['would collapse what the first has expanded', false, opener, { after: 80, 'aria-expanded': true }],
  ['lands elsewhere', true, revealed, { after: 80, finger: { pageY: 130 } }],
  ['comes from a key', true, revealed, { after: 80, finger: { pageX: undefined } }],
  ['comes from a screen reader', true, revealed, { after: 80, finger: { detail: 0 } }],
])('a press that %s counts: %s', (_, counts, control, options) => {
  expect(press(control, options)).toBe(counts);
});

test.each([{}, { detail: 0 }, { pageX: undefined }])(
  'a press does not count on a control that the one before has turned into another (%o)',
  (finger) => {
    const button = { textContent: 'Publish' };
    press(button, { after: 1000, finger });
    button.textContent = 'Hide';
    expect(press(button, { after: 350, finger })).toBe(false);
  },
);

test('controls that share a purpose are one, whatever they say', () => {
  press(opener, { after: 1000, purpose: 'back', accessibilityLabel: 'Back' });
  expect(press(revealed, { after: 100, purpose: 'back', accessibilityLabel: 'Close' })).toBe(true);
  expect(press(revealed, { after: 100 })).toBe(false);
});

test('an ignored press does not start the wait anew', () => {
  expect(press(revealed, { after: 300 })).toBe(false);
  expect(press(revealed, { after: 150 })).toBe(true);
});

test('a press does not count while the app is still busy with the one before', () => {
  press(opener, { after: 1000 });
  expect(press(revealed, { finger: { timeStamp: performance.now() + 600 } })).toBe(false);
});

test.each([200, 1500])(
  'a press does not count right after a response, %i ms late, has turned the control into another one',
  (delay) => {
    const button = { textContent: 'Publish' };
    press(button, { after: 1000 });
    jest.advanceTimersByTime(delay);
    trackChange();
    button.textContent = 'Hide';
    expect(press(button, { after: 150 })).toBe(false);
    expect(press(button, { after: 300 })).toBe(true);
  },
);

test('a press on a toggle counts right after a response has changed only its number', () => {
  const like = { textContent: '8 likes' };
  press(like, { after: 1000, 'aria-pressed': false });
  jest.advanceTimersByTime(300);
  trackChange();
  like.textContent = '9 likes';
  expect(press(like, { after: 150, 'aria-pressed': true })).toBe(true);
});

test.each([
  ['new, long after a press', 1000, true, false],
  ['new, right after a press', 100, true, true],
  ['moved, right after a press on something else', 100, false, false],
])('a press on a row that is %s counts at once', (_, after, isNew, counts) => {
  const row = {};
  jest.advanceTimersByTime(after);
  noteArrival(row, isNew);
  const button = { parentElement: row };
  expect(press(button, { after: 300, finger: { pageY: 300 } })).toBe(counts);
  expect(press(button, { after: 150, finger: { pageY: 300 } })).toBe(true);
});
