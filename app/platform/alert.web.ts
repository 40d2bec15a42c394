/*
 * Rebuilds the system's alert with a modal `dialog` element that is created for each call and
 * removed when it closes. Buttons, Escape, the back action and `dismissAlerts` all end in the
 * dialog's close handler, which runs at most one callback. Which callback that is depends on
 * `onClosed`, which a pressed button replaces before it closes the dialog.
 */
import type { Alert, AlertButton, AlertOptions } from './alert';
import { hardwareBack } from './hardwareBack';
import { ignoreBlindPresses } from './ignoreBlindPresses';

const STYLE = `
  dialog.alert { box-sizing: border-box; width: min(320px, calc(100vw - 32px)); max-height: calc(100vh - 32px);
    padding: 24px; border: 0; border-radius: 4px; overflow: auto; color: var(--alert-text);
    background: var(--alert-surface);
    font: 15px/20px var(--alert-font), sans-serif; letter-spacing: 0.75px; }
  dialog.alert::backdrop { background: var(--alert-backdrop); }
  dialog.alert h2 { margin: 0; font: 17px/22px var(--alert-boldFont), sans-serif; letter-spacing: 0.25px; }
  dialog.alert p { margin: 8px 0 0; white-space: pre-wrap; overflow-wrap: anywhere; }
  dialog.alert div { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 8px;
    margin: 16px -12px -12px 0; }
  dialog.alert button { min-width: 64px; min-height: 44px; padding: 0 12px; border: 0; border-radius: 4px;
    color: var(--alert-action); background: none; font: inherit; letter-spacing: inherit; cursor: pointer; }
  dialog.alert button:hover { background: rgb(0 0 0 / 0.06); }
  dialog.alert button.preferred { font-family: var(--alert-boldFont), sans-serif; }
  dialog.alert button.destructive { color: var(--alert-destructive); }
`;

/**
 * Counts across all dialogs, because the ARIA attributes refer to the texts by id and several
 * dialogs can be open at once.
 */
let count = 0;

const addText = (parent: Element, tag: 'h2' | 'p', text: string) => {
  const element = parent.appendChild(document.createElement(tag));
  // Assigning `textContent` shows any markup in a title or message literally instead of parsing
  // it.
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
  // Leaving the option out counts as cancelable; only an explicit `false` prevents it.
  const isCancelable = options.cancelable !== false;
  const unsubscribeFromBack = hardwareBack.subscribe(() => {
    if (isCancelable) dialog.close();
    return true;
  });
  // The callback comes last, when the dialog has left the page and the back subscription has
  // ended, so it can open another alert.
  dialog.onclose = () => {
    unsubscribeFromBack();
    dialog.remove();
    onClosed?.();
  };

  const row = dialog.appendChild(document.createElement('div'));
  // Without a mark, "Cancel" and "Delete" make "Delete" bold in either order, if "Cancel" has the
  // cancel style. When every button cancels, the first one is taken.
  const preferred =
    buttons.find(({ isPreferred }) => isPreferred) ??
    buttons.findLast(({ style }) => style !== 'cancel') ??
    buttons[0];
  for (const choice of buttons) {
    const { text, style = 'default', onPress } = choice;
    const button = row.appendChild(document.createElement('button'));
    button.type = 'button';
    button.textContent = text;
    button.className = style;
    button.classList.toggle('preferred', choice === preferred);
    button.onclick = ignoreBlindPresses(() => {
      // This must precede `close`, since the close handler reads it. A button without `onPress`
      // sets it to undefined, so that `onDismiss` doesn't run after a press.
      onClosed = onPress;
      dialog.close();
    });
  }

  dialog.oncancel = (event) => {
    if (!isCancelable) event.preventDefault();
  };
  // The browser would close the dialog on keydown, and the screen below would then receive the keyup.
  dialog.onkeydown = (event) => {
    if (event.key === 'Escape') event.preventDefault();
  };
  dialog.onkeyup = (event) => {
    // Keeps the key from handlers further up the page while the dialog is open.
    event.stopPropagation();
    if (event.key === 'Escape' && isCancelable) dialog.close();
  };

  // `showModal` throws for a dialog that isn't in the document, so it has to be attached first.
  document.body.appendChild(dialog);
  dialog.showModal();
};

export const alert: Alert = (title, message = '', buttons = [], options = {}) =>
  show(title, message, buttons.length > 0 ? buttons : [{ text: 'OK' }], options);

export const dismissAlerts = () =>
  document.querySelectorAll<HTMLDialogElement>('dialog.alert').forEach((dialog) => dialog.close());
