/**
 * A browser drops the focus to the page when the focused button becomes disabled, as one does while its request runs.
 * Without the native attribute the button keeps the focus, and `aria-disabled` still announces its state. This must be
 * called before the next paint. Phones have no document.
 */
export const keepFocusOnDisabledButton = () => {
  if (typeof document !== 'undefined' && document.activeElement instanceof HTMLButtonElement)
    document.activeElement.disabled = false;
};
