import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { containerStyles } from '@/core/edition/layoutConstants';
import { AboveKeyboard } from '@/ui/layout/AboveKeyboard';
import { useBottomInset } from '@/ui/layout/useBottomInset';
import { ScrollArea } from '@/ui/lists/ScrollArea';

type Props = {
  children: ReactNode;
  /** It stays in view below the scrolling content. */
  footer?: ReactNode;
};

/** Scrolls a form in the space that the keyboard leaves. */
export const FormScreen = ({ children, footer }: Props) => (
  <View style={[containerStyles, { paddingBottom: useBottomInset() }]}>
    <AboveKeyboard>
      <ScrollArea bounces={false} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {children}
      </ScrollArea>
      {footer}
    </AboveKeyboard>
  </View>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: 30 },
});
