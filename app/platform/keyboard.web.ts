import type { Keyboard } from './keyboard';

/** A smaller change of the viewport is a browser toolbar appearing or disappearing. */
const MIN_KEYBOARD_HEIGHT = 120;

const isTextInput = (element: unknown): element is HTMLElement =>
  element instanceof HTMLElement && (element.isContentEditable || element.matches('input, textarea'));

/**
 * Browsers have no keyboard events, so the height is inferred from the viewport. A browser may also move the page up
 * behind the keyboard, which then covers less of it.
 */
const coveredHeight = () => {
  const viewport = window.visualViewport;
  if (!viewport) return undefined;
  const height = window.innerHeight - viewport.height * viewport.scale;
  return height >= MIN_KEYBOARD_HEIGHT ? Math.max(height - viewport.offsetTop, 0) : undefined;
};

const isOnScreen = () => matchMedia('(pointer: coarse)').matches;

export const keyboard: Keyboard = {
  subscribe({ onShow, onHide }) {
    let covered: number | undefined;
    const update = () => {
      const height = coveredHeight();
      // Only a text field opens the keyboard. A press on a button takes the focus away first, and the button must stay in
      // its place until the keyboard has really gone, or the press misses it.
      const isOpening = covered === undefined;
      if (height === covered || (isOpening && !isTextInput(document.activeElement))) return;
      covered = height;
      if (height === undefined) onHide?.();
      else onShow?.(height);
    };
    const { visualViewport } = window;
    visualViewport?.addEventListener('resize', update);
    visualViewport?.addEventListener('scroll', update);
    // Some browsers cover the page without a resize when the focus goes from one field to another.
    document.addEventListener('focusin', update);
    return () => {
      visualViewport?.removeEventListener('resize', update);
      visualViewport?.removeEventListener('scroll', update);
      document.removeEventListener('focusin', update);
    };
  },
  isTextField: isTextInput,
  dismiss() {
    if (isOnScreen() && isTextInput(document.activeElement)) document.activeElement.blur();
  },
  isOnScreen,
  isSendKey(press) {
    const { key, shiftKey, isComposing } = press as KeyboardEvent;
    // An on-screen keyboard has no other way to start a new line.
    return key === 'Enter' && !shiftKey && !isComposing && !isOnScreen();
  },
};
