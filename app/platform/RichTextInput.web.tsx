import { type KeyboardEvent as ReactKeyboardEvent, useEffect, useRef } from 'react';
import { EnrichedTextInput } from 'react-native-enriched-html';

import type { RichTextInputProps } from './RichTextInputProps';

/**
 * The build disables the package's stylesheet, so that the first screen doesn't wait for it. Await this before
 * rendering the input, or its text jumps when the styles arrive. It also resolves when they fail to load.
 */
export const loadRichTextStyles = () =>
  new Promise<void>((resolve) => {
    const link = document.querySelector<HTMLLinkElement>('#rich-text-styles[disabled]');
    if (!link) return resolve();
    link.onload = link.onerror = () => resolve();
    link.removeAttribute('disabled');
  });

/**
 * The package continues a list with every Enter, so there would be no way out of it without the toolbar. Its Backspace
 * ends the list at an empty entry, which is what Enter does there in other editors.
 */
const endListAtEmptyEntry = (event: ReactKeyboardEvent) => {
  const node = getSelection()?.anchorNode;
  const entry = (node instanceof Element ? node : node?.parentElement)?.closest('li');
  if (event.key !== 'Enter' || event.nativeEvent.isComposing || entry?.textContent !== '') return;
  event.preventDefault();
  event.stopPropagation();
  const backspace = new KeyboardEvent('keydown', { key: 'Backspace', bubbles: true, cancelable: true });
  event.target.dispatchEvent(backspace);
};

/** The package doesn't expose its editor, which its editable element holds. */
type Editable = Element & { editor?: { view: { state: State; updateState(state: State): void } } };
type State = { plugins: unknown[]; reconfigure(config: { plugins: unknown[] }): State };

export const RichTextInput = ({ accessibilityLabel, ...props }: RichTextInputProps) => {
  const container = useRef<HTMLDivElement>(null);

  // The package takes no accessibility props in a browser, and may replace its editable element after mounting.
  useEffect(() => {
    const nameEditable = () => {
      const editable = container.current?.querySelector('[contenteditable]');
      editable?.setAttribute('role', 'textbox');
      editable?.setAttribute('aria-multiline', 'true');
      editable?.setAttribute('aria-label', accessibilityLabel);
    };
    nameEditable();
    const observer = new MutationObserver(nameEditable);
    if (container.current) observer.observe(container.current, { childList: true, subtree: true });
    return () => observer.disconnect();
  }, [accessibilityLabel]);

  // The package loads the text as a change, which one Undo too many would take back. It does so in a timer that it has set
  // before this one. Plugins that are put back start anew, and one of them holds the history.
  useEffect(() => {
    const timer = setTimeout(() => {
      const view = container.current?.querySelector<Editable>('[contenteditable]')?.editor?.view;
      view?.updateState(view.state.reconfigure({ plugins: [] }).reconfigure({ plugins: view.state.plugins }));
    });
    return () => clearTimeout(timer);
  }, []);

  return (
    <div ref={container} onKeyDownCapture={endListAtEmptyEntry}>
      <EnrichedTextInput {...props} style={{ boxSizing: 'border-box', ...props.style }} />
    </div>
  );
};
