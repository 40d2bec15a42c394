import type { Ref } from 'react';
import { Animated, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';

import { stylesForCurrentTheme } from '@/core/theme/currentTheme';
import type { ColorName } from '@/core/theme/palette';
import type { TypographyVariant } from '@/core/theme/typographyVariants';

import { defaultAnimationSettings } from '../animation/animateComponent';
import { type AnimatedComponent, useAnimations } from '../animation/useAnimations';
import { MAX_FONT_SCALE } from './fontScale';
import { minTouchHeight } from './minTouchHeight';
import { pressableText } from './pressableText';

export type TypographyProps = Omit<TextProps, 'disabled'> & {
  ref?: Ref<AnimatedComponent>;
  variant?: TypographyVariant;
  color?: ColorName;
  /** This colour value overrides `color`, `disabled` and `style`. */
  nativeColor?: string;
  align?: TextStyle['textAlign'];
  /** An order above 0 keeps the text invisible until its entrance. */
  animationOrder?: number;
  /** This only greys the text out; `onPress` still fires. */
  disabled?: boolean;
};

/**
 * In a browser, a long word such as a URL would otherwise keep its text as wide as itself, and push it or its neighbours
 * off the screen. Phones break such words by themselves, and ignore this style.
 */
const breakable = { overflowWrap: 'anywhere' } as TextStyle;

type StyleOptions = Required<Pick<TypographyProps, 'variant' | 'color' | 'align'>>;

/**
 * A browser then leaves no single word on the last line. Phones ignore this style. The shorthand `textWrap` would also
 * let a text wrap that `numberOfLines` keeps on one line.
 */
const balanced = { textWrapStyle: 'balance' } as TextStyle;

const styleCache = new Map<string, TextStyle>();

/**
 * A screen has hundreds of texts but few styles, so each style is registered once and becomes a shared CSS class on the
 * web.
 */
const cachedStyle = ({ variant, color, align }: StyleOptions) => {
  const key = `${variant} ${color} ${align}`;
  const cached = styleCache.get(key);
  if (cached) return cached;
  const style: TextStyle = {
    ...stylesForCurrentTheme({ variant, color }, 'Typography', { variant: 'body', color: 'primary' }),
    textAlign: align,
    ...breakable,
    ...(align === 'center' && balanced),
  };
  const { themed } = StyleSheet.create({ themed: style });
  styleCache.set(key, themed);
  return themed;
};

type AnimatedTextProps = TextProps & Pick<TypographyProps, 'ref' | 'animationOrder'>;

const AnimatedText = ({ ref, animationOrder = 0, style, ...props }: AnimatedTextProps) => {
  const startsHidden = animationOrder > 0;
  const settings = defaultAnimationSettings;
  const animationStyles = useAnimations({ ref, settings, animationOrder, startsHidden });
  return <Animated.Text {...props} style={[animationStyles, style]} />;
};

/** All text in the app goes through this component, which applies the theme's fonts and colours. */
export const Typography = ({
  ref,
  variant = 'body',
  color = 'primary',
  nativeColor,
  align = 'left',
  animationOrder,
  disabled,
  onPress,
  style,
  ...props
}: TypographyProps) => {
  const themed = cachedStyle({ variant, color: disabled ? 'grey-dark' : color, align });
  const textProps: TextProps = {
    maxFontSizeMultiplier: MAX_FONT_SCALE,
    ...(onPress && pressableText(onPress)),
    ...props,
    style: [
      themed,
      style,
      nativeColor !== undefined && { color: nativeColor },
      onPress && minTouchHeight([themed, style]),
    ],
  };
  // Most texts are never animated and lists are full of them, so they skip the cost of `Animated`.
  if (!ref && animationOrder === undefined) return <Text {...textProps} />;
  return <AnimatedText ref={ref} animationOrder={animationOrder} {...textProps} />;
};
