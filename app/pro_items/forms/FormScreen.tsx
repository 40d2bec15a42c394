import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { AboveKeyboard } from '@/ui/layout/AboveKeyboard';
import { ScrollArea } from '@/ui/lists/ScrollArea';

type Props = {
  children: ReactNode;
  /** It stays in view below the scrolling content. */
  footer?: ReactNode;
};

/** Scrolls a form in the space that the keyboard leaves. */
export const FormScreen = ({ children, footer }: Props) => (
  <AboveKeyboard>
    <ScrollArea bounces={false} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      {children}
    </ScrollArea>
    {footer}
  </AboveKeyboard>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: 30 },
});
