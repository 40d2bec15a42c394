import { type Ref, useId, useImperativeHandle, useRef, useState } from 'react';
import { type TextInput as NativeTextInput, StyleSheet, type TextInputProps, View } from 'react-native';

import { contentWidth } from '@/core/edition/layoutConstants';
import { getColorWithAlpha } from '@/core/theme/colorUtils';
import {
  nativeColor,
  stylesForCurrentTheme,
  stylesForVariantInCurrentTheme,
} from '@/core/theme/currentTheme';
import type { ColorName } from '@/core/theme/palette';
import type { TypographyVariant } from '@/core/theme/typographyVariants';

import { AnimatableView } from '../../animation/AnimatableView';
import type { AnimatedComponent } from '../../animation/useAnimations';
import { useEntrance } from '../../animation/useEntrance';
import { disabledStyle } from '../../buttons/disabledStyle';
import type { IconName } from '../../icons/icons';
import { MAX_FONT_SCALE } from '../../text/fontScale';
import { TextInput } from '../../text/TextInput';
import { Typography } from '../../text/Typography';
import { AnimatedBottomLine } from './AnimatedBottomLine';
import { fieldAccessibilityProps } from './fieldAccessibilityProps';
import { FieldCaption } from './FieldCaption';
import { FieldError } from './FieldError';
import { selectText } from './selectText';
import { textFieldAnimationSettings } from './textFieldAnimationSettings';
import { TrailingIcon } from './TrailingIcon';

export type TextFieldHandle = AnimatedComponent & {
  __focus(): void;
  selectTextRange(start: number, end: number): void;
};

/** A pressable icon needs a label for screen readers. Without a handler, the icon is decorative. */
type TrailingIconAction =
  | { onPressTrailingIcon?: undefined; trailingIconLabel?: undefined }
  | { onPressTrailingIcon: () => void; trailingIconLabel: string };

export type BaseTextFieldProps = Pick<
  TextInputProps,
  | 'value'
  | 'onChangeText'
  | 'placeholder'
  | 'keyboardType'
  | 'autoCapitalize'
  | 'autoComplete'
  | 'returnKeyType'
  | 'blurOnSubmit'
> &
  TrailingIconAction & {
    ref?: Ref<TextFieldHandle>;
    label?: string;
    labelVariant?: TypographyVariant;
    /** This colours the text, and the underline while the field is focused. */
    color?: ColorName;
    /** This colours the label, and the underline and icon while the field is not focused. */
    unfocusedColor?: ColorName;
    /** This colours the icon while the field is focused. */
    focusedColor?: ColorName;
    width?: number;
    /** This is a colour value, not a theme name. */
    placeholderTextColor?: string;
    secure?: boolean;
    /** These two stand beside the text, for a unit or a currency. */
    prefix?: string | null;
    suffix?: string | null;
    onSubmitEditing?: () => void;
    trailingIcon?: IconName;
    /** Despite the name, this is called on both focus and blur. */
    onFocus?: (isFocused: boolean) => void;
    disabled?: boolean;
    showRequiredCharacter?: boolean;
    /** Only the first message is shown. */
    error?: readonly string[];
    /** `variant` and `shadow` are theme names. */
    variant?: string;
    shadow?: string;
  };

const defaultCapitalization = ({ secure, keyboardType }: BaseTextFieldProps) =>
  secure || keyboardType === 'email-address' ? 'none' : 'sentences';

/** This is a controlled single-line input with a label above it. */
export const BaseTextField = (props: BaseTextFieldProps) => {
  const {
    ref,
    value,
    onChangeText,
    label,
    labelVariant,
    color = 'primary',
    unfocusedColor = 'grey-dark',
    focusedColor,
    width = contentWidth,
    placeholderTextColor,
    secure = false,
    prefix,
    suffix,
    trailingIcon,
    trailingIconLabel,
    onPressTrailingIcon,
    onFocus,
    disabled = false,
    showRequiredCharacter = false,
    error,
    variant,
    shadow,
    ...inputProps
  } = props;

  const input = useRef<NativeTextInput>(null);
  const [focused, setFocused] = useState(false);
  // Changing this prop resets the keyboard, so it stays fixed while a password is revealed and masked.
  const [autoCapitalize] = useState(props.autoCapitalize ?? defaultCapitalization(props));
  const { addComponent, animateIn, animateOut } = useEntrance();

  useImperativeHandle(
    ref,
    () => ({
      animateIn,
      animateOut,
      __focus: () => input.current?.focus(),
      selectTextRange: (start, end) => selectText(input.current, start, end),
    }),
    [animateIn, animateOut],
  );

  const errorID = useId();
  const message = error?.[0];

  const changeFocus = (isFocused: boolean) => {
    setFocused(isFocused);
    onFocus?.(isFocused);
  };

  const themeStyle = stylesForCurrentTheme({ variant, color, shadow }, 'BaseTextField', { color: 'primary' });

  return (
    <AnimatableView ref={addComponent} animationOrder={0}>
      <FieldCaption
        label={label}
        variant={labelVariant}
        color={unfocusedColor}
        showRequiredCharacter={showRequiredCharacter}
      />
      <AnimatedBottomLine
        ref={addComponent}
        {...textFieldAnimationSettings}
        width={width}
        color={focused ? color : unfocusedColor}
        height={focused ? 2 : 1}
        styles={[{ width, maxWidth: '100%' }, disabled && disabledStyle]}
      >
        <View aria-disabled={disabled} style={styles.content}>
          {!!prefix && <Typography style={styles.prefix}>{prefix}</Typography>}
          <TextInput
            {...inputProps}
            {...fieldAccessibilityProps({ isRequired: showRequiredCharacter, message, messageID: errorID })}
            ref={input}
            value={value}
            onChangeText={onChangeText}
            onFocus={() => changeFocus(true)}
            onBlur={() => changeFocus(false)}
            autoCapitalize={autoCapitalize}
            // Addresses, usernames and revealed passwords must not be corrected or sent to a spell checker.
            autoCorrect={autoCapitalize !== 'none'}
            secureTextEntry={secure}
            editable={!disabled}
            placeholderTextColor={placeholderTextColor ?? themeStyle.color}
            selectionColor={SELECTION_COLOR}
            underlineColorAndroid="transparent"
            maxFontSizeMultiplier={MAX_FONT_SCALE}
            aria-label={label}
            style={[themeStyle, stylesForVariantInCurrentTheme('body', 'Typography'), styles.input]}
          />
          {!!suffix && <Typography>{suffix}</Typography>}
          {trailingIcon && (
            <TrailingIcon
              icon={trailingIcon}
              color={focused ? focusedColor : unfocusedColor}
              label={trailingIconLabel}
              onPress={onPressTrailingIcon}
            />
          )}
        </View>
      </AnimatedBottomLine>
      {error && <FieldError id={errorID} message={message} />}
    </AnimatableView>
  );
};

const SELECTION_COLOR = getColorWithAlpha(nativeColor('brand'), 0.2);

const styles = StyleSheet.create({
  content: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  prefix: { marginRight: 6 },
  // The underline shows the focus instead of the browser's outline.
  input: { flex: 1, minHeight: 48, borderBottomWidth: 0, outlineStyle: 'solid', outlineWidth: 0 },
});
