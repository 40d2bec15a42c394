import { keyboard } from './keyboard.web';

test('reports when the keyboard shows, moves and hides, but not when only the focus moves', () => {
  const viewport = Object.assign(new EventTarget(), { height: window.innerHeight, offsetTop: 0, scale: 1 });
  Object.assign(window, { visualViewport: viewport, matchMedia: () => ({ matches: true }) });
  document.body.innerHTML = '<input /><textarea></textarea>';
  const [name, text] = document.querySelectorAll<HTMLElement>('input, textarea');
  const heard: string[] = [];
  const stop = keyboard.subscribe({
    onShow: (height) => heard.push(`shown, ${height}`),
    onHide: () => heard.push('hidden'),
  });

  name?.focus();
  viewport.height -= 300;
  viewport.dispatchEvent(new Event('resize'));
  text?.focus();
  expect(heard).toEqual(['shown, 300']);
  viewport.offsetTop = 40;
  viewport.dispatchEvent(new Event('scroll'));
  keyboard.dismiss();
  expect(heard).toEqual(['shown, 300', 'shown, 260']);
  viewport.height += 300;
  viewport.dispatchEvent(new Event('resize'));
  expect(heard).toEqual(['shown, 300', 'shown, 260', 'hidden']);
  stop();
});
