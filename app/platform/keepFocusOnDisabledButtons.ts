/** A lost focus has no new target. One that moves on to another element must be let go. */
const keepFocus = ({ target, relatedTarget }: FocusEvent) => {
  if (relatedTarget || !(target instanceof HTMLButtonElement) || !target.disabled) return;
  target.disabled = false;
  target.focus({ preventScroll: true });
};

/**
 * A browser drops the focus to the page when the focused button becomes disabled, as one does while its request runs.
 * Some do so at once, others before the next paint. Without the native attribute the button keeps the focus, and
 * `aria-disabled` still announces its state. Phones have no document.
 */
export const keepFocusOnDisabledButtons = () => {
  if (typeof document !== 'undefined') document.addEventListener('focusout', keepFocus);
};
