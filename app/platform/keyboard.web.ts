import type { Keyboard } from './keyboard';

/** A smaller change of the viewport is a browser toolbar appearing or disappearing. */
const MIN_KEYBOARD_HEIGHT = 120;

const isTextInput = (element: unknown): element is HTMLElement =>
  element instanceof HTMLElement && (element.isContentEditable || element.matches('input, textarea'));

/** Browsers have no keyboard events, so the height is inferred from the viewport while a text field has the focus. */
const coveredHeight = () => {
  const viewport = window.visualViewport;
  if (!viewport || !isTextInput(document.activeElement)) return 0;
  const height = window.innerHeight - viewport.height * viewport.scale;
  return height >= MIN_KEYBOARD_HEIGHT ? height : 0;
};

export const keyboard: Keyboard = {
  subscribe({ onShow, onHide }) {
    let isShown = coveredHeight() > 0;
    const update = () => {
      const height = coveredHeight();
      if (height > 0 === isShown) return;
      isShown = height > 0;
      if (isShown) onShow?.(height);
      else onHide?.();
    };
    // Nothing has the focus for a moment between two fields, but the keyboard stays open.
    const onFocusOut = ({ relatedTarget }: FocusEvent) => {
      if (!isTextInput(relatedTarget)) update();
    };
    const { visualViewport } = window;
    visualViewport?.addEventListener('resize', update);
    // Some browsers cover the page without a resize when the focus goes from one field to another.
    document.addEventListener('focusin', update);
    document.addEventListener('focusout', onFocusOut);
    return () => {
      visualViewport?.removeEventListener('resize', update);
      document.removeEventListener('focusin', update);
      document.removeEventListener('focusout', onFocusOut);
    };
  },
  isTextField: isTextInput,
  dismiss() {
    if (isTextInput(document.activeElement)) document.activeElement.blur();
  },

  isSendKey(press) {
    const { key, shiftKey, isComposing } = press as KeyboardEvent;
    // An on-screen keyboard has no other way to start a new line.
    return key === 'Enter' && !shiftKey && !isComposing && !matchMedia('(pointer: coarse)').matches;
  },
};
