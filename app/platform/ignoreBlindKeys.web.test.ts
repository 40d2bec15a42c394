import { ignoreBlindKeys } from './ignoreBlindKeys';

ignoreBlindKeys();
document.body.innerHTML =
  '<button></button><button></button><textarea></textarea><form><input value="a" /><input value="b" /><input /></form>';
const [opener, revealed, field, email, password, phone] =
  document.querySelectorAll<HTMLElement>('button, textarea, input');

let time = 0;

/** Returns whether the key has an effect. */
const press = (target?: HTMLElement, { key = 'Enter', repeat = false, after = 50 } = {}) => {
  const event = new KeyboardEvent('keydown', { key, repeat, bubbles: true, cancelable: true });
  Object.defineProperty(event, 'timeStamp', { value: (time += after) });
  return target?.dispatchEvent(event);
};

beforeEach(() => press(opener, { after: 1000 }));

test.each<[string, boolean, HTMLElement | undefined, Parameters<typeof press>[1]]>([
  ['is held', false, opener, { repeat: true }],
  ['is still held when something else gets the focus', false, revealed, { repeat: true, after: 600 }],
  ['is pressed again at once on something else', false, revealed, {}],
  ['is pressed again on something else later', true, revealed, { after: 450 }],
  ['is pressed again at once on the same control', true, opener, {}],
  ['moves the focus', true, revealed, { key: 'Tab', repeat: true }],
])('a key that %s has an effect: %s', (_, counts, target, options) => {
  expect(press(target, options)).toBe(counts);
});

test('a key that the person has moved on with lets the next press count at once', () => {
  press(opener, { key: 'Tab' });
  expect(press(revealed)).toBe(true);
});

test('Enter goes on through the filled fields of a form at any pace, but neither from a button nor to one', () => {
  expect(press(email)).toBe(false);
  press(email, { after: 1000 });
  expect(press(password)).toBe(true);
  expect(press(phone)).toBe(false);
  expect(press(revealed)).toBe(false);
});

test('holding a key fills a text, unless its first press sends it', () => {
  press(field, { after: 1000 });
  expect(press(field, { repeat: true })).toBe(true);
  field?.addEventListener('keydown', (event) => event.preventDefault(), { once: true });
  press(field);
  expect(press(field, { repeat: true })).toBe(false);
});

test('a press has no effect right after the focus has moved on from a control that is gone', () => {
  opener?.remove();
  const move = new FocusEvent('focusin', { bubbles: true });
  Object.defineProperty(move, 'timeStamp', { value: (time += 1500) });
  revealed?.dispatchEvent(move);
  expect(press(revealed)).toBe(false);
  expect(press(revealed, { after: 400 })).toBe(true);
});
