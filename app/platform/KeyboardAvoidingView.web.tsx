import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { keyboard } from './keyboard';
import type { KeyboardAvoidingViewProps } from './KeyboardAvoidingView';

/** React Native Web's own view does nothing. */
export const KeyboardAvoidingView = ({ enabled = true, style, children }: KeyboardAvoidingViewProps) => {
  const view = useRef<View & HTMLElement>(null);
  const [covered, setCovered] = useState(0);

  useEffect(
    () =>
      keyboard.subscribe({
        onShow: (height) => {
          // The keyboard covers a tab bar below the view first.
          const below = window.innerHeight - (view.current?.getBoundingClientRect().bottom ?? 0);
          setCovered(Math.max(height - Math.max(below, 0), 0));
        },
        onHide: () => setCovered(0),
      }),
    [],
  );

  useEffect(() => {
    // The browser scrolled to the focused field before the view shrank.
    const { activeElement } = document;
    if (covered > 0 && view.current?.contains(activeElement))
      activeElement?.scrollIntoView({ block: 'nearest' });
  }, [covered]);

  return (
    <View ref={view} style={[style, enabled && covered > 0 && { paddingBottom: covered }]}>
      {children}
    </View>
  );
};
