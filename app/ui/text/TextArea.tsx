import type { Ref } from 'react';
import type { TextInput as NativeTextInput, TextInputProps } from 'react-native';

import {
  nativeColor,
  stylesForCurrentTheme,
  stylesForVariantInCurrentTheme,
} from '@/core/theme/currentTheme';
import type { FieldVariant } from '@/core/theme/typographyVariants';

import { MAX_FONT_SCALE } from './fontScale';
import { TextInput } from './TextInput';

type Props = Omit<TextInputProps, 'multiline' | 'editable'> & {
  ref?: Ref<NativeTextInput>;
  textVariant?: FieldVariant;
  disabled?: boolean;
};

export const TextArea = ({
  value = '',
  placeholderTextColor = nativeColor('grey-dark'),
  textVariant = 'body',
  scrollEnabled = false,
  disabled = false,
  style,
  ...props
}: Props) => (
  <TextInput
    maxFontSizeMultiplier={MAX_FONT_SCALE}
    // The placeholder disappears once the user types, so it also serves as the accessible name.
    accessibilityLabel={props.placeholder}
    {...props}
    value={value}
    placeholderTextColor={placeholderTextColor}
    scrollEnabled={scrollEnabled}
    multiline
    editable={!disabled}
    style={[
      stylesForCurrentTheme({}, 'TextArea', { color: disabled ? 'grey-dark' : 'primary' }),
      stylesForVariantInCurrentTheme(textVariant, 'Typography'),
      style,
    ]}
  />
);
