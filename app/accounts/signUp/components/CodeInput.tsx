import { useEffect, useRef, useState } from 'react';
import { type TextInput as NativeTextInput, StyleSheet, View } from 'react-native';

import { nativeColor, stylesForVariantInCurrentTheme } from '@/core/theme/currentTheme';
import { spacings } from '@/core/theme/spacings';
import { useTranslation } from '@/localisation/useTranslation';
import { keyboard } from '@/platform/keyboard';
import { MAX_FONT_SCALE } from '@/ui/text/fontScale';
import { TextInput } from '@/ui/text/TextInput';

type Props = {
  codeLength?: number;
  /** This is called as soon as the last digit is typed. */
  onFulfill: (code: string) => void;
};

/** A code is typed from left to right, one field per digit. Going back to a digit erases it and those after it. */
export const CodeInput = ({ codeLength = 5, onFulfill }: Props) => {
  const { t } = useTranslation();
  const [code, setCode] = useState('');
  const fields = useRef<(NativeTextInput | null)[]>([]);

  useEffect(() => fields.current[code.length]?.focus(), [code]);

  const onFocus = (position: number) => {
    if (position > code.length) return fields.current[code.length]?.focus();
    setCode(code.slice(0, position));
  };

  // A pasted or autofilled code arrives in one field.
  const onChangeText = (text: string) => {
    const typed = (code + text.replace(/\D/g, '')).slice(0, codeLength);
    setCode(typed);
    if (typed.length < codeLength) return;
    keyboard.dismiss();
    onFulfill(typed);
  };

  return (
    <View style={styles.digits}>
      {Array.from({ length: codeLength }, (_, position) => (
        <TextInput
          key={position}
          ref={(field) => void (fields.current[position] = field)}
          value={code[position] ?? ''}
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          aria-label={t('accessibility_code_digit', { number: position + 1, count: codeLength })}
          // Tabbing into a later field would send the focus back, and trap it.
          tabIndex={position === Math.min(code.length, codeLength - 1) ? 0 : -1}
          inputMode="numeric"
          autoComplete="one-time-code"
          returnKeyType="done"
          underlineColorAndroid="transparent"
          onFocus={() => onFocus(position)}
          onChangeText={onChangeText}
          onKeyPress={({ nativeEvent }) => nativeEvent.key === 'Backspace' && setCode(code.slice(0, -1))}
          style={[styles.digit, position <= code.length && styles.active]}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  digits: { flexDirection: 'row', gap: spacings.tiny },
  digit: {
    ...stylesForVariantInCurrentTheme('title-2', 'Typography'),
    flex: 1,
    minWidth: 0,
    height: 44,
    textAlign: 'center',
    borderBottomWidth: 2,
    borderColor: nativeColor('grey-light'),
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  active: { borderColor: nativeColor('primary') },
});
