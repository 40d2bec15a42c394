import type { Alert, AlertButton, AlertOptions } from './alert';
import { hardwareBack } from './hardwareBack';

const STYLE = `
  dialog.alert { box-sizing: border-box; width: min(320px, calc(100vw - 32px)); max-height: calc(100vh - 32px);
    padding: 24px; border: 0; border-radius: 12px; overflow: auto; color: #1b1b1f; background: #fff;
    font: 16px/1.4 system-ui, sans-serif; box-shadow: 0 8px 32px rgb(0 0 0 / 0.3); }
  dialog.alert::backdrop { background: rgb(0 0 0 / 0.45); }
  dialog.alert h2 { margin: 0; font-size: 18px; }
  dialog.alert p { margin: 8px 0 0; white-space: pre-wrap; overflow-wrap: anywhere; }
  dialog.alert div { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 8px; margin-top: 16px; }
  dialog.alert button { min-width: 64px; min-height: 44px; padding: 0 12px; border: 0; border-radius: 8px;
    color: inherit; background: none; font: inherit; font-weight: 600; cursor: pointer; }
  dialog.alert button:hover { background: rgb(0 0 0 / 0.06); }
  dialog.alert button.cancel { font-weight: 400; }
  dialog.alert button.destructive { color: #b3261e; }
`;

let count = 0;

const addText = (parent: Element, tag: 'h2' | 'p', text: string) => {
  const element = parent.appendChild(document.createElement(tag));
  element.textContent = text;
  element.id = `alert-text-${++count}`;
  return element.id;
};

const show = (title: string, message: string, buttons: AlertButton[], options: AlertOptions) => {
  const dialog = document.createElement('dialog');
  dialog.className = 'alert';
  dialog.setAttribute('role', 'alertdialog');
  dialog.appendChild(document.createElement('style')).textContent = STYLE;
  dialog.setAttribute('aria-labelledby', addText(dialog, 'h2', title));
  if (message) dialog.setAttribute('aria-describedby', addText(dialog, 'p', message));

  // With a single button, dismissing the dialog counts as pressing it.
  let onClosed = buttons.length === 1 ? buttons[0]?.onPress : options.onDismiss;
  const isCancelable = options.cancelable !== false;
  const unsubscribeFromBack = hardwareBack.subscribe(() => {
    if (isCancelable) dialog.close();
    return true;
  });
  dialog.onclose = () => {
    unsubscribeFromBack();
    dialog.remove();
    onClosed?.();
  };

  const row = dialog.appendChild(document.createElement('div'));
  for (const { text, style = 'default', onPress } of buttons) {
    const button = row.appendChild(document.createElement('button'));
    button.type = 'button';
    button.textContent = text;
    button.className = style;
    button.onclick = () => {
      onClosed = onPress;
      dialog.close();
    };
  }

  dialog.oncancel = (event) => {
    if (!isCancelable) event.preventDefault();
  };
  // The browser would close the dialog on keydown, and the screen below would then receive the keyup.
  dialog.onkeydown = (event) => {
    if (event.key === 'Escape') event.preventDefault();
  };
  dialog.onkeyup = (event) => {
    event.stopPropagation();
    if (event.key === 'Escape' && isCancelable) dialog.close();
  };

  document.body.appendChild(dialog);
  dialog.showModal();
};

export const alert: Alert = (title, message = '', buttons = [], options = {}) =>
  show(title, message, buttons.length > 0 ? buttons : [{ text: 'OK' }], options);
