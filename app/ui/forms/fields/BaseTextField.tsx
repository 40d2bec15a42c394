import { type Ref, useId, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';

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
import type { IconName } from '../../icons/icons';
import { MAX_FONT_SCALE } from '../../text/fontScale';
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

/** An icon that can be pressed has to say what that does; without an action it is only a sign. */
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
  | 'returnKeyType'
  | 'blurOnSubmit'
> &
  TrailingIconAction & {
    ref?: Ref<TextFieldHandle>;
    label?: string;
    labelVariant?: TypographyVariant;
    /** Of the text, and of the line while the field is focused. */
    color?: ColorName;
    /** Of the label, and of the line and the icon while the field isn't focused. */
    unfocusedColor?: ColorName;
    /** Of the icon while the field is focused. */
    focusedColor?: ColorName;
    width?: number;
    /** A raw colour. */
    placeholderTextColor?: string;
    secure?: boolean;
    onSubmitEditing?: () => void;
    trailingIcon?: IconName;
    /** Called when the field gains the focus and when it loses it. */
    onFocus?: (isFocused: boolean) => void;
    disabled?: boolean;
    showRequiredCharacter?: boolean;
    /** The first one is shown. */
    error?: readonly string[];
    /** Names of the theme. */
    variant?: string;
    shadow?: string;
  };

const defaultCapitalization = ({ secure, keyboardType }: BaseTextFieldProps) =>
  secure || keyboardType === 'email-address' ? 'none' : 'sentences';

/** A line of text to fill in, under its label. The text belongs to the owner. */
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

  const input = useRef<TextInput>(null);
  const [focused, setFocused] = useState(false);
  // Keyboards start anew when this changes, so it stays while a password is shown and hidden.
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
        styles={{ width, maxWidth: '100%' }}
      >
        <View style={styles.content}>
          <TextInput
            {...inputProps}
            {...fieldAccessibilityProps({ isRequired: showRequiredCharacter, message, messageID: errorID })}
            ref={input}
            value={value}
            onChangeText={onChangeText}
            onFocus={() => changeFocus(true)}
            onBlur={() => changeFocus(false)}
            autoCapitalize={autoCapitalize}
            secureTextEntry={secure}
            editable={!disabled}
            placeholderTextColor={placeholderTextColor ?? themeStyle.color}
            selectionColor={SELECTION_COLOR}
            underlineColorAndroid="transparent"
            maxFontSizeMultiplier={MAX_FONT_SCALE}
            aria-label={label}
            style={[themeStyle, stylesForVariantInCurrentTheme('body', 'Typography'), styles.input]}
          />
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
  // The line below shows the focus.
  input: { flex: 1, minHeight: 48, borderBottomWidth: 0, outlineStyle: 'solid', outlineWidth: 0 },
});
