/*
 * Renders a captioned text area whose text lives in the parent: each edit goes out through
 * `onChangeText`, and the length, the counter and the error state are derived again from the
 * `value` that comes back. Only the focus is kept here, for the border. When the text is too long,
 * the counter doubles as the error message for screen readers.
 */
import { type Ref, useId, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';

import { getColorWithAlpha } from '@/core/theme/colorUtils';
import { nativeColor, stylesForCurrentTheme } from '@/core/theme/currentTheme';
import type { ColorName } from '@/core/theme/palette';
import type { TypographyVariant } from '@/core/theme/typographyVariants';

import { disabledStyle } from '../../buttons/disabledStyle';
import { GrowingTextArea } from '../../text/GrowingTextArea';
import { Typography } from '../../text/Typography';
import { fieldAccessibilityProps } from './fieldAccessibilityProps';
import { FieldCaption } from './FieldCaption';

/**
 * A parent's ref gets this single method instead of the native input.
 */
type TextAreaHandle = { __focus(): void };

type Props = {
  ref?: Ref<TextAreaHandle>;
  label?: string;
  labelVariant?: TypographyVariant;
  /**
   * Besides the caption's mark, this sets `aria-required` on the input.
   */
  showRequiredCharacter?: boolean;
  value?: string;
  placeholder?: string;
  onChangeText?: (text: string) => void;
  onFocus?: () => void;
  disabled?: boolean;
  /** The limit is not enforced unless `disableWriting` is set: longer text only turns the border red. */
  maxLength?: number;
  /**
   * This passes `maxLength` on to the input. A longer `value` from the parent still counts as an
   * error.
   */
  disableWriting?: boolean;
  /** This colours the text. */
  color?: ColorName;
  /** This colours the label. */
  unfocusedColor?: ColorName;
};

/** This is a controlled multi-line input with a border and a character counter. */
export const FormTextArea = ({
  ref,
  label,
  labelVariant,
  showRequiredCharacter,
  value = '',
  placeholder = '',
  onChangeText,
  onFocus,
  disabled = false,
  maxLength = 200,
  disableWriting = false,
  color = 'primary',
  unfocusedColor = 'primary',
}: Props) => {
  const input = useRef<TextInput>(null);
  const [focused, setFocused] = useState(false);
  // The handle reads `input.current` when it is called, so it needs no dependencies, and a call
  // while no input is mounted does nothing.
  useImperativeHandle(ref, () => ({ __focus: () => input.current?.focus() }), []);

  // The limit itself is allowed: 200 of 200 characters is fine and 201 is an error. `length`
  // counts UTF-16 units, so many emoji count as two or more.
  const hasError = value.length > maxLength;
  const count = `${value.length}/${maxLength}`;
  // The id ties the counter to the input's `aria-describedby`, which is set only while there is an
  // error.
  const countID = useId();

  return (
    <View>
      <FieldCaption
        label={label}
        variant={labelVariant}
        color={unfocusedColor}
        showRequiredCharacter={showRequiredCharacter}
      />
      <View
        aria-disabled={disabled}
        style={[
          styles.contentWrapper,
          focused && styles.focused,
          hasError && styles.error,
          disabled && disabledStyle,
        ]}
      >
        <GrowingTextArea
          {...fieldAccessibilityProps({
            isRequired: showRequiredCharacter,
            message: hasError ? count : undefined,
            messageID: countID,
          })}
          ref={input}
          value={value}
          placeholder={placeholder}
          onChangeText={onChangeText}
          onFocus={() => {
            // The local state must be set here as well, because the parent's `onFocus` is optional
            // and doesn't control the border.
            setFocused(true);
            onFocus?.();
          }}
          onBlur={() => setFocused(false)}
          disabled={disabled}
          maxLength={disableWriting ? maxLength : undefined}
          placeholderTextColor={nativeColor('placeholder')}
          selectionColor={SELECTION_COLOR}
          underlineColorAndroid="transparent"
          accessibilityLabel={label}
          style={[styles.textArea, stylesForCurrentTheme({ color }, 'FormTextArea', { color: 'primary' })]}
        />
      </View>
      <Typography
        id={countID}
        variant="caption"
        color={hasError ? 'error' : 'grey-dark'}
        style={styles.counter}
      >
        {count}
      </Typography>
    </View>
  );
};

/**
 * The colour is computed once, when the module loads. The component above can use it because it
 * reads the constant only when it renders.
 */
const SELECTION_COLOR = getColorWithAlpha(nativeColor('links'), 0.2);

/**
 * The wrapper applies `error` after `focused`, so a focused field with too much text has a red
 * border but keeps the focus ring from `boxShadow`.
 */
const styles = StyleSheet.create({
  contentWrapper: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: nativeColor('grey-medium'),
  },
  focused: { borderColor: nativeColor('primary'), boxShadow: `0 0 0 1px ${nativeColor('primary')}` },
  error: { borderColor: nativeColor('error') },
  textArea: { minHeight: 80, paddingHorizontal: 7, paddingVertical: 7 },
  counter: { marginTop: 4 },
});
