/*
 * Draws a button from an optional icon, title and subtitle, and shows a spinner while it is
 * loading. `Button` works out colours, height and loading layout from its props, then nests
 * `Touchable`, which takes the presses, inside `AnimatableView`, which takes the ref and the
 * animation order. The spinner has two places: `Title` holds it beside the text, or `Button`
 * centres it over the hidden content. No state is kept here, so the look follows from the props of
 * each render.
 */
import type { Ref } from 'react';
import {
  ActivityIndicator,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import type { ColorName } from '@/core/theme/palette';
import type { TypographyVariant } from '@/core/theme/typographyVariants';

import { AnimatableView } from '../animation/AnimatableView';
import type { AnimatedComponent } from '../animation/useAnimations';
import { Icon, type IconProps } from '../icons/Icon';
import { Spacer } from '../layout/Spacer';
import { Typography } from '../text/Typography';
import { buttonNativeColor, type ButtonSize, buttonStyleConstants, heightForSizes } from './buttonStyles';
import { Touchable, type TouchableProps } from './Touchable';

/** These props leave out the title, which wrappers such as `LocalizedButton` supply themselves. */
export type BaseButtonProps = Omit<TouchableProps, 'ref' | 'children' | 'style' | 'accessibilityLabel'> & {
  ref?: Ref<AnimatedComponent>;
  textVariant?: TypographyVariant;
  /**
   * It is drawn under the title, so it doesn't appear when `text` is missing or empty.
   */
  subtitle?: string;
  icon?: IconProps['icon'];
  iconSize?: number;
  iconStyle?: StyleProp<ImageStyle>;
  type?: 'outlined' | 'filled' | 'text';
  size?: ButtonSize;
  /** This colours the title, subtitle and spinner, and the border of an unfilled button. */
  color?: ColorName;
  /**
   * This doesn't follow `color`. A caller who changes the title's colour has to set this too, or
   * the icon stays in the default colour.
   */
  iconColor?: ColorName;
  surfaceColor?: ColorName;
  /**
   * A `text` button has no fill, so it ignores both this and `surfaceColor`.
   */
  surfaceOpacity?: number;
  /** Disabled colours are blended over this colour, so it must match the surface behind the button. */
  backgroundColor?: ColorName;
  disabled?: boolean;
  loading?: boolean;
  /** The spinner replaces the content while loading, instead of showing beside it. */
  replaceWithLoader?: boolean;
  /**
   * While disabled, this multiplies a colour's own alpha: 0.7 with a `surfaceOpacity` of 0.5 gives
   * 0.35 before blending.
   */
  disabledOpacity?: number;
  /** The button becomes a circle. */
  rounded?: boolean;
  fullWidthText?: boolean;
  borderRadius?: number;
  animationOrder?: number;
  style?: StyleProp<ViewStyle>;
};

/** A button without text needs a label for screen readers. */
type AccessibleName =
  { text: string; accessibilityLabel?: string } | { text?: undefined; accessibilityLabel: string };

export type ButtonProps = BaseButtonProps & AccessibleName;

const { defaultType, defaultColor, defaultSurfaceColor } = buttonStyleConstants;

export const Button = ({
  ref,
  text,
  accessibilityLabel,
  textVariant = 'button',
  subtitle,
  icon,
  iconSize = 22,
  iconStyle,
  type = defaultType,
  size = 'base',
  color = defaultColor,
  iconColor = defaultColor,
  surfaceColor = defaultSurfaceColor,
  surfaceOpacity = 1,
  backgroundColor = 'surface',
  disabled = false,
  loading = false,
  replaceWithLoader = false,
  disabledOpacity = 0.7,
  rounded = false,
  fullWidthText = false,
  borderRadius,
  animationOrder,
  style,
  ...props
}: ButtonProps) => {
  // Only `disabled` dims the colours. A button that is merely loading blocks presses too, but
  // keeps its full colours.
  const shade = (name: ColorName, alpha?: number) =>
    buttonNativeColor(name, disabled, disabledOpacity, nativeColor(backgroundColor), alpha);
  const isFilled = type === 'filled';
  // On a filled button the surface and icon are dimmed while the title keeps its full colour.
  // Without a fill, the title is dimmed as well.
  const textColor = isFilled ? nativeColor(color) : shade(color);
  const height = heightForSizes[size];
  // A button with an icon but no text has no `Title` to hold the spinner, so the spinner takes the
  // icon's place even without `replaceWithLoader`.
  const showsOnlyLoader = loading && (replaceWithLoader || (icon !== undefined && !text));

  // Later entries win. A rounded `base` button is 46 high, so it becomes 46 wide with a radius of
  // 23, whatever `borderRadius` says. The caller's `style` comes last and can override all of
  // this.
  const containerStyles: StyleProp<ViewStyle> = [
    buttonStyleConstants.container,
    type === 'outlined' && buttonStyleConstants.outlined,
    type !== 'text' && !rounded && buttonStyleConstants.padded,
    borderRadius !== undefined && { borderRadius },
    { borderColor: shade(isFilled ? surfaceColor : color), height },
    type !== 'text' && { backgroundColor: shade(surfaceColor, surfaceOpacity) },
    rounded && { width: height, borderRadius: height / 2 },
    style,
  ];

  // Loading counts as disabled for `Touchable`, so a second press can't repeat the action
  // meanwhile. The title is also widened while loading, which moves its spinner out to the side
  // instead of over the words.
  return (
    <AnimatableView ref={ref} animationOrder={animationOrder}>
      <Touchable
        accessibilityLabel={accessibilityLabel}
        aria-busy={loading}
        {...props}
        disabled={disabled || loading}
        style={containerStyles}
      >
        {/* The content stays mounted, so the button keeps its width and its accessible name. */}
        <View style={[buttonStyleConstants.content, showsOnlyLoader && { opacity: 0 }]}>
          {icon && <Icon icon={icon} size={iconSize} nativeTintColor={shade(iconColor)} style={iconStyle} />}
          {icon && text && <Spacer size="tiny" direction="horizontal" />}
          {text && (
            <Title
              text={text}
              variant={textVariant}
              subtitle={subtitle}
              color={textColor}
              loading={loading && !showsOnlyLoader}
              isWide={loading || fullWidthText}
            />
          )}
        </View>
        {showsOnlyLoader && <Loader color={textColor} isCentered />}
      </Touchable>
    </AnimatableView>
  );
};

type TitleProps = {
  text: string;
  variant: TypographyVariant;
  subtitle?: string;
  color: TextStyle['color'] & string;
  loading: boolean;
  isWide: boolean;
};

/**
 * The spinner is positioned absolutely, 8 points from the right edge of this box, so it takes no
 * space and the text stays centred when it appears.
 */
const Title = ({ text, variant, subtitle, color, loading, isWide }: TitleProps) => (
  <View style={[buttonStyleConstants.text.container, isWide && buttonStyleConstants.text.fullWidth]}>
    <Typography variant={variant} nativeColor={color} align="center" numberOfLines={1}>
      {text}
    </Typography>
    {subtitle && (
      <Typography variant="caption" nativeColor={color} align="center">
        {subtitle}
      </Typography>
    )}
    {loading && <Loader color={color} />}
  </View>
);

/** The button's own busy state tells screen readers that it is loading. */
const Loader = ({ color, isCentered = false }: { color: string; isCentered?: boolean }) => (
  <ActivityIndicator
    aria-hidden
    size="small"
    color={color}
    style={[buttonStyleConstants.loader, isCentered && buttonStyleConstants.loaderCentered]}
  />
);
