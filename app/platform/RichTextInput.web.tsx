import { useEffect, useRef } from 'react';
import { EnrichedTextInput } from 'react-native-enriched-html';

import type { RichTextInputProps } from './RichTextInputProps';

export const RichTextInput = ({ accessibilityLabel, ...props }: RichTextInputProps) => {
  const container = useRef<HTMLDivElement>(null);

  // The build disables the package's stylesheet, so that the first screen doesn't wait for it.
  useEffect(() => document.getElementById('rich-text-styles')?.removeAttribute('disabled'), []);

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

  return (
    <div ref={container}>
      <EnrichedTextInput {...props} style={{ boxSizing: 'border-box', ...props.style }} />
    </div>
  );
};
