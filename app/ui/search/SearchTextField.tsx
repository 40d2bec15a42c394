import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type TextInput as NativeTextInput,
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { nativeColor, stylesForCurrentTheme } from '@/core/theme/currentTheme';
import type { ColorName } from '@/core/theme/palette';
import type { FieldVariant } from '@/core/theme/typographyVariants';
import { keyboard } from '@/platform/keyboard';

import { Icon } from '../icons/Icon';
import { MAX_FONT_SCALE } from '../text/fontScale';
import { TextInput } from '../text/TextInput';

export type SearchTextFieldHandle = {
  setValue(text: string, submit?: boolean): void;
  /** Clearing also submits the empty text, so that the parent resets its results. */
  clear(): void;
  blur(): void;
  clearAndUnfocus(): void;
};

type Props = Pick<TextInputProps, 'onFocus'> & {
  ref?: Ref<SearchTextFieldHandle>;
  placeHolder?: string;
  color?: ColorName;
  placeHolderColor?: ColorName;
  /** This variant applies while the field is empty. */
  placeHolderVariant?: FieldVariant;
  onTextChange?: (text: string) => void;
  /** This is called on submit and on clear, but not on each keystroke. */
  onSubmitEditing?: (text: string) => void;
  /** There is no event when the blur came from the `blur` method. */
  onBlur?: (...event: Parameters<NonNullable<TextInputProps['onBlur']>> | []) => void;
  editable?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
  inputStyles?: StyleProp<TextStyle>;
  withSearchIcon?: boolean;
  defaultValue?: string;
};

export const SearchTextField = ({
  ref,
  placeHolder,
  color = 'onPrimary',
  placeHolderColor = 'onPrimary',
  placeHolderVariant = 'headline',
  onTextChange,
  onSubmitEditing,
  onFocus,
  onBlur,
  editable = true,
  containerStyles,
  inputStyles,
  withSearchIcon = false,
  defaultValue = '',
}: Props) => {
  const input = useRef<NativeTextInput>(null);
  const [value, showValue] = useState(defaultValue);

  const setValue = (text: string, submit = false) => {
    showValue(text);
    if (submit) onSubmitEditing?.(text);
    onTextChange?.(text);
  };
  const clear = () => setValue('', true);
  const blur = () => {
    input.current?.blur();
    onBlur?.();
  };
  const clearAndUnfocus = () => {
    clear();
    blur();
  };
  useImperativeHandle(ref, () => ({
    setValue,
    clear() {
      clear();
      // The button that cleared the field may go along with its text, and would take the focus with it.
      if (!keyboard.isOnScreen()) input.current?.focus();
    },
    blur,
    clearAndUnfocus,
  }));

  return (
    <View style={[styles.row, containerStyles]}>
      {withSearchIcon && <Icon icon="lens" size={16} tintColor={color} style={styles.icon} />}
      <TextInput
        ref={input}
        role="searchbox"
        accessibilityLabel={placeHolder}
        value={value}
        placeholder={placeHolder}
        placeholderTextColor={nativeColor(placeHolderColor)}
        editable={editable}
        onChangeText={(text) => setValue(text)}
        onSubmitEditing={({ nativeEvent }) => {
          setValue(nativeEvent.text, true);
          if (keyboard.isOnScreen()) blur();
        }}
        onFocus={onFocus}
        onBlur={onBlur}
        returnKeyType="search"
        underlineColorAndroid="transparent"
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        style={[
          styles.input,
          stylesForCurrentTheme({ variant: value ? 'body' : placeHolderVariant, color }, 'Typography'),
          inputStyles,
        ]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { marginRight: 8 },
  /** The caret shows the focus, and an outline would cut through the rounded field around the input. */
  input: { flex: 1, minWidth: 0, height: 44, padding: 0, outlineStyle: 'solid', outlineWidth: 0 },
});
