/*
 * Picks one theme when the module loads, and resolves names to spacings, text styles, colours,
 * gradients and shadows in it. The lookups go through `lookUp`, which tries the name and then a
 * fallback. Those that return styles give an empty object on a miss, so that callers can spread
 * the result without a check.
 */
import type { TextStyle } from 'react-native';

import { isIOS, isiPhoneSE } from '../edition/layoutConstants';
import type { ColorName, Gradient } from './palette';
import type { ShadowStyle } from './shadows';
import { androidTheme, defaultTheme, smallScreenTheme, type Table, type Theme } from './themes';

/**
 * The small screen theme differs from the default in its spacings only.
 */
const iOSTheme = isiPhoneSE ? smallScreenTheme : defaultTheme;

/** This is the active theme. */
export const current: Theme = isIOS ? iOSTheme : androidTheme;

type Name = string | undefined;

/**
 * The fallback also applies when the name is given but the table lacks it. A found value such as 0
 * or an empty string is kept, because `??` passes over only null and undefined.
 */
const lookUp = <Value>(table: Table<Value>, name: Name, fallbackName?: Name): Value | undefined =>
  (name === undefined ? undefined : table[name]) ??
  (fallbackName === undefined ? undefined : table[fallbackName]);

/**
 * This can be undefined even for a `SpacingName`: the small screen theme has no "medium", for
 * example.
 */
export const spacingForCurrentTheme = (name: Name) => lookUp(current.spacings, name);

/**
 * The fallback replaces the variant, never the family. An unknown family gives an empty table, in
 * which the fallback misses as well.
 */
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
  // A key holding undefined would overwrite a colour from the variant when the styles are spread
  // together, so a miss leaves the key out.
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

/** These props refer to theme entries by name. */
type ThemedProps = { variant?: string; color?: string; shadow?: string };

/** Merges the theme entries that the props name into one style. The defaults fill in missing or unknown names. */
export const stylesForCurrentTheme = (
  props: ThemedProps,
  family: Name,
  defaults: ThemedProps = {},
): TextStyle => ({
  ...stylesForVariantInCurrentTheme(props.variant, family, defaults.variant),
  ...stylesForColorInCurrentTheme(props.color, defaults.color),
  ...stylesForShadowInCurrentTheme(props.shadow, defaults.shadow),
});

/** Resolves a palette name to its colour. */
export function nativeColor(name: ColorName): string;
export function nativeColor(name: ColorName | undefined): string | undefined;
/**
 * The first overload can promise a string because each theme holds every `ColorName`: Android's
 * palette spreads the default colours before it replaces some.
 */
export function nativeColor(name: ColorName | undefined) {
  return colorForColorNameInCurrentTheme(name);
}
