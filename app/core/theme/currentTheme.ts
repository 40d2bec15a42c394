import type { TextStyle } from 'react-native';

import { isIOS, isiPhoneSE } from '../edition/layoutConstants';
import type { ColorName, Gradient } from './palette';
import type { ShadowStyle } from './shadows';
import { androidTheme, defaultTheme, smallScreenTheme, type Table, type Theme } from './themes';

const iOSTheme = isiPhoneSE ? smallScreenTheme : defaultTheme;

/** The theme in force. */
export const current: Theme = isIOS ? iOSTheme : androidTheme;

type Name = string | undefined;

const lookUp = <Value>(table: Table<Value>, name: Name, fallbackName?: Name): Value | undefined =>
  (name === undefined ? undefined : table[name]) ??
  (fallbackName === undefined ? undefined : table[fallbackName]);

export const spacingForCurrentTheme = (name: Name) => lookUp(current.spacings, name);

export const stylesForVariantInCurrentTheme = (
  variant: Name,
  family: Name,
  fallbackVariant?: Name,
  theme: Theme = current,
): TextStyle => lookUp(lookUp(theme.variants, family) ?? {}, variant, fallbackVariant) ?? {};

export const colorForColorNameInCurrentTheme = (name: Name, theme: Theme = current) =>
  lookUp(theme.palette.colors, name);

export const stylesForColorInCurrentTheme = (
  name: Name,
  fallbackName?: Name,
  theme: Theme = current,
): { color?: string } => {
  const color = lookUp(theme.palette.colors, name, fallbackName);
  return color === undefined ? {} : { color };
};

export const gradientStylesInCurrentTheme = (
  name: Name,
  fallbackName?: Name,
  theme: Theme = current,
): Partial<Gradient> => lookUp(theme.palette.gradients, name, fallbackName) ?? {};

export const stylesForShadowInCurrentTheme = (
  name: Name,
  fallbackName?: Name,
  theme: Theme = current,
): ShadowStyle => lookUp(theme.shadows, name, fallbackName) ?? {};

/** The members of a component's props that name a part of its look. */
type ThemedProps = { variant?: string; color?: string; shadow?: string };

/** One style of all that the props name, with the defaults for what they don't name or the theme doesn't hold. */
export const stylesForCurrentTheme = (
  props: ThemedProps,
  family: Name,
  defaults: ThemedProps = {},
): TextStyle => ({
  ...stylesForVariantInCurrentTheme(props.variant, family, defaults.variant),
  ...stylesForColorInCurrentTheme(props.color, defaults.color),
  ...stylesForShadowInCurrentTheme(props.shadow, defaults.shadow),
});

/** The colour that a name of the palette stands for. */
export function nativeColor(name: ColorName): string;
export function nativeColor(name: ColorName | undefined): string | undefined;
export function nativeColor(name: ColorName | undefined) {
  return colorForColorNameInCurrentTheme(name);
}
