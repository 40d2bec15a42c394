import { keyboard } from './keyboard.web';

test('reports when the keyboard shows and hides, but not when the focus moves to another field', () => {
  const viewport = Object.assign(new EventTarget(), { height: window.innerHeight, scale: 1 });
  Object.assign(window, { visualViewport: viewport });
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
  keyboard.dismiss();
  expect(heard).toEqual(['shown, 300', 'hidden']);
  stop();
});
