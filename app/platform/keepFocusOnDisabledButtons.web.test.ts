import { keepFocusOnDisabledButtons } from './keepFocusOnDisabledButtons';

test('a button that becomes disabled keeps the focus, until the person moves on', () => {
  keepFocusOnDisabledButtons();
  document.body.innerHTML = '<button></button><button></button>';
  const [pressed, next] = document.querySelectorAll('button');
  pressed?.focus();
  pressed?.toggleAttribute('disabled', true);
  // A browser does this by itself, and jsdom does not.
  pressed?.blur();
  expect(document.activeElement).toBe(pressed);

  pressed?.toggleAttribute('disabled', true);
  next?.focus();
  expect(document.activeElement).toBe(next);
  expect(pressed?.disabled).toBe(true);
});
