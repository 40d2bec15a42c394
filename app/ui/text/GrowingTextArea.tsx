import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { keyboard } from '@/platform/keyboard';

import { TextArea } from './TextArea';
import { Typography } from './Typography';

type Props = Omit<ComponentProps<typeof TextArea>, 'onKeyPress' | 'selection'> & {
  /** A longer text scrolls. */
  maxLines?: number;
  /** Enter calls this on a computer, where Shift and Enter start a new line. */
  onSend?: () => void;
};

/** This text area is as high as its text. Browsers can't size one by content, so an invisible copy sets the height. */
export const GrowingTextArea = ({
  maxLines,
  onSend,
  value = '',
  textVariant,
  onFocus,
  style,
  ...props
}: Props) => {
  // A browser would put the caret before an initial text. From the first focus on, the caret is the user's.
  const [initialCaret, setInitialCaret] = useState(
    value ? { start: value.length, end: value.length } : undefined,
  );
  return (
    <View style={styles.frame}>
      {/* The zero-width space keeps an empty last line from collapsing. */}
      <Typography
        aria-hidden
        variant={textVariant}
        numberOfLines={maxLines}
        style={[styles.text, style, styles.copy]}
      >
        {`${value || (props.placeholder ?? '')}\u200b`}
      </Typography>
      <TextArea
        {...props}
        value={value}
        textVariant={textVariant}
        scrollEnabled
        selection={initialCaret}
        onFocus={(event) => {
          setInitialCaret(undefined);
          onFocus?.(event);
        }}
        onKeyPress={(event) => {
          if (!onSend || !keyboard.isSendKey(event.nativeEvent)) return;
          event.preventDefault();
          onSend();
        }}
        style={[styles.text, style, styles.input]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  /** One line is then as high as the buttons that chats and comments have beside it. */
  text: { paddingVertical: 8.5, paddingHorizontal: 0 },
  copy: { opacity: 0 },
  /** The caret shows the focus, and the frame would clip an outline. */
  input: { ...StyleSheet.absoluteFill, textAlignVertical: 'top', outlineStyle: 'solid', outlineWidth: 0 },
});
