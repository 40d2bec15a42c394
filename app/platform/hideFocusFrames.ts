import { keyboard } from './keyboard';

const USES_POINTER = 'data-uses-pointer';

/** A text field keeps its frame, which shows where the typed letters go. */
const STYLE = `[${USES_POINTER}] :focus-visible:not(input, textarea, [contenteditable]) { outline: none }`;

/** Tab moves the focus from a text field, too. Other keys only type there. */
const noteUse = (event: Event) => {
  const isKey = event instanceof KeyboardEvent;
  if (isKey && event.key !== 'Tab' && keyboard.isTextField(event.target)) return;
  document.documentElement.toggleAttribute(USES_POINTER, !isKey);
};

/**
 * A browser takes whoever has typed for somebody who moves by keyboard, and frames what a script or a dialog focuses
 * next. This hides these frames from people who use a finger or a mouse. Phones have no document.
 */
export const hideFocusFrames = () => {
  if (typeof document === 'undefined') return;
  document.head.appendChild(document.createElement('style')).textContent = STYLE;
  document.addEventListener('pointerdown', noteUse, { capture: true });
  document.addEventListener('keydown', noteUse, { capture: true });
};
